import { useLoad } from '../../../core/store/useLoad';
import { useAnswer } from '../useAnswer';
import { newStatement, statementList, type ReportClients } from './requests';
import { statements } from './statements';

/** The client's statements: the one that is ready, and the one that is being made. */
export function useStatements(clients: ReportClients) {
  const list = useAnswer(clients.clientId, () => statementList(clients));
  const { load, waitsFor } = useLoad<'order'>();

  async function generate(date: Date) {
    const ordered = await load('order', newStatement(clients, date));
    if (ordered.ok) await list.refresh();
  }

  return {
    ...statements(Array.isArray(list.value) ? list.value : []),
    generate,
    refresh: list.refresh,
    loading: list.loading || waitsFor !== undefined,
  };
}
