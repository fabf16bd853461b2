import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import type { HoldingRow } from '../../../core/api/families/portfolioRecords';
import type { FolioRecord } from '../../../core/api/families/products';
import { useSelector } from '../../../core/store/hooks';
import { useLoad } from '../../../core/store/useLoad';
import { i18Key, useTranslation } from '../../../i18n';
import { clientIdOnView, siteId as siteIdOf } from '../../../session/selectors';
import { invest } from '../../../state/invest/slice';
import { Matrics, typography } from '../../../theme';
import { FolioChip } from '../../../theme/controls/FolioChip';
import { Text } from '../../../theme/controls/Text';
import { Trouble } from '../../../theme/controls/Trouble';
import { useLook } from '../../../theme/useLook';
import { DetailSheet } from '../../holding_details/DetailSheet';
import { StockOrderItem } from '../../holding_details/StockOrderItem';
import type { useHoldingTransactions } from '../../holding_details/useHoldingTransactions';
import { TRANSACTION_LAYOUTS } from '../../holdings/transactionLayouts';
import { DisplayFolio } from '../research/DisplayFolio';
import { MfInvestDetails } from '../research/MfInvestDetails';

type HoldingSheetProps = { holding: HoldingRow; transactions: ReturnType<typeof useHoldingTransactions> };

/** More about a holding: its folio, its scheme, and its transactions. */
export function HoldingSheet({ holding, transactions }: HoldingSheetProps) {
  const { brand, accent } = useLook();
  const { t } = useTranslation();
  const [tab, setTab] = useState<'folio' | 'details' | 'transactions'>('details');
  const [canScroll, setCanScroll] = useState(true);
  const folio = useFolio(holding);
  const tabs = [
    { name: 'folio', label: t(i18Key.FOLIO) },
    { name: 'details', label: t(i18Key.DETAILS) },
    { name: 'transactions', label: t(i18Key.TRANSACTIONS) },
  ] as const;

  const select = (next: typeof tab) => {
    setTab(next);
    if (next === 'folio') void folio.open();
    if (next === 'transactions') transactions.load();
  };

  return (
    <DetailSheet tabs={tabs} selected={tab} onSelect={select} canScroll={canScroll}>
      {tab === 'folio' &&
        (folio.record ? (
          <DisplayFolio data={holding} folioData={folio.record} />
        ) : folio.loading ? (
          <ActivityIndicator size="large" color={brand} style={styles.awaited} />
        ) : (
          <Trouble text={folio.trouble} retry={folio.open} />
        ))}
      {tab === 'details' && (
        <MfInvestDetails route={{ params: { isCompoenet: true, MfInfo: { value: holding.ScriptId } } }} onTouchChart={setCanScroll} />
      )}
      {tab === 'transactions' && (
        <StockOrderItem {...transactions} isTraded layout={TRANSACTION_LAYOUTS.mutualFund}>
          <View style={styles.title}>
            <Text style={[styles.name, { color: accent }]}>{holding.ScriptName}</Text>
            {holding.FolioNo ? <FolioChip folio={holding.FolioNo} /> : null}
          </View>
        </StockOrderItem>
      )}
    </DetailSheet>
  );
}

/** What the fund house has on record for the folio. */
function useFolio({ FolioNo, ScriptId }: HoldingRow) {
  const { load, waitsFor, trouble } = useLoad<'folio'>();
  const SiteId = useSelector(siteIdOf) ?? '';
  const ClientId = useSelector(clientIdOnView) ?? '';
  const [record, setRecord] = useState<FolioRecord>();

  async function open() {
    const answer = await load(
      'folio',
      invest.getFolioDetailsRequest({ ClientId, FolioNo: FolioNo ?? '', SchemeId: ScriptId ?? 0, SiteId }),
    );
    if (answer.ok) setRecord(answer.value?.Model ?? {});
  }
  return { loading: waitsFor !== undefined, trouble, record, open };
}

const styles = StyleSheet.create({
  awaited: { margin: Matrics.ms(40) },
  title: { alignItems: 'flex-start', gap: Matrics.ms(6), paddingHorizontal: Matrics.ms(16), paddingTop: Matrics.ms(16) },
  name: { fontFamily: typography.fontFamily.GoogleSans.Bold, fontSize: typography.fontSizes.fs14 },
});
