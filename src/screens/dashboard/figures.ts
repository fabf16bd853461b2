import type { Id } from '../../core/api/endpoint';
import type { GrandTotal, PortfolioSummary } from '../../core/api/families/portfolioRecords';
import type { Outcome } from '../../core/store/calls';
import { currentState, dispatch } from '../../core/store/current';
import { recordOf, rowsOf } from '../../core/store/fields';
import { followUp, hearTotals, type WholeTotal } from '../../core/store/money';
import { troubleOf } from '../../core/store/trouble';
import { byNumber } from '../../core/utils/byNumber';
import { dayText } from '../../core/utils/days';
import { SEGMENT_IDS, type Segment } from '../../core/utils/tables';
import { blacklist } from '../../state/blacklist/slice';
import { home } from '../../state/home/slice';
import { heldIn } from './heldIn';
import { newValues, productCards, totals, type SiteProduct } from './products';
import { about, segmentRequest, shownSegment } from './requests';

/*
 * The dashboard's total is the one that all others are compared with: each answer that has a whole total tells it here
 * (`src/core/store/money.ts`). When it is another one, newer money is there: the dashboard forgets its figures and loads
 * them anew, and so does every page whose answer was asked before.
 */

/** What the members on view own, or some of them in one product type; or what a goal is worth. */
type Found = WholeTotal | { goal: Id; total?: GrandTotal | null };

const COMPARED = ['CurrentValue', 'InvestedCapital', 'NetPl'] as const;
/** Rupees that a sum may lose on its way. */
const ROUNDING = 1;

let latest: Promise<Outcome<unknown>> | undefined;
/** Differences that stay after a load are the back end's own. The next one like them is no news. */
const lasting = new Set<string>();

hearTotals((found, asked) => void newTotals(found, asked));

/** Brings everything up to date if the dashboard shows another total than this one, which was asked later. */
export async function newTotals(found: Found, asked: number) {
  for (let load; load !== latest;) await (load = latest); // it may bring the same money
  const difference = () => {
    const shown = shownOf(found);
    return JSON.stringify([found, COMPARED.map(field => shown?.[field])]);
  };
  if (asked < currentState().Blacklist.moneySince || agrees(found) || lasting.has(difference())) return;
  dispatch(home.forgetFigures());
  dispatch(blacklist.setMoneySince(asked));
  await loadFigures(found);
  if (!agrees(found)) lasting.add(difference());
}

/** What nobody knows contradicts nothing. */
function agrees(found: Found) {
  const { total } = found;
  const shown = shownOf(found);
  return COMPARED.every(field => shown?.[field] == null || total?.[field] == null || Math.abs(shown[field] - total[field]) < ROUNDING);
}

function shownOf(found: Found): GrandTotal | undefined {
  const { Auth, Blacklist, Home } = currentState();
  if ('goal' in found) return Blacklist.myInvestmentsSegments.flatMap(({ segmentData }) => segmentData).find(({ ID }) => ID === found.goal);
  const { clientId, productType } = found;
  const summary = recordOf(Home.clientPortfolio);
  if (!productType) return clientId === Auth.selectedMembers.join() ? (summary?.GrandTotal ?? undefined) : undefined;
  const ids = String(clientId).split(',');
  const areOnView = ids.every(id => Auth.selectedMembers.join().split(',').includes(id));
  return summary && areOnView ? together(ids.map(id => heldIn(summary, id, productType)?.totals)) : undefined;
}

/** Several totals as one, as far as they are compared. */
export const together = (parts: readonly (GrandTotal | null | undefined)[]): GrandTotal =>
  Object.fromEntries(COMPARED.map(field => [field, parts.reduce((sum, part) => sum + (part?.[field] || 0), 0)]));

/**
 * Loads the total of the members on view, and all that hangs on it; `news` is the newer total that gives cause to it. Who
 * waits for a load that another one overtakes waits for that one.
 */
export function loadFigures(news?: Found): Promise<Outcome<unknown>> {
  const load: Promise<Outcome<unknown>> = loadOnce(news).then(outcome => (load === latest ? outcome : latest!));
  latest = load;
  return load;
}

/** Milliseconds that a total waits for the names of its cards. */
const PATIENCE = 1000;
const patience = () => new Promise<'late'>(resolve => setTimeout(resolve, PATIENCE, 'late'));

async function loadOnce(news: Found | undefined) {
  const { clientId, siteId } = about();
  const site = loadSiteProducts(); // at the same time: the cards come with the total
  const summary = dispatch(home.getClientPortfolioRequest({ clientId, siteId, productType: '', transDate: dayText() }));
  const cashflows = dispatch(home.getBRBPdataRequest());
  dispatch(home.getMaxProductRateDateRequest());
  const segment = segmentRequest(true);
  const rows = segment && dispatch(news ? followUp(segment) : segment);

  const answer = await summary;
  const types = await Promise.race([site, patience()]);
  const isOver = clientId !== about().clientId || (!answer.ok && answer.reason === 'dropped');
  if (isOver) return answer;
  const portfolio = (answer.ok && answer.value) || {};
  // Without a single amount it says nothing: what is known stays.
  const amounts = COMPARED.some(field => portfolio.GrandTotal?.[field] != null) ? totals(portfolio.GrandTotal) : undefined;
  const ownsNothing = answer.ok && !rowsOf(portfolio.Result).length;
  if (amounts) {
    dispatch(home.setDashboardAmounts(amounts));
    dispatch(home.setProducts(types === 'late' ? newValues(currentState().Home.products, portfolio) : productCards(portfolio, types)));
    if (types === 'late') void site.then(names => nameCards(portfolio, names));
    void cashflows.then(forgetOldCashflows);
    // The page with the news stays as it is, if the total is the same now. That of a goal comes with the goals.
    const isSettled = news && ('goal' in news || agrees(news));
    if (answer.ok && !isSettled) dispatch(blacklist.setMoneySince(answer.asked!));
    if (!shownSegment().asked) loadSegment(); // the client has gone to a part with older rows meanwhile
  } else if (!currentState().Home.dashboardAmounts) dispatch(home.setDashboardAmounts(ownsNothing ? {} : null));
  if (!answer.ok) dispatch(blacklist.dropGoals(troubleOf(answer)));
  tellFailure(answer);
  if (news && 'goal' in news) await rows; // they tell whether the difference is still there
  return answer;
}

/**
 * For names that come when the money is on view already. No card moves under the client's finger, and newer money has cards of
 * its own.
 */
function nameCards(portfolio: PortfolioSummary, names: SiteProduct[] | undefined) {
  const { clientPortfolio, products } = currentState().Home;
  if (!names || clientPortfolio !== portfolio) return;
  const places = new Map(products.map(({ ID }, place) => [ID, -place]));
  dispatch(home.setProducts(byNumber(productCards(portfolio, names), ({ ID }) => places.get(ID))));
}

/** Those that did not come with the new total belong to another one. */
function forgetOldCashflows(answer: Outcome<{ Data?: unknown }>) {
  const isOvertaken = !answer.ok && answer.reason === 'dropped';
  if (!isOvertaken && !(answer.ok && answer.value.Data)) dispatch(home.forgetCashflows());
}

/** Milliseconds from a failure to its message. */
const ERROR_DELAY = 500;

/** The maintenance alert speaks for itself, and a session that has ended needs no message any more. */
export function tellFailure(outcome: Outcome<unknown>) {
  if (outcome.ok || outcome.reason === 'dropped') return;
  dispatch(home.setDashboardAPICallDate(null)); // yesterday's money must not pass for today's
  if (!outcome.reason && outcome.message !== 401) setTimeout(() => dispatch(blacklist.setHasFailed(true)), ERROR_DELAY);
}

/** The product types that the site shows. Before the first total their cards are there without an amount. */
async function loadSiteProducts() {
  const answer = await dispatch(home.getProductsRequest({ params: { siteId: about().siteId } }));
  const types = answer.ok ? rowsOf(answer.value) : undefined;
  if (types && !currentState().Home.products.length) dispatch(home.setProducts(productCards({}, types)));
  return types;
}

/** Loads the part of My Investments that is on view, unless it is there or on its way. */
export function loadSegment() {
  const request = segmentRequest(false);
  if (!request) return;
  const hasNoTotal = currentState().Home.dashboardAmounts === null;
  // Goals come without a total to compare, so it is asked with them, too.
  if (hasNoTotal || shownSegment().id === SEGMENT_IDS.PORTFOLIO_ALLOCATION) void loadFigures();
  else void dispatch(request);
}

/** Brings a part of My Investments into view. */
export function showSegment(id: Segment['id']) {
  dispatch(blacklist.showSegment(id));
  loadSegment();
}
