import { screen } from '../../core/navigation/screen';

export const stockResearchRoutes = {
  Search: screen(async () => (await import('./search/Search')).Search),
  StockInvest: screen(async () => (await import('./order/StockInvest')).StockInvest),
  BuyStock: screen(async () => (await import('./order/BuyStock')).BuyStock),
  AddBankAccount: screen(async () => (await import('./AddBankAccount')).AddBankAccount),
};
