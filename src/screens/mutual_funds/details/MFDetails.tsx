import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import type { HoldingRow } from '../../../core/api/families/portfolioRecords';
import { pop } from '../../../core/navigation/Navigation';
import { rowKey } from '../../../core/utils/rowKey';
import { CONST, Matrics } from '../../../theme';
import { DefaultHeader } from '../../../theme/controls/DefaultHeader';
import { FolioChip } from '../../../theme/controls/FolioChip';
import { RootView } from '../../../theme/controls/RootView';
import { SchemeTitle } from '../../../theme/controls/SchemeTitle';
import { DayChange } from '../../holding_details/DayChange';
import { GraphCard } from '../../holding_details/GraphCard';
import { useHoldingGraph } from '../../holding_details/useHoldingGraph';
import { useHoldingTransactions } from '../../holding_details/useHoldingTransactions';
import { HoldingSheet } from './HoldingSheet';
import { OrderButtons } from './OrderButtons';
import { SummaryCard } from './SummaryCard';
import { useHoldingPage } from './useHoldingPage';

/** One scheme in one folio: what it is worth, its course, and the orders for it. A press on another one while this page opens starts it anew. */
export function MFDetails({ route }: { route: { params: { DATA: HoldingRow } } }) {
  const { DATA } = route.params;
  return <FundHolding key={rowKey(DATA)} holding={DATA} />;
}

function FundHolding({ holding }: { holding: HoldingRow }) {
  const [canScroll, setCanScroll] = useState(true);
  const graph = useHoldingGraph(holding);
  const transactions = useHoldingTransactions(holding, CONST.PRODUCT_TYPES.MUTUAL_FUND, CONST.LIMIT);
  useHoldingPage(holding);

  return (
    <RootView>
      <DefaultHeader handleBack={() => pop()} />
      <ScrollView scrollEnabled={canScroll} showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
        <SchemeTitle selectable code={holding.Code} name={holding.ScriptName ?? ''}>
          {holding.FolioNo ? <FolioChip folio={holding.FolioNo} copies /> : null}
        </SchemeTitle>
        <DayChange {...holding} />
        <SummaryCard holding={holding} />
        <OrderButtons holding={holding} />
        <GraphCard {...graph} onHold={held => setCanScroll(!held)} />
      </ScrollView>
      <HoldingSheet holding={holding} transactions={transactions} />
    </RootView>
  );
}

const styles = StyleSheet.create({
  // The sheet's tabs lie over the foot of the page.
  page: { gap: Matrics.ms(14), padding: Matrics.ms(14), paddingBottom: Matrics.ms(120) },
});
