/*
 * Prints the code and distributor number of one trading account as two caption and value pairs
 * that wrap on a narrow screen. It only displays, and takes the first account of the list it is
 * given.
 */
import { StyleSheet, View } from 'react-native';
import { i18Key, useTranslation } from '../../../i18n';
import { Matrics, typography } from '../../../theme';
import { Text } from '../../../theme/controls/Text';
import { useLook } from '../../../theme/useLook';

type UCCandARNProps = { clientTradingData?: readonly { label: string; ArnNo?: string }[] };

/** The one trading account that there is, and through which distributor it trades. */
export function UCCandARN({ clientTradingData: [account] = [] }: UCCandARNProps) {
  // A missing list defaults to an empty one, so account may be undefined; the captions then stand
  // without values.
  const { theme, accent } = useLook();
  const { t } = useTranslation();
  // The captions double as React keys below, so they must differ from each other.
  const entries = [
    [`${t(i18Key.UCC)} : `, account?.label],
    ['ARN : ', account?.ArnNo],
  ];
  return (
    <View style={styles.row}>
      {entries.map(([caption, value]) => (
        <Text key={caption} style={[styles.text, { color: theme.sectorAmtPercentage }]}>
          {caption}
          <Text style={[styles.text, { color: accent }]}>{value}</Text>
        </Text>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: Matrics.ms(20), rowGap: Matrics.ms(4) },
  text: { fontFamily: typography.fontFamily.GoogleSans.Bold, fontSize: typography.fontSizes.fs12 },
});
