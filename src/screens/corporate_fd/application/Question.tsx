/*
 * Draws a labelled group of radio buttons and reports the value of the one that is pressed. It
 * keeps no state: the caller holds the answer and passes it back as `chosen`.
 */
import { StyleSheet, View } from 'react-native';
import { overlayWhite } from '../../../core/utils/colours';
import type { CatalogAddress } from '../../../i18n';
import { COLORS, Matrics, typography } from '../../../theme';
import { RadioButton } from '../../../theme/controls/RadioButton';
import { useLook } from '../../../theme/useLook';
import { HeaderText } from '../parts/HeaderText';
import { useLabels } from './useLabels';

/**
 * Value is inferred from the options, so the caller's onChoose receives one of their literals and
 * not just any string.
 */
type QuestionProps<Value extends string> = {
  label: string;
  options: readonly { value: Value; label: CatalogAddress }[];
  chosen: Value;
  onChoose: (value: Value) => void;
  /** The answers stand one under the other, each in a box. */
  isBoxed?: boolean;
};

/** A question with a few answers, one of which always holds. */
export function Question<Value extends string>({ label, options, chosen, onChoose, isBoxed = false }: QuestionProps<Value>) {
  const { dark, brand } = useLook();
  // These colours depend on the look in use, so they can't stand in the fixed styles below.
  const chosenBox = { borderColor: brand, backgroundColor: overlayWhite(COLORS.SELECTED_SECTION, dark ? 0.65 : 0.85, !dark) };
  return (
    <View>
      <HeaderText SubSection txt={label} />
      <View role="radiogroup" aria-label={label} style={isBoxed ? styles.column : styles.row}>
        {useLabels(options).map(option => {
          // The value serves as the key too, so no two options may share one.
          const isChosen = option.value === chosen;
          return (
            <RadioButton
              key={option.value}
              ButtonText={option.label}
              isSelected={isChosen}
              onPress={() => onChoose(option.value)}
              btnTextStyle={styles.text}
              radioButtonContainerStyle={[styles.option, isBoxed && styles.box, isBoxed && isChosen && chosenBox]}
            />
          );
        })}
      </View>
    </View>
  );
}

/**
 * In a boxed option the more specific paddingVertical outranks the box's padding: 8 above and
 * below, 12 at the sides, before scaling.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: Matrics.ms(24) },
  column: { gap: Matrics.ms(8) },
  option: { flexGrow: 0, flexShrink: 1, flexBasis: 'auto', justifyContent: 'flex-start', paddingVertical: Matrics.ms(8) },
  box: { padding: Matrics.ms(12), borderWidth: 1, borderColor: COLORS.FAINT_GRAY, borderRadius: Matrics.ms(8) },
  text: { fontSize: typography.fontSizes.fs13 },
});
