import { StyleSheet, View } from 'react-native';
import { i18Key, useTranslation } from '../../../i18n';
import { Matrics } from '../../../theme';
import { NamedValue } from '../../../theme/controls/NamedValue';

type UCCandARNProps = { clientTradingData?: readonly { label: string; ArnNo?: string | null }[] };

/** The one trading account that there is, and through which distributor it trades. */
export function UCCandARN({ clientTradingData: [account] = [] }: UCCandARNProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.row}>
      <NamedValue name={t(i18Key.UCC)} value={account?.label} />
      <NamedValue name="ARN" value={account?.ArnNo} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: Matrics.ms(20), rowGap: Matrics.ms(4) },
});
