import { useState } from 'react';
import type { PortfolioSummaryAnswer, SummaryNode } from '../../core/api/families/portfolioRecords';
import type { Outcome } from '../../core/store/calls';
import { rowsOf } from '../../core/store/fields';
import { followUp, useNewerMoney } from '../../core/store/money';
import { OVERTAKEN } from '../../core/store/useAsk';
import { useLoad } from '../../core/store/useLoad';
import { home } from '../../state/home/slice';
import { groupQuery } from './groupQuery';
import { VIEWS, type ViewName } from './views';

export type GroupedView = Exclude<ViewName, 'all'>;
type Grouping = { view: GroupedView; groups: SummaryNode[]; asked: number };
type Found = Extract<Outcome<PortfolioSummaryAnswer>, { ok: true }>;

const groupingOf = (view: GroupedView, { value, asked }: Found): Grouping => ({ view, groups: rowsOf(value.data?.Result), asked: asked! });

/** What the client on view holds of a product type, in the groups that he has asked for. With newer money they are asked anew. */
export function useGroupings(productType: number) {
  const { load, waitsFor } = useLoad<'groups'>();
  // Prices may move while he waits: what is asked anew takes neither the place of his question nor his loader.
  const { load: loadAnew } = useLoad<'groups'>();
  const [known, setKnown] = useState<Grouping[]>([]);
  const oldest = known.reduce<Grouping | undefined>((first, one) => (first && first.asked <= one.asked ? first : one), undefined);
  const request = (view: GroupedView) => home.getChildSortOptionsRequest(groupQuery(productType, VIEWS[view].FilterBy));

  /** Tells whether they are there. Nothing when he has asked for others meanwhile. */
  async function find(view: GroupedView) {
    const answer = await load('groups', request(view));
    if (answer === OVERTAKEN) return undefined;
    if (answer.ok) setKnown(before => [...before.filter(one => one.view !== view), groupingOf(view, answer)]);
    return answer.ok;
  }

  async function renew(old: Grouping) {
    const answer = await loadAnew('groups', followUp(request(old.view)));
    if (answer === OVERTAKEN) return;
    // He may have asked for the same groups meanwhile, or for none any more.
    setKnown(before => before.flatMap(one => (one !== old ? one : answer.ok ? groupingOf(old.view, answer) : [])));
  }
  useNewerMoney(oldest?.asked, () => void renew(oldest!));

  return {
    find,
    /** Absent until they are there, and when they could not be had anew. */
    groupsOf: (view: ViewName) => known.find(one => one.view === view)?.groups,
    forget: () => setKnown([]),
    loading: waitsFor !== undefined,
  };
}
