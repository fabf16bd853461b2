import type { Id } from '../../../core/api/endpoint';
import { useSelector } from '../../../core/store/hooks';
import { together } from '../../../core/store/useLookUp';
import { EXCHANGE_IDS } from '../../../core/utils/status';
import { i18Key, i18n } from '../../../i18n';
import { Popup } from '../../../theme/Popup';
import { debitedBank } from '../../mf_orders/debitedBank';
import { paymentModes } from '../../mf_orders/paymentModes';
import { termsAsked } from '../../mf_orders/termsAsked';
import { useBanks } from '../../mf_orders/useBanks';
import type { Form } from '../../mf_orders/useOrderFields';
import { useMandates } from '../../mf_orders/useMandates';
import { usePlacement } from '../../mf_orders/usePlacement';
import { usePortfolios } from '../../mf_orders/usePortfolios';
import { useRiskProfile } from '../../mf_orders/useRiskProfile';
import { useTradingAccounts } from '../../mf_orders/useTradingAccounts';
import { cartOrder } from './cartOrder';
import type { Item } from './lines';
import { orderFault, type Checkout } from './orderFault';
import { placeFromCart } from './placeFromCart';
import { useLines } from './useLines';

/** What an order of one member stands on, and the placing of it. `userId` places it, perhaps for another member. */
export function useCheckout(items: readonly Item[], form: Form, userId: Id, memberId: Id) {
  const { isSip, isFirstInstallment } = form;
  const portfolios = usePortfolios(memberId);
  const risk = useRiskProfile(memberId);
  const accounts = useTradingAccounts(memberId);
  const accountId = accounts.account?.value;
  const exchangeId = accounts.account?.exchangeId ?? undefined;
  const ownBanks = useBanks(memberId, accountId);
  const mandates = useMandates(memberId, accounts.account);
  const lines = useLines(items, memberId, exchangeId, isSip);
  const { place, isPlacing, ...placement } = usePlacement(order => placeFromCart(order, userId, items));
  const hasToAccept = useSelector(termsAsked) && !form.hasAcceptedTerms;

  // Of a SIP only the first instalment can be paid now, and only on NSE.
  const isPaidNow = !isSip || (exchangeId === EXCHANGE_IDS.NSE && isFirstInstallment);
  const modes = paymentModes(exchangeId, isSip);
  const mode = modes.includes(form.mode) ? form.mode : i18Key.NET_BANKING;
  const needsMandate = isSip || mode === i18Key.MANDATE;
  const isDebited = !isPaidNow || mode === i18Key.MANDATE;
  const banks = isDebited ? debitedBank(ownBanks, mandates.mandate) : ownBanks;
  const wait = together([portfolios, risk, accounts, banks, lines, ...(needsMandate ? [mandates] : [])]);
  const checkout: Checkout = {
    ...form,
    lines: lines.lines,
    portfolioId: portfolios.portfolioId,
    accountId,
    exchangeId,
    mode: isPaidNow ? mode : undefined,
    bankId: banks.bankId,
    mandateId: mandates.mandateId,
  };

  function placeOrder() {
    if (risk.isMissing) return risk.askClient();
    const fault = orderFault(checkout) ?? (hasToAccept ? i18n.t(i18Key.VALIDATIONS.TERMS) : undefined);
    if (fault) return Popup.error(fault);
    return void place(cartOrder(checkout, userId, risk.risk?.RiskID), {
      exchangeId,
      mode: checkout.mode,
      clientId: memberId,
      orders: checkout.lines.length,
    });
  }

  return {
    portfolios,
    riskType: risk.risk?.RiskType,
    accounts,
    exchangeId,
    lines: lines.lines,
    changeLine: lines.change,
    mandates,
    /** Absent when nothing is paid now. A SIP has its mandate already, for the instalments. */
    payment: isPaidNow ? { modes, mode, exchangeId, banks, mandates: isSip ? undefined : mandates } : undefined,
    loading: isPlacing || wait.loading,
    /** There when something could not be loaded. */
    retry: wait.retry,
    isReady: Boolean(accountId && portfolios.portfolioId) && !isPlacing,
    placeOrder,
    placement,
  };
}
