/*
 * Draws a sideways scrolling row of chips and reports the path of the one pressed. It keeps no
 * choice of its own: the parent passes `active` back, and that decides the colours, the selected
 * state for screen readers and what `useChosenInView` keeps in sight. The path serves as key, as
 * name for the layout and as the value compared, so it must be unique.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { overlayWhite } from '../../core/utils/colours';
import type { KCTabCategory } from '../../state/blacklist/knowledgeCentre';
import { Matrics, typography } from '../../theme';
import { Text } from '../../theme/controls/Text';
import { Touchable } from '../../theme/controls/Touchable';
import { useChosenInView } from '../../theme/controls/useChosenInView';
import { useLook } from '../../theme/useLook';

type CategoryChipsProps = { categories: readonly KCTabCategory[]; active: string; onPress: (path: string) => void };

/** One chip for each category. The one on view is drawn selected, and is never out of sight. */
export function CategoryChips({ categories, active, onPress }: CategoryChipsProps) {
  const { theme, dark, brand, accent } = useLook();
  const { row, placeOf } = useChosenInView(active);
  // Stands last in the chip's style list, so its border colour replaces the plain one.
  const selected = { borderColor: accent, backgroundColor: dark ? overlayWhite(brand, 0.4, false) : overlayWhite(brand, 0.9) };

  return (
    <ScrollView
      {...row}
      role="tablist"
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.bar}
      contentContainerStyle={styles.row}>
      {categories.map(({ path, label }) => (
        <Touchable
          key={path}
          role="tab"
          aria-selected={path === active}
          onPress={() => onPress(path)}
          onLayout={placeOf(path)}
          style={[styles.chip, { borderColor: theme.overlay_dark_2 }, path === active && selected]}>
          <Text style={[styles.label, { color: path === active ? accent : theme.fontColor }]}>{label}</Text>
        </Touchable>
      ))}
    </ScrollView>
  );
}

/**
 * A scroll view grows and shrinks by default. Without these zeros the bar could take up spare
 * height in a column, or be squeezed by what stands below it.
 */
const styles = StyleSheet.create({
  bar: { flexGrow: 0, flexShrink: 0 },
  row: { gap: Matrics.ms(8), paddingHorizontal: Matrics.ms(14), paddingVertical: Matrics.ms(8) },
  chip: { paddingHorizontal: Matrics.ms(14), paddingVertical: Matrics.ms(7), borderWidth: 1, borderRadius: Matrics.ms(20) },
  label: { fontFamily: typography.fontFamily.GoogleSans.Medium, fontSize: typography.fontSizes.fs12 },
});
