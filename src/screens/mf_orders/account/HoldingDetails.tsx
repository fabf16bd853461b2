import { StyleSheet, View } from 'react-native';
import type { ClientTradingRow } from '../../../core/api/families/orders';
import { COLORS, Matrics, typography } from '../../../theme';
import { Text } from '../../../theme/controls/Text';
import { useLook } from '../../../theme/useLook';

const NATURE = 'Holding Nature';

/** "Anaya Kulkarni - 50.00%" */
function withShare(name: string | null | undefined, percent: number | null | undefined) {
  const share = Number(percent);
  return name && share > 0 ? `${name} - ${share.toFixed(2)}%` : name;
}

/** Who holds a trading account, and who inherits it. */
export function HoldingDetails({ dataObj: account }: { dataObj?: ClientTradingRow }) {
  const { theme } = useLook();
  if (!account) return null;

  const people = [
    ['Joint Name 1', account.JointName1],
    ['Joint Name 2', account.JointName2],
    ['Guardian Name', account.GuardianName],
    ['Nominee 1', withShare(account.NomineeName, account.NomineePerc)],
    ['Nominee 2', withShare(account.Nominee2Name, account.Nominee2Perc)],
    ['Nominee 3', withShare(account.Nominee3Name, account.Nominee3Perc)],
  ];
  const rows = [[NATURE, account.HoldingNature], ...people].filter(([, value]) => value);
  if (!rows.length) return null;

  return (
    <View>
      <Text role="heading" style={[styles.title, { color: theme.amtTextStyles }]}>
        UCC Holding Details
      </Text>
      <View style={styles.box}>
        {rows.map(([caption, value]) => (
          <View key={caption} style={styles.row}>
            <Text style={[styles.caption, { color: theme.percentageText }]}>{caption}</Text>
            <Text
              numberOfLines={2}
              ellipsizeMode="middle"
              style={[styles.value, { color: theme.amtTextStyles }, caption !== NATURE && styles.name]}>
              {value}
            </Text>
          </View>
        ))}
      </View>
    </View>
  );
}

const { fontSizes, fontFamily } = typography;
const styles = StyleSheet.create({
  title: { marginBottom: Matrics.ms(8), fontFamily: fontFamily.GoogleSans.Medium, fontSize: fontSizes.fs13 },
  box: { gap: Matrics.ms(8), padding: Matrics.ms(12), borderWidth: 1, borderColor: COLORS.GRAY_9, borderRadius: Matrics.ms(8) },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: Matrics.ms(12) },
  caption: { fontSize: fontSizes.fs12 },
  value: { flexShrink: 1, textAlign: 'right', fontFamily: fontFamily.GoogleSans.Medium, fontSize: fontSizes.fs12 },
  name: { textTransform: 'capitalize' },
});
