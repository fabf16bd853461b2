import { dispatch } from './current';
import { OVERTAKEN, type Send } from './useAsk';

/**
 * `dispatch` for steps that follow one another on a screen. When the client leaves it, the step that is on its way is the last one;
 * `isOpen` comes from `useOneRun`.
 */
export const whileOpen =
  (isOpen: { readonly current: boolean }): Send =>
  async request => {
    const outcome = isOpen.current ? await dispatch(request) : OVERTAKEN;
    return isOpen.current ? outcome : OVERTAKEN;
  };
