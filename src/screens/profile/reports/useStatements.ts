import { useLoad } from '../../../core/store/useLoad';
import { useLookUp } from '../../../core/store/useLookUp';
import { newStatement, statementList, type ReportClients } from './requests';
import { statements } from './statements';

/** The client's statements: the one that is ready, and the one that is being made. */
export function useStatements(clients: ReportClients) {
  const list = useLookUp(statementList(clients));
  const { load, waitsFor } = useLoad<'order'>();

  async function generate(date: Date) {
    const ordered = await load('order', newStatement(clients, date));
    if (ordered.ok) await list.askAgain();
  }

  return {
    ...statements(Array.isArray(list.answer) ? list.answer : []),
    generate,
    refresh: list.askAgain,
    loading: list.loading || waitsFor !== undefined,
  };
}
