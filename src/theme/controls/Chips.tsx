/*
 * Draws a set of options as radio buttons, with the chosen one filled in the site's colour. The
 * choice lives with the caller: a press hands the option's value to `onSelect`, and the mark moves
 * once that value comes back as `selected`.
 */
import { StyleSheet, View } from 'react-native';
import { COLORS } from '../colors';
import { Matrics } from '../metrics';
import { typography } from '../typography';
import { useLook } from '../useLook';
import { Text } from './Text';
import { Touchable } from './Touchable';

type ChipsProps<Value> = {
  /** What is chosen, read aloud. */
  label: string;
  /**
   * The values also serve as React keys, so no two options may share one.
   */
  options: readonly { value: Value; label: string }[];
  /**
   * When it is absent or matches no option, no chip is marked.
   */
  selected?: Value;
  /** Also told of a press on the selected one. */
  onSelect: (value: Value) => void;
};

/** Small boxes in one row, of which one is chosen. */
export function Chips<Value extends string | number>({ label: title, options, selected, onSelect }: ChipsProps<Value>) {
  const { theme, brand } = useLook();
  return (
    <View role="radiogroup" aria-label={title} style={styles.chips}>
      {options.map(({ value, label }) => {
        // The comparison is strict: a `selected` of '5' does not mark an option whose value is the
        // number 5.
        const isSelected = value === selected;
        return (
          <Touchable
            key={value}
            role="radio"
            aria-checked={isSelected}
            onPress={() => onSelect(value)}
            style={[styles.chip, { borderColor: theme.overlay_dark_2 }, isSelected && { borderColor: brand, backgroundColor: brand }]}>
            <Text numberOfLines={1} style={[styles.label, { color: isSelected ? COLORS.WHITE : theme.fontColor }]}>
              {label}
            </Text>
          </Touchable>
        );
      })}
    </View>
  );
}

/**
 * Chips that do not fit the width move on to a further line.
 */
const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-evenly', gap: Matrics.ms(6) },
  chip: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: Matrics.ms(36),
    minHeight: Matrics.ms(32),
    paddingHorizontal: Matrics.ms(6),
    borderWidth: 1,
    borderRadius: Matrics.ms(8),
  },
  label: { fontFamily: typography.fontFamily.GoogleSans.Medium, fontSize: typography.fontSizes.fs12 },
});
