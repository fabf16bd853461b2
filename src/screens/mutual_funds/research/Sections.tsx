/*
 * Lays out what is known of a fund as a column of cards, one open at a time. The list of subjects
 * is built anew on each render, and those without data drop out of it before drawing. A press on a
 * title first asks the page to scroll when a card above it is about to close, and only then
 * changes the open name. Choices that should outlast the closing of a card are kept in the outer
 * component; the rest live in the bodies and go with them.
 */
import { useRef, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Id } from '../../../core/api/endpoint';
import { ValueResearchInfoData } from '../../../core/utils/ValueResearchInfoData';
import { Matrics, typography } from '../../../theme';
import { Chips } from '../../../theme/controls/Chips';
import { SchemeTitle } from '../../../theme/controls/SchemeTitle';
import { SoftShadow } from '../../../theme/controls/SoftShadow';
import { Text } from '../../../theme/controls/Text';
import { useLook } from '../../../theme/useLook';
import { AllocationAndHolding, viewAtFirst } from './AllocationAndHolding';
import { DashedLineItemView } from './DashedLineItemView';
import { FundManagerItemView } from './FundManagerItemView';
import type { Fact, FundResearch } from './fundResearch';
import { NameItemView } from './NameItemView';
import { RankingTable } from './RankingTable';
import type { Term } from './TermsPopup';
import { useOpenOne } from './useOpenOne';

type SectionsProps = {
  research: FundResearch;
  onPressProduct: (schemeId: Id) => void;
  /** Scrolls the page up: what was pressed stays in its place when the part above it closes. */
  scrollUp?: (distance: number) => void;
};
type Section = { name: string; terms?: readonly Term[]; body: ReactNode };

const KINDS = [
  { value: 'equity', label: 'Equity' },
  { value: 'debt', label: 'Debt' },
] as const;

/** What is known of the fund, by subject. One subject is open at a time. */
export function Sections({ research, onPressProduct, scrollUp }: SectionsProps) {
  const { theme } = useLook();
  const [open, toggle] = useOpenOne<string>();
  // Height of the open body, written on layout and read on the next press. A ref does here, since
  // a new height needs no new render.
  const openHeight = useRef(0);
  // Held here because the body of a closed card is unmounted: the chosen view is still there when
  // the card opens again. viewAtFirst runs on the first render only.
  const [holdings, setHoldings] = useState(() => viewAtFirst(research));
  const { fund, managers, concentration, rankings, risks, characteristics } = research;
  const kinds = KINDS.filter(({ value }) => characteristics[value].length > 0);
  // The first kind that has facts, equity before debt. With neither it is undefined, and that
  // drops the whole card below.
  const [kind, setKind] = useState(kinds.at(0)?.value);

  // The order here is the order on the page, and onPressItem compares places in it. A name is at
  // once the title, the React key and the mark of the open card, so no two may be alike.
  const sections: (Section | false | undefined)[] = [
    { name: 'Fund Overview', terms: ValueResearchInfoData.portfolio_char, body: <Facts facts={research.overview} /> },
    managers.length > 0 && { name: 'Fund Managers', body: <Managers {...{ managers, onPressProduct }} /> },
    concentration && {
      name: 'Concentration analysis',
      body: <Facts facts={[{ name: 'Fund', value: concentration.date }, ...concentration.facts]} />,
    },
    { name: 'Allocation and Holding', body: <AllocationAndHolding research={research} view={holdings} onChange={setHoldings} /> },
    rankings && {
      name: 'Return & Rankings',
      terms: ValueResearchInfoData.retrun_rankings,
      body: <RankingTable category={fund?.category} rows={rankings} />,
    },
    kind && {
      name: 'Portfolio characteristics',
      body: (
        <>
          {kinds.length > 1 && <Chips label="Portfolio characteristics" options={kinds} selected={kind} onSelect={setKind} />}
          <Facts facts={characteristics[kind]} />
        </>
      ),
    },
    risks.length > 0 && { name: 'Risk Measures', terms: ValueResearchInfoData.risk_measures, body: <Facts facts={risks} /> },
    { name: 'Fund House & Investment Objective', body: fund && <FundHouse fund={fund} /> },
  ];

  const shown = sections.filter(section => section !== undefined && section !== false);
  const onPressItem = (name: string) => {
    // With the card at place 0 open and the one at 5 pressed, the body above closes and the
    // pressed title would move up by its height, so the page scrolls by as much. Pressing a card
    // above the open one, or the open one itself, scrolls nothing.
    const at = (wanted?: string) => shown.findIndex(section => section.name === wanted);
    if (open && at(open) < at(name)) scrollUp?.(openHeight.current);
    toggle(name);
  };

  return shown.map(({ name, terms, body }) => (
    <SoftShadow key={name} style={[styles.section, { backgroundColor: theme.backgroundCard }]}>
      <NameItemView name={name} value={name === open} onPress={() => onPressItem(name)} infoData={terms} />
      {name === open && (
        <View onLayout={({ nativeEvent }) => void (openHeight.current = nativeEvent.layout.height)} style={styles.body}>
          {body}
        </View>
      )}
    </SoftShadow>
  ));
}

/**
 * The name is the key, so names within one list must differ. An empty list draws nothing.
 */
const Facts = ({ facts }: { facts: readonly Fact[] }) => facts.map(fact => <DashedLineItemView key={fact.name} {...fact} />);

function Managers({ managers, onPressProduct }: Pick<FundResearch, 'managers'> & Pick<SectionsProps, 'onPressProduct'>) {
  // Managers are told apart by their index. The comparison with `open` must stay strict, as 0 is
  // the first manager and not "none".
  const [open, toggle] = useOpenOne<number>();
  return managers.map((manager, index) => (
    <FundManagerItemView
      key={index}
      item={manager}
      isVisible={index === open}
      onPressViewDetails={() => toggle(index)}
      onPressSchemeItem={onPressProduct}
    />
  ));
}

/**
 * Takes a fund that is surely there; the caller checks. The objective disappears with its caption
 * when empty, while the benchmark keeps its row.
 */
function FundHouse({ fund }: { fund: NonNullable<FundResearch['fund']> }) {
  const { theme } = useLook();
  return (
    <>
      <SchemeTitle code={fund.logoCode} name={fund.houseName ?? ''} />
      <Facts facts={fund.house} />
      {fund.objective && (
        <View>
          <Text style={[styles.caption, { color: theme.fontColor }]}>Investment objective</Text>
          <Text style={[styles.text, { color: theme.investmentOptions }]}>{fund.objective}</Text>
        </View>
      )}
      <DashedLineItemView name="Fund Benchmark" value={fund.benchmark} />
    </>
  );
}

const { fontFamily, fontSizes } = typography;
const styles = StyleSheet.create({
  section: { paddingHorizontal: Matrics.ms(14) },
  body: { gap: Matrics.ms(4), paddingBottom: Matrics.ms(12) },
  caption: { fontFamily: fontFamily.GoogleSans.Bold, fontSize: fontSizes.fs13 },
  text: { fontSize: fontSizes.fs13 },
});
