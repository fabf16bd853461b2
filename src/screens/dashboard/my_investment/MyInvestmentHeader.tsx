/*
 * Draws a sideways scrolling strip of tabs, one for each segment, with an arrow lying over its
 * right edge. The component keeps no choice of its own: a press hands the segment's id to the
 * parent, and the marked tab changes when the parent passes another `selectedSegment`. The id of
 * that segment also goes to `useChosenInView`, whose `row` is spread on the scroll view and whose
 * `placeOf` gives each tab its layout handler.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useTranslation } from '../../../i18n';
import type { InvestmentSegment } from '../../../state/blacklist/segments';
import { COLORS, IMAGES, Matrics, typography } from '../../../theme';
import { Icon } from '../../../theme/controls/Icon';
import { Text } from '../../../theme/controls/Text';
import { Touchable } from '../../../theme/controls/Touchable';
import { useChosenInView } from '../../../theme/controls/useChosenInView';
import { useLook } from '../../../theme/useLook';

type MyInvestmentHeaderProps = {
  segments: InvestmentSegment[];
  /**
   * Matched by id, so a segment object that was built anew still marks its tab.
   */
  selectedSegment: InvestmentSegment;
  /**
   * Also called when the tab that is already selected is pressed.
   */
  onSegmentChange: (id: InvestmentSegment['id']) => void;
};

/** The tabs of the segments. There are more than fit: an arrow says so. */
export function MyInvestmentHeader({ segments, selectedSegment, onSegmentChange }: MyInvestmentHeaderProps) {
  const { theme, dark, brand } = useLook();
  const { t } = useTranslation();
  const { row, placeOf } = useChosenInView(selectedSegment.id);
  // Only the label's colours depend on dark mode; the bar under the selected tab takes `brand` in
  // both.
  const colors = dark ? { label: theme.investmentOptions, selected: COLORS.CONSUMER_CYLE } : { label: COLORS.LABEL_3, selected: brand };

  return (
    <View>
      <ScrollView {...row} horizontal showsHorizontalScrollIndicator={false} role="tablist" contentContainerStyle={styles.tabs}>
        {segments.map(({ id, label }) => {
          const selected = id === selectedSegment.id;
          return (
            <Touchable
              key={id}
              role="tab"
              aria-selected={selected}
              onPress={() => onSegmentChange(id)}
              onLayout={placeOf(id)}
              style={styles.tab}>
              <Text style={[styles.label, { color: selected ? colors.selected : colors.label }]}>{t(label)}</Text>
              <View style={[styles.bar, selected && { backgroundColor: brand }]} />
            </Touchable>
          );
        })}
      </ScrollView>
      <View style={[styles.hint, { backgroundColor: theme.backgroundColor }]}>
        <Icon source={IMAGES.RIGHT_ARROW} size={Matrics.ms(14)} tint={theme.amtTextStyles} />
      </View>
    </View>
  );
}

/**
 * The strip's right padding of 100 exceeds the hint's width of 36, so the last tab can be scrolled
 * clear of the arrow. The hint takes no touches, which leaves the tabs beneath it within reach.
 * The bar keeps its height without a colour, so labels don't jump when the choice changes.
 */
const styles = StyleSheet.create({
  tabs: { paddingLeft: Matrics.ms(5), paddingRight: Matrics.ms(100) },
  tab: { alignItems: 'center', justifyContent: 'flex-end', gap: Matrics.ms(6), height: Matrics.ms(44), paddingHorizontal: Matrics.ms(12) },
  label: { fontFamily: typography.fontFamily.GoogleSans.Medium, fontSize: typography.fontSizes.fs13 },
  bar: { width: Matrics.ms(29), height: Matrics.ms(4), borderTopLeftRadius: Matrics.ms(4), borderTopRightRadius: Matrics.ms(4) },
  hint: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    alignItems: 'center',
    justifyContent: 'center',
    width: Matrics.ms(36),
    paddingTop: Matrics.ms(6),
    pointerEvents: 'none',
  },
});
