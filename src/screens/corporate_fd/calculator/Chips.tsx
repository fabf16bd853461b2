import { StyleSheet, View, type ViewStyle } from 'react-native';
import { COLORS, Matrics, typography } from '../../../theme';
import { Text } from '../../../theme/controls/Text';
import { Touchable } from '../../../theme/controls/Touchable';
import { useLook } from '../../../theme/useLook';

type ChipsProps<Value> = {
  label: string;
  options: readonly { label: string | number; value: Value }[];
  chosen: Value;
  onChoose: (value: Value) => void;
  chipStyle: ViewStyle;
};

/** A choice of one, all options in sight. */
export function Chips<Value extends string | number>({ label, options, chosen, onChoose, chipStyle }: ChipsProps<Value>) {
  const { theme, brand } = useLook();
  return (
    <View role="radiogroup" aria-label={label} style={styles.row}>
      {options.map(option => {
        const isChosen = option.value === chosen;
        return (
          <Touchable
            key={option.value}
            role="radio"
            aria-checked={isChosen}
            onPress={() => onChoose(option.value)}
            style={[
              styles.chip,
              { backgroundColor: isChosen ? brand : theme.backgroundColor },
              isChosen && { borderColor: brand },
              chipStyle,
            ]}>
            <Text numberOfLines={1} style={[styles.text, { color: isChosen ? COLORS.WHITE : theme.amtTextStyles }]}>
              {option.label}
            </Text>
          </Touchable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: Matrics.ms(8) },
  chip: { alignItems: 'center', justifyContent: 'center', borderWidth: 1, borderColor: COLORS.FAINT_GRAY },
  text: { fontFamily: typography.fontFamily.GoogleSans.Medium, fontSize: typography.fontSizes.fs12 },
});
