/*
 * Lays out all that is known of a scheme: head, return chart, price line, rank, calculator,
 * sections and riskometer. It loads nothing and has no scroll view of its own; research, trouble
 * and the ways to scroll come in from the page around it. Trouble is shown before anything else,
 * then a spinner while research is missing, then the content. A press on another scheme pushes a
 * new page with that product id and the order choices, but without the units and value held in
 * this one.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import type { Id } from '../../../core/api/endpoint';
import { Navigation } from '../../../core/navigation/Navigation';
import { IMAGES, Matrics, typography } from '../../../theme';
import { Icon } from '../../../theme/controls/Icon';
import { SchemeTitle } from '../../../theme/controls/SchemeTitle';
import { Text } from '../../../theme/controls/Text';
import { Trouble } from '../../../theme/controls/Trouble';
import { useLook } from '../../../theme/useLook';
import { FundHead } from './FundHead';
import type { FundResearch } from './fundResearch';
import type { MfInvestDetailsParams } from './MfInvestDetails';
import { NavLine } from './NavLine';
import { ReturnCalculator } from './ReturnCalculator';
import { ReturnChart } from './ReturnChart';
import { riskOf } from './risk';
import { Riskometer } from './Riskometer';
import { Sections } from './Sections';

type ResearchPageProps = {
  params: MfInvestDetailsParams;
  /**
   * If this and `trouble` are both missing, the research is still awaited and a spinner is shown.
   */
  research?: FundResearch;
  /** Why there is no research. */
  trouble?: string;
  retry?: () => void;
  /** False while a finger is on the chart: nothing around it must scroll meanwhile. */
  onTouchChart?: (canScroll: boolean) => void;
  /**
   * Handed on to `Sections`. It comes from outside because the scroll view belongs to the
   * surrounding page or sheet.
   */
  scrollUp?: (distance: number) => void;
};

/** The page itself, without what stands around it. */
export function ResearchPage({ params, research, trouble, retry, onTouchChart, scrollUp }: ResearchPageProps) {
  // Stands before the early returns, since hooks must run in the same order on each render.
  const { brand } = useLook();
  if (trouble) return <Trouble text={trouble} retry={retry} />;
  if (!research) return <ActivityIndicator size="large" color={brand} style={styles.awaited} />;

  // `fund` may be missing though the scheme is known. Then the title alone, if there is a name,
  // replaces the head, chart, price and calculator, and the sections still follow.
  const { fund, scheme } = research;
  // Without a fund there is no risk meter to look up, and an empty result leaves the riskometer
  // out.
  const risk = riskOf(fund?.riskMeter);
  return (
    <View style={styles.page}>
      {fund ? (
        <>
          <FundHead fund={fund} />
          {fund.researchId && <ReturnChart researchId={fund.researchId} margin={MARGIN} onTouch={onTouchChart} />}
          <NavLine fund={fund} />
          {fund.rank && <Rank rank={fund.rank} />}
          <ReturnCalculator fund={fund} />
        </>
      ) : (
        scheme.name !== '' && <SchemeTitle code={scheme.logoCode} name={scheme.name} />
      )}
      <Sections research={research} onPressProduct={value => openScheme(value, params)} scrollUp={scrollUp} />
      {risk && (
        <Riskometer
          title="Riskometer"
          risk={risk}
          size={Matrics.ms(150)}
          sentence={`Investors understand that their principal will be at ${risk.name} Risk`}
        />
      )}
    </View>
  );
}

/** Opens a page like this one for another scheme. What was chosen for the order stays chosen. */
const openScheme = (value: Id, { selectedUccId, exchangeId, selectedPortfolioId, dividentReinvestment }: MfInvestDetailsParams) =>
  Navigation.push('MfInvestDetails', { MfInfo: { value }, selectedUccId, exchangeId, selectedPortfolioId, dividentReinvestment });

/**
 * `rank` has to read on into "funds in this category", as "3 of 25" would.
 */
function Rank({ rank }: { rank: string }) {
  const { theme, accent } = useLook();
  return (
    <View style={[styles.rank, { backgroundColor: theme.dateBG }]}>
      <Icon source={IMAGES.RANK} size={Matrics.ms(20)} tint={accent} />
      <Text style={[styles.text, { color: theme.fontColor }]}>{`${rank} funds in this category`}</Text>
    </View>
  );
}

/**
 * Used both as the page's padding and as the margin given to `ReturnChart`, which takes it off the
 * width twice. The two must stay equal for the chart to fit.
 */
const MARGIN = Matrics.ms(14);
const styles = StyleSheet.create({
  awaited: { padding: Matrics.ms(80) },
  page: { gap: Matrics.ms(16), padding: MARGIN },
  rank: { flexDirection: 'row', alignItems: 'center', gap: Matrics.ms(10), padding: Matrics.ms(12), borderRadius: Matrics.ms(10) },
  text: { flex: 1, fontFamily: typography.fontFamily.GoogleSans.Medium, fontSize: typography.fontSizes.fs13 },
});
