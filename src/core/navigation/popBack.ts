import type { NavigationAction, NavigationState, Router } from '@react-navigation/native';

/** `navigate` to a route that is already in the stack goes back to it; only `push` opens a second one. */
export const popBack = <S extends NavigationState, A extends NavigationAction>(original: Router<S, A>): Partial<Router<S, A>> => ({
  getStateForAction: (state, action, options) => original.getStateForAction(state, goingBack(action), options),
});

// The action names `pop` in any case, without a value unless somebody gave one.
const goingBack = <A extends NavigationAction>(action: A): A =>
  action.type === 'NAVIGATE'
    ? { ...action, payload: { ...action.payload, pop: (action.payload as { pop?: boolean }).pop ?? true } }
    : action;
