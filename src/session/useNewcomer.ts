import { useOneRun } from '../core/store/useOneRun';
import { oneRun } from '../core/utils/oneRun';
import { Popup } from '../theme/Popup';
import { becomeClient, signUp, type Newcomer, type SignUpEnding } from './becomeClient';

const STILL_RUNS = 'Your last sign-up is still on its way. Please wait a moment.';

/** Makes somebody a client of the site. When he leaves the screen, the step that is on its way is the last one. */
export function useNewcomer() {
  const { run, isRunning, send } = useOneRun();

  async function alone(work: () => Promise<SignUpEnding>) {
    const ended = await oneRun('sign-up', async () => ({ ending: await work() }));
    if (!ended) Popup.error(STILL_RUNS);
    return ended?.ending;
  }

  return {
    signUp: (newcomer: Newcomer) => alone(() => signUp(send, newcomer)),
    /** Without asking about his PAN first. */
    becomeClient: (newcomer: Newcomer) => alone(() => becomeClient(send, newcomer)),
    /** One at a time, however often a button is pressed. */
    whileWaiting: run,
    waiting: isRunning,
  };
}
