import { useState } from 'react';
import { Navigation } from '../../../core/navigation/Navigation';
import { rowsOf } from '../../../core/store/fields';
import { useSelector } from '../../../core/store/hooks';
import { useHeldRun } from '../../../core/store/useHeldRun';
import { useLookUp } from '../../../core/store/useLookUp';
import { i18Key, i18n } from '../../../i18n';
import { clientIdOnView, siteId as siteIdOf } from '../../../session/selectors';
import { invest } from '../../../state/invest/slice';
import { Popup } from '../../../theme/Popup';
import { SHARES } from '../../mf_orders/account/accounts';
import { orderSet } from '../../mf_orders/orderSet';
import { placeEach } from '../../mf_orders/placeEach';
import { useClientRisk } from '../../mf_orders/useClientRisk';
import { orderAmount, stockLine, stockOrderFault, type StockForm, type StockOrderParams } from './stockOrder';

/** The form of an order for one stock, and the placing of it. */
export function useStockOrder(params: StockOrderParams) {
  const price = params.rateInfo?.Close;
  const [form, setForm] = useState<StockForm>({ quantity: '', isLimit: false, limitPrice: price ?? '', rationale: '' });
  const [doubt, setDoubt] = useState<string>();
  const [clientId] = useState(useSelector(clientIdOnView) ?? '');
  const siteId = useSelector(siteIdOf) ?? '';
  const userId = useSelector(({ Auth }) => Auth.loggedInUserId) ?? '';
  const accounts = useLookUp(invest.getClientTradingDetailsRequest({ clientId, siteId }));
  const { latest, profile, risk } = useClientRisk(clientId);
  const { run, isRunning } = useHeldRun();

  const change = (part: Partial<StockForm>) => setForm(current => ({ ...current, ...part }));

  async function placeOrder() {
    const fault = stockOrderFault(form, params);
    if (fault) return Popup.error(i18n.t(fault));
    const set = orderSet({ accountId: form.accountId!, portfolioId: params.selectedPortfolioId, rationale: form.rationale }, userId);
    const ends = await run(() => placeEach(set, [opened => stockLine(form, params, opened, risk?.RiskID)]));
    const end = ends?.[0];
    if (!end) return;
    if (!end.isPlaced) return end.isInDoubt ? setDoubt(end.trouble) : Popup.error(end.trouble);
    Popup.success(i18n.t(i18Key.ORDER_PLACED_TEXT));
    Navigation.popTo('Stocks');
  }

  return {
    clientId,
    form,
    change,
    amount: orderAmount(form, price),
    /** Each time it is switched on the client starts from today's price. */
    toggleLimit: () => change({ isLimit: !form.isLimit, limitPrice: price ?? '' }),
    accounts: rowsOf(accounts.answer).filter(({ ClientRegistrationCode }) => ClientRegistrationCode === SHARES),
    loading: isRunning || [accounts, latest, profile].some(({ loading }) => loading),
    /** Without accounts there is no order. */
    retry: accounts.retry,
    placeOrder,
    end: { doubt },
    forgetEnd: () => setDoubt(undefined),
  };
}
