import { screen } from '../../core/navigation/screen';

export const mfOrderRoutes = {
  PurchaseMF: screen(async () => (await import('./purchase/PurchaseMF')).PurchaseMF),
  SipMF: screen(async () => (await import('./sip/SipMF')).SipMF),
  SaleMF: screen(async () => (await import('./sale/SaleMF')).SaleMF),
  SwitchMF: screen(async () => (await import('./sale/SwitchMF')).SwitchMF),
  OrderPayment: screen(async () => (await import('./payment/OrderPayment')).OrderPayment),
  OrderDetails: screen(async () => (await import('./order_details/OrderDetails')).OrderDetails),
  StockOrderDetails: screen(async () => (await import('./order_details/StockOrderDetails')).StockOrderDetails),
  MandateList: screen(async () => (await import('./mandates/MandateList')).MandateList),
  AddMandate: screen(async () => (await import('./mandates/AddMandate')).AddMandate),
  OrderTerms: screen(async () => (await import('./terms/OrderTerms')).OrderTerms),
  CutoffTimingsScreen: screen(async () => (await import('./terms/ExchangeCutoffScreen')).ExchangeCutoffScreen),
};
