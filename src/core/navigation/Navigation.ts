import { CommonActions, createNavigationContainerRef, StackActions } from '@react-navigation/native';

export type Params = Record<string, unknown>;

/** The navigator's handle, for code that has none of its own. A call before the navigator is there does nothing. */
export const navigationRef = createNavigationContainerRef<Record<string, Params | undefined>>();

const whenReady =
  <A extends unknown[]>(act: (...args: A) => void) =>
  (...args: A) => {
    if (navigationRef.isReady()) act(...args);
  };

export const navigate = whenReady((name: string, params?: Params, merge: boolean = false) =>
  navigationRef.dispatch(CommonActions.navigate(name, params, { merge })),
);
/** To the first tab, whichever was open last. */
export const goHome = () => navigate('Dashboard', { screen: 'Dashboard' });
export const goBack = whenReady(() => navigationRef.goBack());
export const pop = whenReady((count: number = 1) => navigationRef.dispatch(StackActions.pop(count)));

export const Navigation = {
  navigate,
  goBack,
  pop,
  reset: whenReady((index: number, routes: { name: string; params?: object }[]) => navigationRef.reset({ index, routes })),
  popToTop: whenReady(() => navigationRef.dispatch(StackActions.popToTop())),
  /** Goes back to a screen below; one that is not there takes the place of the current one. */
  popTo: whenReady((name: string, params?: Params) => navigationRef.dispatch(StackActions.popTo(name, params))),
  push: whenReady((name: string, params?: Params) => navigationRef.dispatch(StackActions.push(name, params))),
  replace: whenReady((name: string, params?: Params) => navigationRef.dispatch(StackActions.replace(name, params))),
};
