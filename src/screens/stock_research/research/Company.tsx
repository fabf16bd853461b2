import { StyleSheet, View } from 'react-native';
import { COLORS, Matrics, typography } from '../../../theme';
import { FundLogo } from '../../../theme/controls/FundLogo';
import { Text } from '../../../theme/controls/Text';

/** A company at the beginning of a table's row. */
export const Company = ({ code, name, plan }: { code?: string; name: string; plan?: string }) => (
  <View style={styles.company}>
    <FundLogo code={code} size={Matrics.ms(18)} />
    <View style={styles.names}>
      <Text style={styles.name}>{name}</Text>
      {plan && <Text style={styles.plan}>{plan}</Text>}
    </View>
  </View>
);

const { fontFamily, fontSizes } = typography;
const styles = StyleSheet.create({
  company: { flexDirection: 'row', alignItems: 'center', gap: Matrics.ms(8) },
  names: { flex: 1 },
  name: { color: COLORS.MATEBLACK, fontFamily: fontFamily.GoogleSans.Medium, fontSize: fontSizes.fs11 },
  plan: { color: COLORS.FAINT_GRAY, fontSize: fontSizes.fs10 },
});
