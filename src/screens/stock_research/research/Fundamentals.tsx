import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { i18Key, useTranslation } from '../../../i18n';
import { COLORS, CONST, IMAGES, Matrics, typography } from '../../../theme';
import { BarChart } from '../../../theme/charts/BarChart';
import { Chips } from '../../../theme/controls/Chips';
import { Text } from '../../../theme/controls/Text';
import { Touchable } from '../../../theme/controls/Touchable';
import { useLook } from '../../../theme/useLook';
import { Card } from './Card';
import { Company } from './Company';
import { FigureTable } from './FigureTable';
import { MFInvestSegments } from './MFInvestSegments';
import { News } from './News';
import { BARS, FUNDS, HEADLINE, PERFORMANCE, SHAREHOLDING } from './samples';

const NAMED = [7, 3];

/** How the company does: its results, its worth, and who holds it. */
export function Fundamentals() {
  const { t } = useTranslation();
  const [view, setView] = useState<'overview' | 'trend'>('overview');
  const views = [
    { name: 'overview', label: t(i18Key.OVERVIEW) },
    { name: 'trend', label: t(i18Key.TREND) },
  ] as const;

  return (
    <>
      <Card title={`${t(i18Key.FUNDAMENTALS_HEADER)} ${CONST.RUPEE}3.0L`}>
        <Text style={styles.text}>{HEADLINE}</Text>
        <News style={styles.news} />
      </Card>
      <Card title={t(i18Key.PERFORMANCE)} picture={IMAGES.SHARE}>
        <Text style={[styles.text, styles.middle]}>Remaining</Text>
        <FigureTable widths={NAMED} rows={PERFORMANCE} />
      </Card>
      <Card title={t(i18Key.COMPANY_FINANCIALS)} picture={IMAGES.FUND_OUTER_CIRCLE}>
        <Choice label="Statement" options={['Net Profit', 'Revenue', 'Balance Sheet', 'Cash Flow']} />
        <Bars />
        <Choice label="Period" options={['Quarterly', 'Annual']} />
        <Text style={[styles.text, styles.right]}>{`Value in ${t(i18Key.RS)} crore`}</Text>
      </Card>
      <Card title={t(i18Key.VALUATION)} picture={IMAGES.SHARE}>
        <Text style={styles.text}>{HEADLINE}</Text>
        <MFInvestSegments segments={views} selected={view} onSelect={setView} />
        <Text style={[styles.text, styles.middle]}>Remaining</Text>
      </Card>
      <Card title={t(i18Key.MF_HOLDING)} picture={IMAGES.FUND_OUTER_CIRCLE}>
        <FigureTable
          widths={NAMED}
          titles={[t(i18Key.FUND), `${t(i18Key.HOLDING)}%`]}
          rows={FUNDS.map(({ held, ...fund }) => [<Company key={fund.name} {...fund} />, held])}
        />
      </Card>
      <Shareholding />
      <Card title={t(i18Key.COMPANY_FINANCIALS)} picture={IMAGES.FUND_OUTER_CIRCLE}>
        <Choice label="Ratio" options={['ROE', 'ROA', 'BVPS', 'EPS']} />
        <Bars />
        <Choice label="View" options={['Return On Equity%', 'YoY%']} />
      </Card>
    </>
  );
}

/** A choice that changes nothing else yet. */
function Choice({ label, options }: { label: string; options: readonly string[] }) {
  const [selected, setSelected] = useState(options[0]);
  return <Chips label={label} options={options.map(value => ({ value, label: value }))} selected={selected} onSelect={setSelected} />;
}

function Bars() {
  const { brand } = useLook();
  return (
    <BarChart
      bare
      label="Results"
      width={Matrics.screenWidth - Matrics.ms(56)}
      height={Matrics.ms(150)}
      labels={BARS.map(String)}
      bars={BARS.map(value => [value])}
      partColors={[brand]}
      thickness={Matrics.ms(45)}
    />
  );
}

const FEWER = 5;

function Shareholding() {
  const { brand } = useLook();
  const { t } = useTranslation();
  const [shown, setShown] = useState(FEWER);
  return (
    <Card title={t(i18Key.SHAREHOLDING_PATTERNS)} picture={IMAGES.SHARE}>
      <Choice label="Year" options={['2023', '2022', '2021', '2020', '2019']} />
      <FigureTable
        widths={[35, 21, 21, 21]}
        titles={[t(i18Key.FUND), `${t(i18Key.HOLDING)} %`, 'FY Quarter', '3M Change']}
        rows={SHAREHOLDING.slice(0, shown)}
      />
      <Touchable onPress={() => setShown(SHAREHOLDING.length)} style={styles.all}>
        <Text style={[styles.more, { color: brand }]}>Show All</Text>
      </Touchable>
    </Card>
  );
}

const { fontFamily, fontSizes } = typography;
const styles = StyleSheet.create({
  text: { color: COLORS.FAINT_GRAY, fontSize: fontSizes.fs11 },
  middle: { textAlign: 'center' },
  right: { textAlign: 'right' },
  news: { borderWidth: 1, borderColor: COLORS.GREEN_2 },
  all: { paddingTop: Matrics.ms(10), borderTopWidth: 1, borderTopColor: COLORS.GRAPH_1 },
  more: { textAlign: 'center', fontFamily: fontFamily.GoogleSans.Medium, fontSize: fontSizes.fs12 },
});
