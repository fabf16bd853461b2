import type { NavigationAction, NavigationState, Router } from '@react-navigation/native';

/** `navigate` to a route that is already in the stack goes back to it; only `push` opens a second one. */
export const popBack = <S extends NavigationState, A extends NavigationAction>(original: Router<S, A>): Partial<Router<S, A>> => ({
  getStateForAction: (state, action, options) =>
    original.getStateForAction(state, action.type === 'NAVIGATE' ? { ...action, payload: { pop: true, ...action.payload } } : action, options),
});
