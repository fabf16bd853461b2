/*
 * Looks up one list for the current site and picks from it the rows for the site's exchange,
 * passing the rest of the look-up's state on to the caller.
 */
import type { Question } from '../../../core/store/calls';
import { useSelector } from '../../../core/store/hooks';
import { useLookUp } from '../../../core/store/useLookUp';
import { getNomineeIdentityTypesByExchange } from '../../../core/utils/tables';
import type { ExchangeRow } from '../../../session/openingRecords';
import { siteId, siteRecord } from '../../../session/selectors';

type Request = (payload: { params: { SiteId?: number } }) => Question<ExchangeRow[]>;

/** What the site's exchange accepts of nominees; nothing is asked for while `isWanted` is false. */
export function useNomineeList(request: Request, isWanted = true) {
  const exchange = useSelector(state => siteRecord(state)?.ExchangeId);
  const SiteId = useSelector(siteId);
  // Hooks must run on each render, so an unwanted list passes `undefined` instead of skipping the
  // call. Before an answer comes, the rows are picked from an empty list.
  const { answer = [], ...wait } = useLookUp(isWanted ? request({ params: { SiteId } }) : undefined);
  return { rows: getNomineeIdentityTypesByExchange(exchange, answer), ...wait };
}
