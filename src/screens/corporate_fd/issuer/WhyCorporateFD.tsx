/*
 * Lays out the page about the issuer: an introduction, highlights, features and questions, with a
 * button that opens the table of rates. Most of the words come from ./texts, so a change of
 * wording seldom touches this code. The only state is whether the sheet of rates is open; the
 * button sets it, and the sheet asks through onRequestClose to have it cleared.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { pop } from '../../../core/navigation/Navigation';
import { CONST, IMAGES, Matrics, typography } from '../../../theme';
import { DefaultHeader } from '../../../theme/controls/DefaultHeader';
import { Icon } from '../../../theme/controls/Icon';
import { RootView } from '../../../theme/controls/RootView';
import { Text } from '../../../theme/controls/Text';
import { useLook } from '../../../theme/useLook';
import { CFDButton } from '../parts/CFDButton';
import { FDFeatures } from '../parts/FDFeatures';
import { HeaderText } from '../parts/HeaderText';
import { FAQitem } from './FAQitem';
import { ICBottomSheet } from './ICBottomSheet';
import { CFD_FAQ, CFD_Highlights, INTRODUCTION } from './texts';

/** What speaks for the issuer of the deposits. */
export function WhyCorporateFD({ route }: { route: { params?: { headerTitle?: string } } }) {
  const { theme } = useLook();
  const [isChartOpen, setChartOpen] = useState(false);
  // The sheet stands beside the ScrollView and not inside it, so it is no part of what scrolls.
  // Highlights and questions use their own text as key, so each text has to be unique in its list.
  // The header's title comes from the route and is undefined if the page is opened without one.
  return (
    <RootView>
      <DefaultHeader label={route.params?.headerTitle} handleBack={() => pop()} />
      <ScrollView contentContainerStyle={styles.page}>
        <CFDButton txt="View Interest Payout Chart" onPress={() => setChartOpen(true)} style={styles.chart} />
        <Text style={[styles.introduction, { color: theme.amtTextStyles }]}>{INTRODUCTION}</Text>
        <View style={styles.highlights}>
          {CFD_Highlights.map(item => (
            <HighlightItem key={item} item={item} />
          ))}
        </View>
        <FDFeatures featuresData={CONST.CFD_Features} numColumns={3} shadow />
        <HeaderText txt="Frequently Asked Questions" noMargin />
        {CFD_FAQ.map(item => (
          <FAQitem key={item.question} {...item} />
        ))}
      </ScrollView>
      <ICBottomSheet isOpen={isChartOpen} onRequestClose={() => setChartOpen(false)} />
    </RootView>
  );
}

/**
 * The icon keeps its size and the text takes the rest of the half row, wrapping if it is long.
 */
function HighlightItem({ item }: { item: string }) {
  const { theme } = useLook();
  return (
    <View style={styles.highlight}>
      <Icon source={IMAGES.HighlightCheck} size={Matrics.ms(16)} />
      <Text style={[styles.text, { color: theme.fontColor }]}>{`Highlight ${item}`}</Text>
    </View>
  );
}

const { fontSizes } = typography;
/**
 * Each highlight is half the width, so the ten of them wrap into five rows of two. The space
 * between the columns is padding inside each item: a column gap on top of twice 50% would not fit,
 * and each item would fall onto a line of its own.
 */
const styles = StyleSheet.create({
  page: { gap: Matrics.ms(16), padding: Matrics.ms(14), paddingBottom: Matrics.ms(30) },
  chart: { alignSelf: 'stretch' },
  introduction: { textAlign: 'justify', fontSize: fontSizes.fs13 },
  highlights: { flexDirection: 'row', flexWrap: 'wrap', rowGap: Matrics.ms(10) },
  highlight: { flexDirection: 'row', gap: Matrics.ms(6), width: '50%', paddingRight: Matrics.ms(8) },
  text: { flex: 1, fontSize: fontSizes.fs12 },
});
