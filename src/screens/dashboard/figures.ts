import type { Id } from '../../core/api/endpoint';
import type { GrandTotal } from '../../core/api/families/portfolioRecords';
import type { Outcome } from '../../core/store/calls';
import { currentState, dispatch } from '../../core/store/current';
import { recordOf, rowsOf } from '../../core/store/fields';
import { dayText } from '../../core/utils/days';
import { SEGMENT_IDS, type Segment } from '../../core/utils/tables';
import { blacklist } from '../../state/blacklist/slice';
import { home } from '../../state/home/slice';
import { heldIn } from './heldIn';
import { productCards, totals } from './products';
import { about, segmentRequest } from './requests';

/*
 * The members' money stands on many pages, and each has an answer of its own: the total with its cards, the parts of My
 * Investments, the halves, the family's page, a member's list, the graph. All must be of the same moment.
 *
 * So whoever gets an answer tells the totals that came with it (`newTotals`). When the dashboard shows other ones, it
 * forgets its figures and loads them anew, with all that hangs on them (`loadFigures`). Pages that are open follow it
 * (`useNewerTotals`, `useHoldings`). What is loaded for this reason tells nothing: prices that never rest would go round
 * and round.
 */

/** The members on view, or some of them in one product type; or a goal. */
export type Whose = { clientId: Id; productType?: Id } | { goal: Id };

const COMPARED = ['CurrentValue', 'InvestedCapital', 'NetPl'] as const;
/** Rupees that a sum may lose on its way. */
const ROUNDING = 1;

let latest: Promise<Outcome<unknown>> | undefined;
/** Differences that stay after a load are the back end's own. The next one like them is no news. */
const lasting = new Set<string>();

/** "These totals, of these members": brings everything that hangs on them up to date, if the dashboard shows others. */
export async function newTotals(whose: Whose, told: GrandTotal | null | undefined) {
  await latest; // it may bring the same money
  const difference = () => JSON.stringify([whose, told, shownOf(whose)]);
  if (!told || agrees(whose, told) || lasting.has(difference())) return;
  dispatch(home.forgetFigures());
  await loadFigures(false);
  if (!agrees(whose, told)) lasting.add(difference());
}

/** Whether the dashboard shows these totals too. What it doesn't know yet contradicts nothing. */
export function agrees(whose: Whose, told: GrandTotal) {
  const shown = shownOf(whose);
  return COMPARED.every(field => shown?.[field] == null || told[field] == null || Math.abs(shown[field] - told[field]) < ROUNDING);
}

function shownOf(whose: Whose): GrandTotal | undefined {
  const { Auth, Blacklist, Home } = currentState();
  if ('goal' in whose) return Blacklist.myInvestmentsSegments.flatMap(({ segmentData }) => segmentData).find(({ ID }) => ID === whose.goal);
  const { clientId, productType } = whose;
  const summary = recordOf(Home.clientPortfolio);
  if (!productType) return clientId === Auth.selectedMembers.join() ? (summary?.GrandTotal ?? undefined) : undefined;
  const ids = String(clientId).split(',');
  const areOnView = ids.every(id => Auth.selectedMembers.join().split(',').includes(id));
  return summary && areOnView ? together(ids.map(id => heldIn(summary, id, productType)?.totals)) : undefined;
}

/** Several totals as one, as far as they are compared. */
export const together = (parts: readonly (GrandTotal | null | undefined)[]): GrandTotal =>
  Object.fromEntries(COMPARED.map(field => [field, parts.reduce((sum, part) => sum + (part?.[field] || 0), 0)]));

/** Loads the total of the members on view, and all that hangs on it. Who waits for a load that another one overtakes waits for that one. */
export function loadFigures(tells = true): Promise<Outcome<unknown>> {
  const load: Promise<Outcome<unknown>> = loadOnce(tells).then(outcome => (load === latest ? outcome : latest!));
  latest = load;
  return load;
}

async function loadOnce(tells: boolean) {
  const { clientId, siteId } = about();
  const site = loadSiteProducts(); // at the same time: the cards come with the total
  const summary = dispatch(home.getClientPortfolioRequest({ clientId, siteId, productType: '', transDate: dayText() }));
  dispatch(home.getBRBPdataRequest());
  dispatch(home.getMaxProductRateDateRequest());
  void loadSegment(true, tells);

  const [answer, types] = await Promise.all([summary, site]);
  const isOver = clientId !== about().clientId || (!answer.ok && answer.reason === 'dropped');
  if (isOver) return answer;
  const portfolio = (answer.ok && answer.value) || {};
  // Without a single amount it says nothing: what is known stays.
  const amounts = COMPARED.some(field => portfolio.GrandTotal?.[field] != null) ? totals(portfolio.GrandTotal) : undefined;
  const ownsNothing = answer.ok && !rowsOf(portfolio.Result).length;
  if (amounts) {
    dispatch(home.setDashboardAmounts(amounts));
    dispatch(home.setProducts(productCards(portfolio, types)));
    dispatch(blacklist.forgetSegments());
  } else if (!currentState().Home.dashboardAmounts) dispatch(home.setDashboardAmounts(ownsNothing ? {} : null));
  return answer;
}

/** The product types that the site shows. Before the first total their cards are there without an amount. */
async function loadSiteProducts() {
  const answer = await dispatch(home.getProductsRequest({ params: { siteId: about().siteId } }));
  const types = answer.ok ? rowsOf(answer.value) : undefined;
  if (types && !currentState().Home.products.length) dispatch(home.setProducts(productCards({}, types)));
  return types;
}

/** Loads the part of My Investments that is on view. One that is there, or on its way, is only asked again by `force`. */
export async function loadSegment(force = false, tells = true) {
  const { clientId } = about();
  const request = segmentRequest(force);
  const answer = request && (await dispatch(request));
  if (tells && answer?.ok && 'GrandTotal' in answer.value) await newTotals({ clientId }, answer.value.GrandTotal);
}

/** Brings a part of My Investments into view. Goals come without a total to compare, so it is asked with them. */
export function showSegment(id: Segment['id']) {
  dispatch(blacklist.showSegment(id));
  if (id === SEGMENT_IDS.PORTFOLIO_ALLOCATION && segmentRequest(false)) void loadFigures();
  else void loadSegment();
}
