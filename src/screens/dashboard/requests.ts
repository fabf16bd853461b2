import type { GoalAssignment, PortfolioSummary } from '../../core/api/families/portfolioRecords';
import type { Question } from '../../core/store/calls';
import { currentState } from '../../core/store/current';
import { dayText } from '../../core/utils/days';
import { SEGMENT_IDS } from '../../core/utils/tables';
import { loginUser } from '../../session/selectors';
import { blacklist } from '../../state/blacklist/slice';
import { home } from '../../state/home/slice';
import { segmentsOf } from './my_investment/levels';

/** Whom the requests are about: the signed-in user, and the members whose portfolio is on view. */
export function about() {
  const state = currentState();
  const user = loginUser(state);
  return {
    userId: user?.UserId ?? '',
    headId: state.Auth.loggedInUserId ?? '',
    siteId: user?.SiteId,
    clientId: state.Auth.selectedMembers.join(),
  };
}

/** The log of imported statements, of which only the last one counts. */
export function lastImport() {
  const { userId: clientId, siteId } = about();
  return home.getCASImportFileLogRequest({ displayStart: 0, displayLength: 1, sortCol: 'AddDate', sortDir: 'desc', siteId, clientId });
}

const ACTIVE_GOALS = 2;

/** The part of My Investments that the client looks at. */
export function shownSegment() {
  const { Blacklist, Home } = currentState();
  return segmentsOf(Blacklist.myInvestmentsSegments, Blacklist.segmentOnView, Home.familyListData).selected;
}

/** What the part of My Investments on view asks for. One that is there, or on its way, is only asked again by `force`. */
export function segmentRequest(force: boolean): Question<PortfolioSummary | GoalAssignment[]> | undefined {
  const { id, FilterBy, isLoaded, isLoading } = shownSegment();
  const { clientId, siteId } = about();
  if (!clientId || (!force && (isLoading || isLoaded))) return undefined;

  return id === SEGMENT_IDS.PORTFOLIO_ALLOCATION
    ? blacklist.getPortfolioAllocationRequest({ params: { GoalStatusId: ACTIVE_GOALS, clientId }, segmentId: id })
    : blacklist.getMyInvestmentSegmentRequest({ clientId, siteId, transDate: dayText(), productType: '', FilterBy, segmentId: id });
}
