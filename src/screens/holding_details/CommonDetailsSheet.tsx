import type { HoldingRow } from '../../core/api/families/portfolioRecords';
import { useAmountText } from '../../core/utils/useAmountText';
import { i18Key } from '../../i18n';
import { LogoCard } from './LogoCard';

/** The details of any holding, in short. */
export function CommonDetailsSheet({ holding }: { holding: HoldingRow }) {
  const amountText = useAmountText({ exact: true });
  const facts = [
    { label: i18Key.PRDUCT_NAME, value: holding.ProductType },
    { label: i18Key.ISSUER_NAME, value: holding.ScriptName, lines: 2 },
    { label: i18Key.ISIN, value: holding.ISIN },
    { label: i18Key.CATEGORY, value: holding.Category },
  ];
  return (
    <LogoCard
      logo={holding.Logo}
      name={holding.ScriptName}
      note={{ label: i18Key.CURRENT_VALUE, value: amountText(holding.CurrentValue) }}
      facts={facts.filter(({ value }) => value)}
    />
  );
}
