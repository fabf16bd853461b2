/*
 * Draws a card for one fund manager: the name, since when he has held the post, and a button that
 * unfolds his background and other schemes. The card keeps no open state of its own: the button
 * reports a press through `onPressViewDetails`, and the details follow `isVisible` as the parent
 * hands it back. They are mounted only while it is true. A press on a scheme row goes out through
 * `onPressSchemeItem` with that scheme's product id.
 */
import { StyleSheet, View } from 'react-native';
import type { Id } from '../../../core/api/endpoint';
import { writeDay } from '../../../core/utils/days';
import { COLORS, IMAGES, Matrics, typography } from '../../../theme';
import { Icon } from '../../../theme/controls/Icon';
import { Text } from '../../../theme/controls/Text';
import { Touchable } from '../../../theme/controls/Touchable';
import { useLook } from '../../../theme/useLook';
import { DashedLineItemView } from './DashedLineItemView';
import type { Manager } from './fundResearch';

type FundManagerItemViewProps = {
  item: Manager;
  /**
   * Owned by the parent. It drives three things that must agree: the details below, the half turn
   * of the arrow and `aria-expanded`.
   */
  isVisible: boolean;
  onPressViewDetails: () => void;
  /**
   * Rows whose `productid` is null or undefined are passed `disabled`, and the `productid!` in
   * their press handler leans on that.
   */
  onPressSchemeItem: (schemeId: Id) => void;
};

/** Who manages the fund; on request also his background and his other schemes. */
export function FundManagerItemView({ item, isVisible, onPressViewDetails, onPressSchemeItem }: FundManagerItemViewProps) {
  const { theme, accent } = useLook();
  // An empty text hides the whole line, so that " - Present" never stands without a month. A day
  // in March 2019 reads "March 2019 - Present".
  const since = writeDay(item.date_from, 'MMMM YYYY');
  // Shared by the two background texts and the scheme rows, so that the details look alike.
  const plain = [styles.text, { color: theme.fontColor }];
  return (
    <View style={[styles.card, { backgroundColor: theme.borderColor }]}>
      <View style={styles.top}>
        <View style={styles.names}>
          <Text style={[styles.name, { color: theme.fontColor }]}>{item.fundmanager}</Text>
          {since !== '' && <Text style={[styles.tenure, { color: theme.investmentOptions }]}>{`${since} - Present`}</Text>}
        </View>
        <Touchable aria-expanded={isVisible} onPress={onPressViewDetails} style={styles.more}>
          <Text style={[styles.moreText, { color: accent }]}>View Details</Text>
          <Icon source={IMAGES.DOWN_ARROW} size={Matrics.ms(12)} tint={accent} style={isVisible && styles.up} />
        </Touchable>
      </View>
      {isVisible && (
        <View style={styles.details}>
          {item.education && <Caption text="Education" />}
          {item.education && <Text style={plain}>{item.education}</Text>}
          {item.experience && <Caption text="Experience" />}
          {item.experience && <Text style={plain}>{item.experience}</Text>}
          {item.schemes.length > 0 && <Caption text="Also manages these schemes" />}
          {item.schemes.map(({ FundName, productid }, index) => (
            <DashedLineItemView
              key={index}
              isRightArrow
              name={FundName}
              disabled={productid == null}
              onPressProduct={() => onPressSchemeItem(productid!)}
              keyTextStyle={plain}
            />
          ))}
        </View>
      )}
    </View>
  );
}

/**
 * Stands above a detail under the same condition as the detail itself, so that no caption is left
 * over an empty place. In the light look it takes a fixed grey instead of a theme colour.
 */
function Caption({ text }: { text: string }) {
  const { theme, dark } = useLook();
  return <Text style={[styles.caption, { color: dark ? theme.investmentOptions : COLORS.DARK_GRAY }]}>{text}</Text>;
}

const { fontSizes, fontFamily } = typography;
/**
 * `up` is applied as `isVisible && styles.up`; while the card is closed that gives `false`, which
 * React Native skips in a style.
 */
const styles = StyleSheet.create({
  card: { marginBottom: Matrics.ms(10), padding: Matrics.ms(12), borderRadius: Matrics.ms(10) },
  top: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: Matrics.ms(10) },
  names: { flex: 1, gap: Matrics.ms(2) },
  name: { fontFamily: fontFamily.GoogleSans.Medium, fontSize: fontSizes.fs15 },
  tenure: { fontSize: fontSizes.fs12 },
  more: { flexDirection: 'row', alignItems: 'center', gap: Matrics.ms(6), paddingVertical: Matrics.ms(8) },
  moreText: { fontFamily: fontFamily.GoogleSans.Bold, fontSize: fontSizes.fs13 },
  up: { transform: [{ rotate: '180deg' }] },
  details: { gap: Matrics.ms(4), paddingTop: Matrics.ms(8) },
  caption: { marginTop: Matrics.ms(6), fontFamily: fontFamily.GoogleSans.Bold, fontSize: fontSizes.fs11 },
  text: { fontFamily: fontFamily.GoogleSans.Medium, fontSize: fontSizes.fs13 },
});
