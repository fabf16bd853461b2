import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Matrics, typography } from '../../../theme';
import { Text } from '../../../theme/controls/Text';
import { Touchable } from '../../../theme/controls/Touchable';
import { useLook } from '../../../theme/useLook';

type InfoViewProps = {
  label: string;
  value?: string | number | null;
  /** In the value's place. */
  children?: ReactNode;
};

/** A label and what it says, above a thin line. */
export function InfoView({ label, value, children }: InfoViewProps) {
  const { theme, brand } = useLook();
  return (
    <View style={[styles.row, { borderBottomColor: brand }]}>
      <Text style={[styles.label, { color: theme.percentageText }]}>{label}</Text>
      {children ?? (
        <Text selectable style={[styles.value, { color: theme.investmentTitle }]}>
          {value}
        </Text>
      )}
    </View>
  );
}

/** Opens what is too long for the row; "-" when there is nothing. */
export function InfoLink({ label, onPress }: { label: string; onPress?: () => void }) {
  const { accent } = useLook();
  if (!onPress) return <Text style={[styles.value, { color: accent }]}>-</Text>;
  return (
    <Touchable role="link" onPress={onPress}>
      <Text style={[styles.value, styles.link, { color: accent }]}>{label}</Text>
    </Touchable>
  );
}

const { fontSizes, fontFamily } = typography;
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Matrics.ms(12),
    paddingVertical: Matrics.ms(9),
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  label: { flexShrink: 0, maxWidth: '45%', fontSize: fontSizes.fs12 },
  value: { flexShrink: 1, textAlign: 'right', fontFamily: fontFamily.GoogleSans.Medium, fontSize: fontSizes.fs12 },
  link: { textDecorationLine: 'underline' },
});
