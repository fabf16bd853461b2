/*
 * Shows the figures of one deposit beneath the issuer's logo and rating, with a single button that
 * either goes on to invest or asks for the rate again. The values come in as props picked from
 * what useDeposit returns, so the card keeps no state and only turns them into texts. Labels and
 * tenure follow choices at once, while the amounts come from summary, which may still belong to
 * earlier choices; isCurrent tells the two cases apart.
 */
import { StyleSheet, View } from 'react-native';
import { IMAGES, COLORS, Matrics, typography } from '../../../theme';
import { Icon } from '../../../theme/controls/Icon';
import { SoftShadow } from '../../../theme/controls/SoftShadow';
import { Text } from '../../../theme/controls/Text';
import { useLook } from '../../../theme/useLook';
import { CFDButton } from '../parts/CFDButton';
import { rupees } from './depositSummary';
import type { Deposit } from './useDeposit';

/**
 * This is fixed text and not part of the summary. INTRODUCTION in ../issuer/texts.ts words the
 * same rating, so the two have to change together.
 */
const RATING = 'AA+ Stable';
/**
 * Stands where there is no summary: before the first answer, or when no rate was named.
 */
const UNKNOWN = '-';

/**
 * Picking from Deposit ties the card to the hook, so a field renamed there fails to compile here.
 */
type CorporateFDInfoCardProps = Pick<Deposit, 'choices' | 'summary' | 'isWaiting' | 'isCurrent' | 'canInvest' | 'hasFailed' | 'retry'> & {
  onInvestPress: () => void;
};

/** The issuer, and what the deposit earns there. */
export function CorporateFDInfoCard(props: CorporateFDInfoCardProps) {
  const { choices, summary, isWaiting, isCurrent, canInvest, hasFailed, retry, onInvestPress } = props;
  const { theme, accent } = useLook();
  // Without a summary, summary?.TotalInterest and its like arrive as undefined and become the
  // dash. Other values only get the rupee sign and the grouping, as they are rounded before they
  // come here.
  const amount = (value?: string) => (value === undefined ? UNKNOWN : rupees(value));
  // The rate shows dots while waiting, even if an older summary is at hand, so an old rate is not
  // taken for the new one; the amounts stay but are dimmed. After a failed request the retry
  // button takes the place of the invest button, so the two are not offered together.
  return (
    <SoftShadow>
      <View style={[styles.card, { backgroundColor: theme.backgroundCard }]}>
        <View style={styles.header}>
          <View style={styles.issuer}>
            <Icon source={IMAGES.Shriram_Logo} size={Matrics.ms(36)} />
            <Icon source={IMAGES.EXCLAMATION} size={Matrics.ms(14)} tint={theme.cardTitles} />
          </View>
          <Text style={styles.rating}>{RATING}</Text>
        </View>
        <View style={[styles.row, !isCurrent && styles.past]}>
          <Cell title={`${choices.payout.label} Interest`} value={amount(summary?.InterestPerPayout)} />
          <Cell title="Total Interest" value={amount(summary?.TotalInterest)} />
          <Cell title="Maturity Value" value={amount(summary?.MaturityValue)} />
        </View>
        <View style={styles.row}>
          <Cell title="Tenure" value={`${choices.tenure} Months`} />
          <Cell title="Interest rate" value={isWaiting ? '...' : summary ? `${summary.InterestRate}%` : UNKNOWN} color={accent} />
          {hasFailed ? (
            <CFDButton txt="Try again" onPress={retry} style={styles.button} />
          ) : (
            <CFDButton txt="Invest Now" disabled={!canInvest} onPress={onInvestPress} style={styles.button} />
          )}
        </View>
      </View>
    </SoftShadow>
  );
}

/**
 * Cells share the width of their row equally through flex: 1. Without a color the value takes the
 * theme's font colour.
 */
function Cell({ title, value, color }: { title: string; value: string; color?: string }) {
  const { theme } = useLook();
  return (
    <View style={styles.cell}>
      <Text style={[styles.title, { color: theme.cardTitles }]}>{title}</Text>
      <Text style={[styles.value, { color: color ?? theme.fontColor }]}>{value}</Text>
    </View>
  );
}

const { fontSizes, fontFamily } = typography;
/**
 * The rating hides its overflow so that its background is cut to the rounded corners.
 */
const styles = StyleSheet.create({
  card: { gap: Matrics.ms(14), padding: Matrics.ms(14), borderRadius: Matrics.ms(10) },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  issuer: { flexDirection: 'row', alignItems: 'center', gap: Matrics.ms(8) },
  rating: {
    paddingHorizontal: Matrics.ms(10),
    paddingVertical: Matrics.ms(4),
    borderRadius: Matrics.ms(6),
    overflow: 'hidden',
    backgroundColor: COLORS.GREEN_4,
    color: COLORS.WHITE,
    fontFamily: fontFamily.GoogleSans.Medium,
    fontSize: fontSizes.fs12,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: Matrics.ms(8) },
  /** The figures belong to what was chosen before. */
  past: { opacity: 0.4 },
  cell: { flex: 1, gap: Matrics.ms(4) },
  title: { fontSize: fontSizes.fs11 },
  value: { fontFamily: fontFamily.GoogleSans.Bold, fontSize: fontSizes.fs13 },
  button: { flex: 1, paddingHorizontal: Matrics.ms(6) },
});
