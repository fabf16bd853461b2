import { StyleSheet, View } from 'react-native';
import { useTranslation } from '../../../i18n';
import { Matrics, typography } from '../../../theme';
import { Text } from '../../../theme/controls/Text';
import { useLook } from '../../../theme/useLook';

/** The label is the key of a text. */
export type PolicyFact = { label: string; value?: string | number | null };

/** Up to three captions over their values, side by side, with a thin line between them. */
export function PolicyFacts({ facts }: { facts: readonly PolicyFact[] }) {
  const { t } = useTranslation();
  const { theme } = useLook();
  return (
    <View style={styles.row}>
      {facts.map(({ label, value }, index) => {
        const textAlign = index === 0 ? 'left' : index === facts.length - 1 ? 'right' : 'center';
        return (
          <View key={label} style={[styles.fact, index > 0 && [styles.line, { borderLeftColor: theme.overlay_dark_2 }]]}>
            <Text style={[styles.label, { color: theme.headerTitle, textAlign }]}>{t(label)}</Text>
            <Text numberOfLines={1} adjustsFontSizeToFit style={[styles.value, { color: theme.fontColor, textAlign }]}>
              {value}
            </Text>
          </View>
        );
      })}
    </View>
  );
}

const { fontFamily, fontSizes } = typography;
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Matrics.ms(8) },
  // A caption may take more lines than its neighbours': the values still stand side by side.
  fact: { flex: 1, justifyContent: 'space-between', gap: Matrics.ms(4) },
  line: { paddingLeft: Matrics.ms(8), borderLeftWidth: 1 },
  label: { fontSize: fontSizes.fs11 },
  value: { fontFamily: fontFamily.GoogleSans.Medium, fontSize: fontSizes.fs13 },
});
