import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import type { HoldingRow } from '../../core/api/families/portfolioRecords';
import { pop } from '../../core/navigation/Navigation';
import { rowKey } from '../../core/utils/rowKey';
import { Matrics } from '../../theme';
import { DefaultHeader } from '../../theme/controls/DefaultHeader';
import { RootView } from '../../theme/controls/RootView';
import { SchemeTitle } from '../../theme/controls/SchemeTitle';
import { DayChange } from './DayChange';
import { FiguresCard } from './FiguresCard';
import { GraphCard } from './GraphCard';
import { HoldingChips } from './HoldingChips';
import { HOLDING_PAGES, type HoldingPage, type HoldingRoute } from './pages';
import { StockBottomSheet } from './StockBottomSheet';
import { useHoldingDetails } from './useHoldingDetails';
import { useHoldingGraph } from './useHoldingGraph';
import { useHoldingTransactions } from './useHoldingTransactions';

type HoldingDetailScreenProps = { route: { name: HoldingRoute; params: { DATA: HoldingRow } } };

/** One holding; the route says of which product type. A press on another one while this page opens starts it anew. */
export function HoldingDetailScreen({ route: { name, params } }: HoldingDetailScreenProps) {
  return <HoldingDetails key={rowKey(params.DATA)} holding={params.DATA} page={HOLDING_PAGES[name]} />;
}

function HoldingDetails({ holding, page }: { holding: HoldingRow; page: HoldingPage }) {
  const [canScroll, setCanScroll] = useState(true);
  const transactions = useHoldingTransactions(holding, page.product.type);
  const graph = useHoldingGraph(holding);
  const details = useHoldingDetails(holding, page);

  return (
    <RootView>
      <DefaultHeader handleBack={() => pop()} />
      <ScrollView scrollEnabled={canScroll} showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
        <SchemeTitle selectable code={holding.Code} name={holding.ScriptName ?? ''} />
        {page.hasChips && <HoldingChips holding={holding} />}
        {!page.hasNoDayChange && <DayChange {...holding} />}
        <FiguresCard holding={holding} page={page} />
        <GraphCard {...graph} onHold={held => setCanScroll(!held)} />
      </ScrollView>
      <StockBottomSheet holding={holding} page={page} details={details} transactions={transactions} />
    </RootView>
  );
}

const styles = StyleSheet.create({
  // The sheet's tabs lie over the foot of the page.
  page: { gap: Matrics.ms(14), padding: Matrics.ms(14), paddingBottom: Matrics.ms(120) },
});
