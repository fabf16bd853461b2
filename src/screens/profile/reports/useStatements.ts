import { dispatch } from '../../../core/store/current';
import { tellTrouble } from '../../../core/store/trouble';
import { useLookUp } from '../../../core/store/useLookUp';
import { useOneRun } from '../../../core/store/useOneRun';
import { newStatement, statementList, type ReportClients } from './requests';
import { statements } from './statements';

/** The client's statements: the one that is ready, and the one that is being made. */
export function useStatements(clients: ReportClients) {
  const list = useLookUp(statementList(clients));
  const { run, isRunning } = useOneRun();

  async function generate(date: Date) {
    const ordered = await dispatch(newStatement(clients, date));
    tellTrouble(ordered);
    return list.askAgain(); // after a failure, too: it may be made all the same
  }

  return {
    ...statements(Array.isArray(list.answer) ? list.answer : []),
    generate: (date: Date) => run(() => generate(date)),
    refresh: list.askAgain,
    loading: list.loading || isRunning,
  };
}
