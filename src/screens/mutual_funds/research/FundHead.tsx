/*
 * Heads a fund's page with its logo, name and tags, and beneath them two returns coloured by
 * gainColor. It works from the fund summary alone and keeps no state.
 */
import { StyleSheet, View } from 'react-native';
import { Matrics, typography } from '../../../theme';
import { SchemeTitle } from '../../../theme/controls/SchemeTitle';
import { Text } from '../../../theme/controls/Text';
import { useLook } from '../../../theme/useLook';
import type { FundSummary } from './fundResearch';
import { gainColor } from './gainColor';

/** Which fund it is, and how it did over a year and since yesterday. */
export function FundHead({ fund }: { fund: FundSummary }) {
  const { theme, accent } = useLook();
  // The rate kept under 1 is the one labelled as the one-year return. A fund may lack it.
  const oneYear = fund.lumpsumRates[1];
  const label = [styles.label, { color: theme.investmentOptions }];
  // Without a one-year rate the first Text stays, but empty, so that the row still pushes the day
  // change to the right edge. Only the day change gets a plus sign: 0.45 reads "+0.45%", 0 reads
  // "0%", and a loss of 0.3 brings its own minus as "-0.3%".
  return (
    <>
      <SchemeTitle code={fund.logoCode} name={fund.name}>
        <View style={styles.tags}>
          {fund.tags.map(tag => (
            <Text key={tag} style={[styles.tag, { borderColor: accent, color: accent }]}>
              {tag}
            </Text>
          ))}
        </View>
      </SchemeTitle>
      <View style={styles.returns}>
        <Text style={label}>
          {oneYear !== undefined && <Text style={[styles.percent, { color: gainColor(oneYear) }]}>{`${oneYear}% `}</Text>}
          {oneYear !== undefined && '1Y Return'}
        </Text>
        <Text style={label}>
          <Text style={[styles.percent, { color: gainColor(fund.dayChange) }]}>
            {`${fund.dayChange > 0 ? '+' : ''}${fund.dayChange}% `}
          </Text>
          (1 Day Change)
        </Text>
      </View>
    </>
  );
}

const { fontFamily, fontSizes } = typography;
const styles = StyleSheet.create({
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: Matrics.ms(6) },
  tag: {
    paddingHorizontal: Matrics.ms(8),
    paddingVertical: Matrics.ms(2),
    borderWidth: 1,
    borderRadius: Matrics.ms(10),
    fontSize: fontSizes.fs10,
  },
  returns: { flexDirection: 'row', justifyContent: 'space-between', gap: Matrics.ms(12) },
  label: { fontSize: fontSizes.fs12 },
  percent: { fontFamily: fontFamily.GoogleSans.Bold, fontSize: fontSizes.fs15 },
});
