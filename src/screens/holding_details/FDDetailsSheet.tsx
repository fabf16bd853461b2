import type { HoldingRow } from '../../core/api/families/portfolioRecords';
import { i18Key } from '../../i18n';
import { FactsCard } from './FactsCard';

/** The details of a deposit, a bond or a share. Of its rating and class the back end says nothing. */
export const FDDetailsSheet = ({ holding, productLabel }: { holding: HoldingRow; productLabel: string }) => (
  <FactsCard
    holding={holding}
    facts={[
      { label: productLabel, value: holding.ProductType },
      { label: i18Key.ISSUER_NAME, value: holding.ScriptName, lines: 2 },
      { label: i18Key.SECURITY_NAME, value: holding.ScriptName },
      { label: i18Key.ASSET_CLASS, value: holding.Category },
      { label: i18Key.CATEGORY, value: holding.ProductType },
      { label: i18Key.ISIN, value: holding.ISIN },
      { label: i18Key.CREDIT_RATING, value: '-' },
      { label: i18Key.CLASSIFICATION, value: '-' },
    ]}
  />
);
