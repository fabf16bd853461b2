import { StyleSheet, View } from 'react-native';
import { overlayWhite } from '../../core/utils/colours';
import { Matrics, typography } from '../../theme';
import { Text } from '../../theme/controls/Text';
import { useLook } from '../../theme/useLook';

/** Something about the new account that the client does not choose. */
export function InfoBox({ label, value }: { label: string; value: string }) {
  const { theme, dark, brand } = useLook();
  return (
    <View style={[styles.box, { backgroundColor: dark ? theme.blockBg : overlayWhite(brand, 0.9) }]}>
      <Text style={[styles.text, { color: theme.fontColor }]}>
        {`${label}: `}
        <Text style={styles.value}>{value}</Text>
      </Text>
    </View>
  );
}

const { fontFamily, fontSizes } = typography;
const styles = StyleSheet.create({
  box: { padding: Matrics.ms(12), borderRadius: Matrics.ms(8) },
  text: { fontSize: fontSizes.fs14 },
  value: { fontFamily: fontFamily.GoogleSans.Bold },
});
