import { screen } from '../../core/navigation/screen';

const details = screen(async () => (await import('./HoldingDetailScreen')).HoldingDetailScreen);
const transaction = screen(async () => (await import('./TransactionDetails')).TransactionDetails);

/** One page for the holdings of each product type but funds. */
export const holdingDetailRoutes = {
  StockDetails: details,
  FDDetails: details,
  NCDDetails: details,
  AIFDetails: details,
  PMSDetails: details,
  PEDetails: details,
  BondDetails: details,
  GovBondsDetails: details,
  MLDDetails: details,
  P2PDetails: details,
  NPSDetails: details,
  SGBDetails: details,
  IEDetails: details,
  GSecsDetails: details,
  UEDetails: details,
  StructureMLDDetails: details,
  FDTransactions: transaction,
  PMSTransactionDetails: transaction,
};
