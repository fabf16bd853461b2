/*
 * Runs the chain of requests behind a new investment, where each answer opens the next step.
 * Portfolios and accounts are asked for at once; a settled account lets the plans be asked for,
 * and a settled plan the schemes. Values that leave no choice are derived on each render instead
 * of being stored, so state holds only what the client picked himself.
 */
import { useEffect, useState } from 'react';
import type { Id } from '../../../core/api/endpoint';
import type { SchemeRow } from '../../../core/api/families/products';
import { Navigation } from '../../../core/navigation/Navigation';
import { rowsOf } from '../../../core/store/fields';
import { useSelector } from '../../../core/store/hooks';
import { together, useLookUp } from '../../../core/store/useLookUp';
import { signInRecord, siteId as siteIdOf } from '../../../session/selectors';
import { invest } from '../../../state/invest/slice';
import { CONST } from '../../../theme/constants';
import { Popup } from '../../../theme/Popup';
import { noAccountText, usableAccounts, type UCCOption } from '../../mf_orders/account/accounts';
import { SCHEME_OPTIONS, type SchemeOption } from '../../mf_orders/schemeOptions';
import { usualPortfolio } from '../../mf_orders/usualPortfolio';

/** A scheme to pick, with the fund house's logo code if the back end gives one. */
export type ProductListRow = SchemeRow & { label: string; value: Id; Code?: string | null };

/** The steps to a new scheme: portfolio, trading account, plan and option. What leaves no choice is settled by itself. */
export function useInvest(clientId: Id) {
  const siteId = useSelector(siteIdOf) ?? '';
  const siteType = useSelector(state => signInRecord(state)?.siteType ?? null);
  const [chosenPortfolio, choosePortfolio] = useState<Id>();
  const [accountId, setAccountId] = useState<Id>();
  const [planId, choosePlan] = useState<Id>();
  const [option, chooseOption] = useState<SchemeOption>(SCHEME_OPTIONS[0]);

  const goals = useLookUp(invest.getInvestPortfoliosRequest({ clientId, siteId }));
  const portfolios = goals.answer && rowsOf(goals.answer);
  // The client's pick wins, then the usual portfolio, then an empty id while nothing is known.
  const portfolioId = chosenPortfolio ?? usualPortfolio(portfolios ?? [])?.ID ?? '';

  const accountList = useLookUp(invest.getInvestUCCListRequest({ clientId, siteId }));
  const accounts = accountList.answer && usableAccounts(rowsOf(accountList.answer));
  // A sole account is taken without a pick. With two or more, account stays undefined until
  // accountId matches one of them, and the plan request waits for that.
  const account = accounts?.length === 1 ? accounts[0] : accounts?.find(({ value }) => value === accountId);
  const hasNoAccount = accounts?.length === 0;
  // Depends on the boolean and not on the list, so the message comes when the answer turns out
  // empty and not again on each render. It stays false while the accounts are still unknown.
  useEffect(() => {
    if (hasNoAccount) Popup.error(noAccountText());
  }, [hasNoAccount]);

  const { siteTransactionDetailId = null, exchangeId } = account ?? {};
  // Without an account there is no request, so plans is empty, and plan stays undefined because
  // there is no answer yet.
  const planList = useLookUp(account && invest.getSchemePlansRequest({ siteTransactionDetailId, siteType }));
  const plans = planList.answer?.SchemeDetails ?? [];
  // A plan of "" is a choice too: the site has no plans.
  const plan = planList.answer === undefined || plans.length > 1 ? planId : (plans[0]?.Value ?? '');

  // Undefined means that the plan is still open, so the schemes wait; an empty plan does go out.
  // Three plans with none picked send nothing, while one plan sends its Value straight away.
  const schemes = useLookUp(
    plan === undefined
      ? undefined
      : invest.getSwitchProductListRequest({
          producttype: CONST.PRODUCT_TYPES.MUTUAL_FUND,
          transactiontype: 'all',
          amc: '',
          plan,
          OffSet: 0,
          NextRows: CONST.LIMIT,
          Search: '',
          SchemeAs: option.value,
          Dividend_Reinvest: option.code,
          exchangeId,
        }),
  );
  // Adds the label and value that the search screen reads, and keeps the other fields of the row.
  const schemeList = rowsOf(schemes.answer?.ProductList).map((scheme): ProductListRow => ({
    ...scheme,
    label: scheme.Name,
    value: scheme.ID,
  }));

  // Carries the account, exchange, portfolio and option on to the details page along with the
  // scheme. An empty option code travels as null.
  function openScheme(scheme: ProductListRow) {
    Navigation.push('MfInvestDetails', {
      MfInfo: scheme,
      selectedUccId: account?.value,
      exchangeId,
      selectedPortfolioId: portfolioId,
      dividentReinvestment: option.code || null,
    });
  }

  // The four lookups are merged into one state, from which the screen takes loading, retry and
  // trouble.
  return {
    ...together([goals, accountList, planList, schemes]),
    /** Portfolios and accounts are absent until they are known. */
    portfolios,
    portfolioId,
    choosePortfolio,
    accounts,
    account,
    /** Another exchange trades other schemes: the plan is settled anew. */
    chooseAccount({ value }: UCCOption) {
      // Both states change together. If the old planId stayed, it would count as the plan while
      // the new account's plans are still loading, and schemes would be asked for with a plan
      // picked under another account.
      setAccountId(value);
      choosePlan(undefined);
    },
    plans,
    plan,
    choosePlan,
    option,
    chooseOption,
    // The search screen receives the list and the callback of the render in which the box was
    // pressed, so the choices made up to then go with the scheme.
    pickScheme: () => Navigation.navigate('SchemeSearch', { schemeList, onSchemeSelection: openScheme }),
  };
}
