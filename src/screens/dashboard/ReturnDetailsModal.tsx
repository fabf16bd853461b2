/*
 * Shows a bottom sheet that splits a net profit or loss into its parts, one row for each entry of
 * ROWS. ReturnDetailsModal looks up each amount in the data by the row's field name and remembers
 * which row is explained. Part draws the title and the coloured amount and reports a press; the
 * modal then adds or removes the Explanation beneath it. The parent owns the visibility and closes
 * the sheet through onPressClose.
 */
import { useState } from 'react';
import { LayoutAnimation, StyleSheet, View } from 'react-native';
import { useAmountText } from '../../core/utils/useAmountText';
import { i18Key, useTranslation } from '../../i18n';
import { COLORS, IMAGES, Matrics, typography } from '../../theme';
import { BottomSheet } from '../../theme/controls/BottomSheet';
import { Icon } from '../../theme/controls/Icon';
import { Text } from '../../theme/controls/Text';
import { Touchable } from '../../theme/controls/Touchable';
import { useLook } from '../../theme/useLook';
import type { Returns } from './products';

/**
 * Without data the sheet still opens and each amount reads as 0.
 */
type ReturnDetailsModalProps = { isVisible: boolean; onPressClose: () => void; data?: Returns };

/**
 * The field names are keys of Returns and must match its spelling to the letter, "DividiendPayout"
 * included. "as const" keeps them as literal types, so a wrong key fails to compile. Titles must
 * stay unique, because the open row is remembered by its title.
 */
const ROWS = [
  { title: 'Realized Returns', field: 'RealisedGains', extra: 'Profit or loss earned from investments that have been sold.' },
  { title: 'Unrealized Returns', field: 'UnrealisedGains', extra: 'Profit or loss on investments still held (not yet sold).' },
  {
    title: 'Dividend Payout',
    field: 'DividiendPayout',
    extra: 'Income received from dividends issued by the invested companies or funds.',
  },
  { title: 'Net P&L', field: 'NetPL', extra: 'Total gain or loss combining realised return, unrealised return, and dividend payout.' },
] as const;

/** How a net profit or loss is made up. Each part explains itself on request, one at a time. */
export function ReturnDetailsModal({ isVisible, onPressClose, data }: ReturnDetailsModalProps) {
  const { t } = useTranslation();
  // Holds the title of the open row, undefined when none is. It lives outside the sheet's content,
  // so closing the sheet does not reset it.
  const [explained, setExplained] = useState<string>();
  const toggle = (title: string) => {
    // Has to run before the state change, because it animates the next layout pass. Without it the
    // rows below would jump to their new place.
    LayoutAnimation.configureNext(LayoutAnimation.Presets.linear);
    // With "Net P&L" open, pressing it again stores undefined and closes it; pressing "Realized
    // Returns" stores that title instead, which closes the one and opens the other in a single
    // render.
    setExplained(title === explained ? undefined : title);
  };

  return (
    <BottomSheet isVisible={isVisible} onClose={onPressClose} title={t(i18Key.RETURN_DETAILS)}>
      {ROWS.map(({ title, field, extra }, index) => (
        <View key={field} style={[styles.row, index > 0 && styles.separated]}>
          <Part title={title} amount={data?.[field] ?? 0} isOpen={title === explained} onPress={() => toggle(title)} />
          {title === explained && <Explanation text={extra} />}
        </View>
      ))}
    </BottomSheet>
  );
}

type PartProps = { title: string; amount: number; isOpen: boolean; onPress: () => void };

/**
 * Colours by sign, with zero counted as a gain: 0 and 250 are green, -250 is crimson. isOpen
 * changes nothing visible here; it tells screen readers whether the explanation is expanded.
 */
function Part({ title, amount, isOpen, onPress }: PartProps) {
  const { theme } = useLook();
  const amountText = useAmountText();
  return (
    <View style={styles.part}>
      <Touchable aria-expanded={isOpen} onPress={onPress} style={styles.title}>
        <Text style={[styles.text, { color: theme.fontColor }]}>{title}</Text>
        <Icon source={IMAGES.EXCLAMATION_MARK} size={Matrics.ms(14)} tint="#7F7F7F" />
      </Touchable>
      <Text style={[styles.text, styles.amount, { color: amount >= 0 ? COLORS.GREEN : COLORS.CRIMSON_1 }]}>{amountText(amount)}</Text>
    </View>
  );
}

/**
 * Mounted only while its row is open, so its coming and going is the layout change that the modal
 * animates.
 */
function Explanation({ text }: { text: string }) {
  const { theme } = useLook();
  return (
    <View style={[styles.explanation, { backgroundColor: theme.overlay_dark_1 }]}>
      <Text style={[styles.small, { color: theme.fontColor }]}>{text}</Text>
    </View>
  );
}

const { fontSizes } = typography;
/**
 * The dividing line sits on top of a row and is left off the first, so four rows get three lines
 * and none touches the sheet's title.
 */
const styles = StyleSheet.create({
  row: { marginHorizontal: Matrics.ms(18), paddingVertical: Matrics.ms(4) },
  separated: { borderTopWidth: 1, borderTopColor: '#CCCCCC' },
  part: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { flexDirection: 'row', alignItems: 'center', gap: Matrics.ms(6), paddingVertical: Matrics.ms(12) },
  text: { fontSize: fontSizes.fs14 },
  amount: { fontFamily: typography.fontFamily.GoogleSans.Medium },
  explanation: { marginBottom: Matrics.ms(10), padding: Matrics.ms(10), borderRadius: Matrics.ms(8) },
  small: { fontSize: fontSizes.fs12 },
});
