import { useState } from 'react';
import type { SummaryNode } from '../../core/api/families/portfolioRecords';
import { followUp, useNewerMoney } from '../../core/store/money';
import { useLoad } from '../../core/store/useLoad';
import { home } from '../../state/home/slice';
import { groupQuery } from './groupQuery';
import { VIEWS, type ViewName } from './views';

export type GroupedView = Exclude<ViewName, 'all'>;
type Grouping = { view: GroupedView; groups: SummaryNode[]; asked: number };

/** What the client on view holds of a product type, in the groups that he has asked for. With newer money they are asked anew. */
export function useGroupings(productType: number) {
  const { load, waitsFor } = useLoad<'groups'>();
  const [known, setKnown] = useState<Grouping[]>([]);
  const [oldest] = known;

  /** Tells whether they are there. */
  async function find(view: GroupedView, isOld = false) {
    const request = home.getChildSortOptionsRequest(groupQuery(productType, VIEWS[view].FilterBy));
    const answer = await load('groups', isOld ? followUp(request) : request);
    const found = answer.ok ? [{ view, groups: answer.value.data?.Result ?? [], asked: answer.asked! }] : [];
    if (answer.ok || isOld) setKnown(before => [...before.filter(one => one.view !== view), ...found]);
    return answer.ok;
  }
  useNewerMoney(oldest?.asked, () => void find(oldest.view, true));

  return {
    find,
    /** Absent until they are there, and when they could not be had anew. */
    groupsOf: (view: ViewName) => known.find(one => one.view === view)?.groups,
    forget: () => setKnown([]),
    loading: waitsFor !== undefined,
  };
}
