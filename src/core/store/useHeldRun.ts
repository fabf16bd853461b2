import { useBackButton } from '../navigation/useBackButton';
import { useOneRun } from './useOneRun';

/**
 * `useOneRun` for what counts: an order, a mandate, a registration. While it is on its way its client can't go back, and acts on
 * nothing that is about to change: he learns on the same page how it ended. Only the end of his session takes him away before.
 */
export function useHeldRun() {
  const { run, isRunning } = useOneRun();
  useBackButton(() => {}, isRunning);
  return { run, isRunning };
}
