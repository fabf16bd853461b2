import { useDispatch } from '../core/store/hooks';
import type { Ask } from '../core/store/useAsk';
import { useOneRun } from '../core/store/useOneRun';
import { becomeClient, signUp, type Newcomer } from './becomeClient';

const LEFT = { ok: false, reason: 'dropped' } as const;

/** Makes somebody a client of the site. When he leaves the screen, the step that is on its way is the last one. */
export function useNewcomer() {
  const dispatch = useDispatch();
  const { run, isRunning, isOpen } = useOneRun();

  const ask: Ask = async request => {
    const outcome = isOpen.current ? await dispatch(request) : LEFT;
    return isOpen.current ? outcome : LEFT;
  };

  return {
    signUp: (newcomer: Newcomer) => signUp(ask, newcomer),
    /** Without asking about his PAN first. */
    becomeClient: (newcomer: Newcomer) => becomeClient(ask, newcomer),
    /** One at a time, however often a button is pressed. */
    whileWaiting: run,
    waiting: isRunning,
  };
}
