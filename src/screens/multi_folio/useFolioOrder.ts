/*
 * Joins the folios a client holds, his entries for them and the placing of the orders in one hook
 * for several kinds of order. A folio and its entry meet by position and form a row that can
 * change or clear itself. On submit the chosen rows are checked together, and without a fault they
 * become lines to be placed. What differs between the kinds is handed to submit.
 */
import { useState } from 'react';
import type { Id } from '../../core/api/endpoint';
import type { SwitchFolioRow } from '../../core/api/families/orders';
import type { Question } from '../../core/store/calls';
import { rowsOf } from '../../core/store/fields';
import { useSelector } from '../../core/store/hooks';
import { useLookUp } from '../../core/store/useLookUp';
import { clientIdOnView } from '../../session/selectors';
import { Popup } from '../../theme/Popup';
import { orderSet } from '../mf_orders/orderSet';
import type { OpenSet } from '../mf_orders/placeOrders';
import { useBanks } from '../mf_orders/useBanks';
import { useClientRisk } from '../mf_orders/useClientRisk';
import type { FolioOrderParams } from './FolioOrderParams';
import type { LineOf } from './orderLine';
import type { Entry, Row } from './part';
import { useEntries, type Change } from './useEntries';
import { usePlaceEach, wentOut } from './usePlaceEach';

type GetFolios = (query: { clientId: Id; exchangeId: Id; clientGoalId: Id }) => Question<SwitchFolioRow[]>;

/** What is particular to a kind of order. */
type Kind<E extends Entry> = {
  faultOf: (chosen: readonly Row<E>[]) => string | undefined;
  lineOf: LineOf<E>;
  /** The text when all orders are placed. */
  done: string;
};

/** The folios of a portfolio, what the client wants to do with them, and one order for each that he chooses. */
export function useFolioOrder<E extends Entry>(getFolios: GetFolios, blank: E, given: FolioOrderParams = {}) {
  // Both stay as they were when the list was opened.
  const [params] = useState(given);
  const [clientId] = useState(useSelector(clientIdOnView) ?? '');
  const userId = useSelector(({ Auth }) => Auth.loggedInUserId) ?? '';
  const { exchangeId = '', selectedPortfolioId = '', selectedUccId } = params;

  const held = useLookUp(getFolios({ clientId, exchangeId, clientGoalId: selectedPortfolioId }));
  const banks = useBanks(clientId, selectedUccId);
  const { risk } = useClientRisk(clientId);
  const { entryOf, change, changeAll, clear } = useEntries(blank);
  const [rationale, setRationale] = useState('');
  const { place, ...placement } = usePlaceEach();

  // The place in the answer is the key of the entry. Sorting or filtering the folios before this
  // step would therefore pair entries with other folios.
  const rows = rowsOf(held.answer).map((folio, index) => ({
    folio,
    entry: entryOf(index),
    change: (part: Change<E>) => change(index, part),
    clear: () => clear(index),
  }));

  async function submit({ faultOf, lineOf, done }: Kind<E>) {
    const chosen = rows.filter(({ entry }) => entry.isChosen);
    const fault = faultOf(chosen);
    if (fault) return Popup.error(fault);

    // The lines are functions because they need the opened set; switchingLine, for one, reads
    // GoalAssignID from it. Lines and folios are both mapped from chosen, so that the same index
    // means the same order when the outcome is reported.
    const set = orderSet({ accountId: selectedUccId!, portfolioId: selectedPortfolioId, rationale }, userId);
    const seller = { params, clientRisk: risk?.RiskID };
    const lines = chosen.map(row => (opened: OpenSet) => lineOf(row, opened, seller));
    const ends = await place(
      set,
      lines,
      chosen.map(({ folio }) => folio),
      done,
    );
    // Relies on the ends standing in the order of chosen. An order in doubt is cleared like a
    // placed one, so the next submit does not send it again, while a failed row keeps its entry
    // for another try. An empty result clears nothing.
    ends.forEach((end, index) => wentOut(end) && chosen[index].clear());
  }

  return { params, clientId, held, banks, rows, changeAll, rationale, setRationale, submit, ...placement };
}
export type FolioOrder<E extends Entry> = ReturnType<typeof useFolioOrder<E>>;
/** A row that changes its own entry. */
export type OwnRow<E extends Entry> = FolioOrder<E>['rows'][number];
