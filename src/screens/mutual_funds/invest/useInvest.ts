import { useEffect, useEffectEvent, useState } from 'react';
import type { Id } from '../../../core/api/endpoint';
import type { ClientGoalRow } from '../../../core/api/families/orders';
import type { SchemeRow } from '../../../core/api/families/products';
import { Navigation } from '../../../core/navigation/Navigation';
import type { Outcome } from '../../../core/store/calls';
import { currentState } from '../../../core/store/current';
import { rowsOf } from '../../../core/store/fields';
import { useAsk } from '../../../core/store/useAsk';
import { useWaits } from '../../../core/store/useWaits';
import { signInRecord, siteId as siteIdOf } from '../../../session/selectors';
import { invest } from '../../../state/invest/slice';
import { CONST } from '../../../theme/constants';
import { Popup } from '../../../theme/Popup';
import { noAccountText, usableAccounts, type UCCOption } from '../../mf_orders/account/accounts';
import { usualPortfolio } from '../../mf_orders/usualPortfolio';
import { SCHEME_OPTIONS, type SchemeOption } from './schemeOptions';

/** A scheme to pick, with the fund house's logo code if the back end gives one. */
export type ProductListRow = SchemeRow & { label: string; value: Id; Code?: string | null };

type Plan = { Name: string; Value: Id };
/** What the schemes on offer depend on. A plan of "" is a choice too: the site has no plans. */
type Choice = { account?: UCCOption; plan?: Id; option: SchemeOption };

const tellFailure = (failure: Extract<Outcome<unknown>, { ok: false }>) => void (failure.reason || Popup.error(failure.message));

/** The steps to a new scheme: portfolio, trading account, plan and option. What leaves no choice is settled by itself. */
export function useInvest(clientId: Id) {
  const ask = useAsk();
  const { waits, start, end } = useWaits<'accounts' | 'portfolios' | 'plans' | 'schemes'>();
  const [portfolios, setPortfolios] = useState<ClientGoalRow[]>([]);
  const [portfolioId, choosePortfolio] = useState<Id>('');
  const [accounts, setAccounts] = useState<UCCOption[]>([]);
  const [plans, setPlans] = useState<Plan[]>([]);
  const [choice, setChoice] = useState<Choice>({ option: SCHEME_OPTIONS[0] });
  const [found, setFound] = useState<{ choice: Choice; schemes: ProductListRow[] }>();

  async function loadPortfolios() {
    start('portfolios');
    const answer = await ask(invest.getInvestPortfoliosRequest({ clientId, siteId: siteIdOf(currentState())! }));
    end('portfolios');
    if (!answer.ok) return tellFailure(answer);
    const goals = rowsOf(answer.value);
    setPortfolios(goals);
    const usual = usualPortfolio(goals);
    if (usual) choosePortfolio(usual.ID);
  }

  async function loadAccounts() {
    start('accounts');
    const answer = await ask(invest.getInvestUCCListRequest({ clientId, siteId: siteIdOf(currentState())! }));
    end('accounts');
    if (!answer.ok) return tellFailure(answer);
    const usable = usableAccounts(rowsOf(answer.value));
    setAccounts(usable);
    if (usable.length === 1) void chooseAccount(usable[0]);
    else if (!usable.length) Popup.error(noAccountText());
  }

  /** Another exchange trades other schemes: the plan is settled anew, and the schemes of the last account are gone. */
  async function chooseAccount(account: UCCOption) {
    const chosen = { account, option: choice.option };
    setChoice(chosen);
    setPlans([]);
    start('plans');
    const siteType = signInRecord(currentState())?.siteType ?? null;
    const answer = await ask(invest.getSchemePlansRequest({ siteTransactionDetailId: account.siteTransactionDetailId ?? null, siteType }));
    end('plans');
    if (!answer.ok) return tellFailure(answer);
    const offered = answer.value?.SchemeDetails ?? [];
    setPlans(offered);
    if (offered.length < 2) void loadSchemes({ ...chosen, plan: offered[0]?.Value ?? '' });
  }

  async function loadSchemes(chosen: Choice) {
    setChoice(chosen);
    if (chosen.plan === undefined) return;
    start('schemes');
    const answer = await ask(
      invest.getSwitchProductListRequest({
        producttype: CONST.PRODUCT_TYPES.MUTUAL_FUND,
        transactiontype: 'all',
        amc: '',
        plan: chosen.plan,
        OffSet: 0,
        NextRows: CONST.LIMIT,
        Search: '',
        SchemeAs: chosen.option.value,
        Dividend_Reinvest: chosen.option.code,
        exchangeId: chosen.account?.exchangeId,
      }),
    );
    end('schemes');
    if (!answer.ok) return tellFailure(answer);
    const schemes = (answer.value?.ProductList ?? []).map(scheme => ({ ...scheme, label: scheme.Name, value: scheme.ID }));
    setFound({ choice: chosen, schemes });
  }

  const open = useEffectEvent(() => {
    void loadAccounts();
    void loadPortfolios();
  });
  useEffect(() => open(), []);

  function openScheme(scheme: ProductListRow) {
    Navigation.push('MfInvestDetails', {
      MfInfo: scheme,
      selectedUccId: choice.account?.value,
      exchangeId: choice.account?.exchangeId,
      selectedPortfolioId: portfolioId,
      dividentReinvestment: choice.option.code || null,
    });
  }

  return {
    loading: waits.length > 0,
    portfolios,
    portfolioId,
    choosePortfolio,
    accounts,
    chooseAccount,
    plans,
    choosePlan: (plan: Id) => void loadSchemes({ ...choice, plan }),
    chooseOption: (option: SchemeOption) => void loadSchemes({ ...choice, option }),
    ...choice,
    pickScheme: () => Navigation.navigate('SchemeSearch', { schemeList: found?.choice === choice ? found.schemes : [], onSchemeSelection: openScheme }),
  };
}
