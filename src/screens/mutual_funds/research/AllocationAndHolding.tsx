/*
 * Shows the make-up of a fund from research data that is already loaded, section by section,
 * leaving out those without data. The view (equity or debt, sort order, analysis open or not)
 * belongs to the parent: each press sends a whole new view through onChange. viewAtFirst gives the
 * starting view, which is debt only if there is debt data and no equity part above zero. Parts get
 * their colours in useColored, which both the breakup bar and the pies use.
 */
import { LayoutAnimation, StyleSheet, View } from 'react-native';
import { IMAGES, Matrics, typography } from '../../../theme';
import { PieChart } from '../../../theme/charts/PieChart';
import { useChartColors } from '../../../theme/charts/useChartColors';
import { Chips } from '../../../theme/controls/Chips';
import { Icon } from '../../../theme/controls/Icon';
import { Text } from '../../../theme/controls/Text';
import { Touchable } from '../../../theme/controls/Touchable';
import { useLook } from '../../../theme/useLook';
import { DashedLine } from './DashedLine';
import { DashedLineItemView } from './DashedLineItemView';
import { shareText, type FundResearch, type Holding, type Part } from './fundResearch';
import { NameItemView } from './NameItemView';
import { PieDataItemView } from './PieDataItemView';
import { ShareRow } from './ShareRow';
import { StackedProgressBar } from './StackedProgressBar';

/** How the client looks at what the fund holds. It stays while the page is open. */
export type HoldingsView = { kind: 'equity' | 'debt'; order?: 'rising' | 'falling'; isAnalysisOpen: boolean };

/** Debt funds may have sizes without a figure: those are nothing to begin with. */
export const viewAtFirst = ({ equity, debt }: FundResearch): HoldingsView => ({
  kind: debt && !(equity && equity.parts.some(({ value }) => Number(value) > 0)) ? 'debt' : 'equity',
  isAnalysisOpen: false,
});

/**
 * The parent must keep the view it receives and pass it back, because nothing here remembers it.
 */
type AllocationAndHoldingProps = { research: FundResearch; view: HoldingsView; onChange: (view: HoldingsView) => void };

/**
 * Each value is also a key of the research and a HoldingsView kind, so all three must agree.
 */
const KINDS = [
  { value: 'equity', label: 'Equity', title: 'Size breakup' },
  { value: 'debt', label: 'Debt & Cash', title: 'Credit Rating Breakup' },
] as const;

/** What the fund consists of: by size or rating, by security, by asset class and sector, and by instrument. */
export function AllocationAndHolding({ research, view, onChange }: AllocationAndHoldingProps) {
  const { kind, order, isAnalysisOpen } = view;
  // Only kinds with data become chips; a fund without debt data offers just "Equity".
  const offered = KINDS.filter(({ value }) => research[value]);
  // May be absent, for instance when the fund has neither kind; the whole distribution section is
  // then left out.
  const held = research[kind];

  // The first press sorts rising, the next falling, and so on in turn. The original order returns
  // only when another kind is chosen, since the chips send a view without an order.
  const sort = () => onChange({ ...view, order: order === 'rising' ? 'falling' : 'rising' });
  const toggleAnalysis = () => {
    // Must come before onChange: it animates the next layout change, which is the one that
    // onChange brings about.
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    onChange({ ...view, isAnalysisOpen: !isAnalysisOpen });
  };

  // The lookup of the title may assert a hit because kind can only be one of the two values in
  // KINDS. The analysis has its own toggle and the instruments their own test, so both can appear
  // even when nothing is held under the chosen kind.
  return (
    <>
      {held && (
        <>
          <Title text="Fund Distribution" />
          <Chips label="Fund Distribution" options={offered} selected={kind} onSelect={next => onChange({ kind: next, isAnalysisOpen })} />
          {held.parts.length > 0 && <Breakup title={KINDS.find(({ value }) => value === kind)!.title} parts={held.parts} />}
          {held.holdings.length > 0 && <TopHoldings holdings={inOrder(held.holdings, order)} onSort={sort} />}
        </>
      )}
      <NameItemView
        name="Holdings Analysis"
        value={isAnalysisOpen}
        onPress={toggleAnalysis}
        containertyle={styles.toggle}
        nameTextStyle={styles.title}
      />
      {isAnalysisOpen && <HoldingsAnalysis {...research} />}
      {research.instruments.length > 0 && (
        <>
          <Title text="Instrument Breakup" />
          {research.instruments.map(instrument => (
            <DashedLineItemView key={instrument.name} {...instrument} />
          ))}
          <DashedLine />
        </>
      )}
    </>
  );
}

/**
 * Without an order the list is returned as it came. Otherwise a copy is sorted, because sort works
 * in place and would change the research data itself.
 */
function inOrder(holdings: readonly Holding[], order: HoldingsView['order']) {
  const sign = order === 'falling' ? -1 : 1;
  // A missing share counts as 0: shares of 5, none and 3 come out rising as none, 3, 5 and falling
  // as 5, 3, none.
  const share = ({ security_pct_in_plan }: Holding) => Number(security_pct_in_plan ?? 0);
  return order ? [...holdings].sort((a, b) => sign * (share(a) - share(b))) : holdings;
}

function Title({ text }: { text: string }) {
  const { theme } = useLook();
  return (
    <Text role="heading" style={[styles.title, { color: theme.fontColor }]}>
      {text}
    </Text>
  );
}

/** Each part in its colour; a series longer than the site's list begins it again. */
function useColored(parts: readonly Part[]) {
  const colors = useChartColors();
  // The colour follows the part's tone, not its place in the list. With eight colours, a tone of 9
  // takes the one at index 1.
  return parts.map(part => ({ ...part, color: colors[part.tone % colors.length] }));
}

/**
 * Colours are worked out once for the bar and the rows, so each row matches its stretch of the
 * bar. Names serve as keys and must be unique among the parts.
 */
function Breakup({ title, parts }: { title: string; parts: readonly Part[] }) {
  const colored = useColored(parts);
  return (
    <View>
      <Title text={title} />
      <StackedProgressBar data={colored.map(({ value, color }) => ({ flex: Number(value), color }))} />
      {colored.map(({ name, value, color }) => (
        <ShareRow key={name} label={name} text={shareText(value)} color={color} />
      ))}
    </View>
  );
}

/**
 * Takes holdings that inOrder has already arranged and only passes the press on. Rows are keyed by
 * place, so two securities of the same name do not clash. Since each row draws its rule above
 * itself, the last DashedLine closes the table.
 */
function TopHoldings({ holdings, onSort }: { holdings: readonly Holding[]; onSort: () => void }) {
  const { accent } = useLook();
  return (
    <View>
      <View style={styles.head}>
        <Title text="Top 10 Holding" />
        <Touchable label="Sort by assets" onPress={onSort} style={styles.sort}>
          <Text style={[styles.text, { color: accent }]}>Assets</Text>
          <Icon source={IMAGES.SORT_ARROWS} size={Matrics.ms(12)} tint={accent} />
        </Touchable>
      </View>
      {holdings.map(({ security_name, security_pct_in_plan }, index) => (
        <DashedLineItemView key={index} name={security_name} value={shareText(security_pct_in_plan)} />
      ))}
      <DashedLine />
    </View>
  );
}

/**
 * Receives the whole research object spread into props. The figure in the middle of the asset pie
 * is the overview entry named "AUM"; without that entry the middle stays empty.
 */
function HoldingsAnalysis({ fund, assets, sectors, overview }: FundResearch) {
  const { theme } = useLook();
  const plain = [styles.text, styles.middle, { color: theme.fontColor }];
  return (
    <>
      {assets.length > 0 && (
        <>
          <Text style={plain}>{fund?.name}</Text>
          <Text style={plain}>{assets.map(({ name }) => name).join(' / ')}</Text>
          <Pie parts={assets} hole={0.6} middle={overview.find(({ name }) => name === 'AUM')?.value} />
        </>
      )}
      {sectors.length > 0 && (
        <>
          <Title text="Equity sector allocation" />
          <Pie parts={sectors} />
        </>
      )}
    </>
  );
}

/**
 * Used for assets with a hole and a figure inside, and for sectors with neither. The chart and its
 * legend share the same coloured slices, so their colours agree.
 */
function Pie({ parts, hole, middle }: { parts: readonly Part[]; hole?: number; middle?: string }) {
  const { theme } = useLook();
  const slices = useColored(parts);
  return (
    <View style={styles.pie}>
      <PieChart slices={slices} size={Matrics.ms(250)} hole={hole}>
        {middle && <Text style={[styles.title, { color: theme.fontColor }]}>{middle}</Text>}
      </PieChart>
      <View style={styles.legend}>
        {slices.map((slice, index) => (
          <PieDataItemView key={index} item={slice} />
        ))}
      </View>
    </View>
  );
}

const { fontFamily, fontSizes } = typography;
const styles = StyleSheet.create({
  title: { fontFamily: fontFamily.GoogleSans.SemiBold, fontSize: fontSizes.fs14 },
  text: { fontFamily: fontFamily.GoogleSans.Medium, fontSize: fontSizes.fs13 },
  middle: { textAlign: 'center' },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginTop: Matrics.ms(14) },
  sort: { flexDirection: 'row', alignItems: 'center', gap: Matrics.ms(6), paddingVertical: Matrics.ms(8) },
  toggle: { minHeight: Matrics.ms(44) },
  pie: { alignItems: 'center', gap: Matrics.ms(12), paddingVertical: Matrics.ms(10) },
  legend: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', width: '100%' },
});
