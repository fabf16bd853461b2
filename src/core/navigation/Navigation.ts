import { CommonActions, createNavigationContainerRef, StackActions } from '@react-navigation/native';

/** What each page is opened with. `STACK_SCREENS` declares it. */
type RouteParams = ReactNavigation.RootParamList;
export type RouteName = keyof RouteParams;
/** The pages that can do without parameters. */
export type PlainRoute = { [Name in RouteName]: undefined extends RouteParams[Name] ? Name : never }[RouteName];

/** The navigator's handle, for code that has none of its own. A call before the navigator is there does nothing. */
export const navigationRef = createNavigationContainerRef();

const whenReady =
  <A extends unknown[]>(act: (...args: A) => void) =>
  (...args: A) => {
    if (navigationRef.isReady()) act(...args);
  };

/** A page and what it is opened with; left out where the page can do without. */
type Opening<Name extends RouteName> = [Name] extends [PlainRoute]
  ? [name: Name, params?: RouteParams[Name], merge?: boolean]
  : [name: Name, params: RouteParams[Name], merge?: boolean];
type Open = <Name extends RouteName>(...opening: Opening<Name>) => void;
/** The same, as an entry of the stack. */
export type Route = {
  [Name in RouteName]: Name extends PlainRoute ? { name: Name; params?: RouteParams[Name] } : { name: Name; params: RouteParams[Name] };
}[RouteName];

const opens = (action: (name: string, params?: object, options?: { merge: boolean }) => Parameters<typeof navigationRef.dispatch>[0]) =>
  whenReady((name: string, params?: object, merge: boolean = false) => navigationRef.dispatch(action(name, params, { merge }))) as Open;

export const navigate = opens(CommonActions.navigate);
/** To the first tab, whichever was open last. */
export const goHome = () => navigate('Dashboard', { screen: 'Dashboard' });
export const goBack = whenReady(() => navigationRef.goBack());
export const pop = whenReady((count: number = 1) => navigationRef.dispatch(StackActions.pop(count)));

export const Navigation = {
  navigate,
  goBack,
  pop,
  reset: whenReady((index: number, routes: Route[]) => navigationRef.reset({ index, routes })),
  popToTop: whenReady(() => navigationRef.dispatch(StackActions.popToTop())),
  /** Goes back to a screen below; one that is not there takes the place of the current one. */
  popTo: opens(StackActions.popTo),
  push: opens(StackActions.push),
  replace: opens(StackActions.replace),
};
