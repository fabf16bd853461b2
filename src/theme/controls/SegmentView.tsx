/*
 * Draws a row of tabs from `segments` and marks the one whose name equals `selected`. It keeps no
 * state: a press only reports the name through `onSelect`, and the mark moves when the caller
 * passes a new `selected`.
 */
import { StyleSheet, View } from 'react-native';
import { COLORS } from '../colors';
import { Matrics } from '../metrics';
import { typography } from '../typography';
import { useLook } from '../useLook';
import { Text } from './Text';
import { Touchable } from './Touchable';

/**
 * `name` serves as the React key as well, so it must be unique within the list.
 */
export type Segments<Name extends string | number> = readonly { name: Name; label: string }[];

type SegmentViewProps<Name extends string | number> = { segments: Segments<Name>; selected: Name; onSelect: (name: Name) => void };

/** The tabs under the totals: holdings, orders, transactions. */
export function SegmentView<Name extends string | number>({ segments, selected, onSelect }: SegmentViewProps<Name>) {
  const { theme, dark, brand } = useLook();
  return (
    <View
      role="tablist"
      style={[styles.bar, { backgroundColor: theme.blockBg, borderColor: dark ? theme.placeholderColor : COLORS.OVERLAY_DARK_20 }]}>
      {segments.map(({ name, label }) => {
        // Strict comparison: the number 1 does not select a segment named "1". If no name matches,
        // no tab is marked.
        const isSelected = name === selected;
        return (
          <Touchable key={name} role="tab" aria-selected={isSelected} onPress={() => onSelect(name)} style={styles.tab}>
            <Text numberOfLines={1} style={[styles.label, isSelected && styles.bold, { color: theme.percentageText }]}>
              {label}
            </Text>
            {isSelected && <View style={[styles.mark, { backgroundColor: dark ? COLORS.GRAY_1 : brand }]} />}
          </Touchable>
        );
      })}
    </View>
  );
}

const { GoogleSans } = typography.fontFamily;
/**
 * The mark is positioned absolutely at the tab's lower edge, so showing it does not push the label
 * up.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', height: Matrics.ms(35), borderBottomWidth: StyleSheet.hairlineWidth },
  // A long name takes the room that a short one leaves.
  tab: { flexGrow: 1, flexShrink: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: Matrics.ms(4) },
  label: { fontSize: typography.fontSizes.fs13 },
  bold: { fontFamily: GoogleSans.Bold },
  mark: {
    position: 'absolute',
    bottom: 0,
    width: Matrics.ms(29),
    height: Matrics.ms(4),
    borderTopLeftRadius: Matrics.ms(4),
    borderTopRightRadius: Matrics.ms(4),
  },
});
