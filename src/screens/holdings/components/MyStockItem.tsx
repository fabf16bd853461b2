import { memo } from 'react';
import type { HoldingRow } from '../../../core/api/families/portfolioRecords';
import { navigate, type RouteName } from '../../../core/navigation/Navigation';
import { useAmountText } from '../../../core/utils/useAmountText';
import { Matrics } from '../../../theme';
import { FolioChip } from '../../../theme/controls/FolioChip';
import { FundLogo } from '../../../theme/controls/FundLogo';
import { AssetCard } from './AssetCard';
import { Figures } from './Figures';

export type HoldingCardProps = {
  item: HoldingRow;
  /** The page of the holding. */
  details: RouteName;
  /** The number that tells such holdings apart. A press copies it. */
  chip?: 'ISIN' | 'FolioNo';
  height: number;
};

/** One holding. */
export const MyStockItem = memo(function MyStockItem({ item, details, chip, height }: HoldingCardProps) {
  const amountText = useAmountText({ bareZero: true, exact: true });
  const number = chip && item[chip];
  const isLoss = [item.InvestedCapital, item.CurrentValue, item.XIRR, item.ABS, item.NetPL].some(figure => Number(figure) < 0);
  return (
    <AssetCard
      name={item.ScriptName}
      logo={<FundLogo code={item.Code} size={Matrics.ms(30)} />}
      chip={number ? <FolioChip folio={number} copies /> : undefined}
      height={height}
      onPress={() => navigate(details, { DATA: item })}>
      <Figures of={item} amountText={amountText} isLoss={isLoss} />
    </AssetCard>
  );
});
