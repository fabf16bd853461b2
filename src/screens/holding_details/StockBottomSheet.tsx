import { useState } from 'react';
import type { HoldingRow } from '../../core/api/families/portfolioRecords';
import { i18Key, useTranslation } from '../../i18n';
import { DetailSheet } from './DetailSheet';
import { FDDetailsSheet } from './FDDetailsSheet';
import type { HoldingPage } from './pages';
import { PMSDetailsSheet } from './PMSDetailsSheet';
import { StockDetailSheet } from './StockDetailSheet';
import { StockOrderItem } from './StockOrderItem';
import type { useHoldingDetails } from './useHoldingDetails';
import type { useHoldingTransactions } from './useHoldingTransactions';

type StockBottomSheetProps = {
  holding: HoldingRow;
  page: HoldingPage;
  details: ReturnType<typeof useHoldingDetails>;
  transactions: ReturnType<typeof useHoldingTransactions>;
};

/** More about a holding: what it is, and its transactions. */
export function StockBottomSheet({ holding, page, details, transactions }: StockBottomSheetProps) {
  const { t } = useTranslation();
  const [tab, setTab] = useState<'details' | 'transactions'>('details');
  const tabs = [
    { name: 'details', label: t(i18Key.DETAILS) },
    { name: 'transactions', label: t(i18Key.TRANSACTIONS) },
  ] as const;

  return (
    <DetailSheet tabs={tabs} selected={tab} onSelect={setTab}>
      {tab === 'transactions' ? (
        <StockOrderItem {...transactions} layout={page.product.transactions} isTraded={page.isTraded} />
      ) : page.isTraded ? (
        <StockDetailSheet holding={holding} sale={details.sale} />
      ) : page.productLabel ? (
        <FDDetailsSheet holding={holding} productLabel={page.productLabel} />
      ) : (
        <PMSDetailsSheet holding={holding} asset={details.asset} isAIF={page.offlineAssetType === 3} />
      )}
    </DetailSheet>
  );
}
