import type { NavigationState, PartialState } from '@react-navigation/native';
import { navigationRef } from './Navigation';

type AnyState = NavigationState | PartialState<NavigationState>;

const presses: (() => void)[] = [];
let isCounting = false;
/** The browser is on its way back because the app went back, not because the client pressed. */
let isFollowing = false;

function stepsIn(state?: AnyState): number {
  if (!state) return 0;
  const { type, history: visited = [], routes, index = 0 } = state;
  return (type === 'tab' ? visited.length - 1 : index) + stepsIn(routes[index].state);
}
const stepsOfApp = () => presses.length + stepsIn(navigationRef.isReady() ? navigationRef.getRootState() : undefined);
const stepsOfBrowser = (): number => history.state?.steps ?? 0;

/**
 * A page in a frame leaves entries of its own in the history, also when it has gone. To go back over them changes nothing, and
 * tells the app nothing. Only the app's own entries have a key.
 */
function goBackBy(steps: number) {
  const { navigation } = window;
  const entry = navigation?.entries()[(navigation.currentEntry?.index ?? 0) - steps];
  // A frame that is still there would go back with the others.
  if (!entry || document.querySelector('iframe')) return history.go(-steps);
  return void navigation.traverseTo(entry.key).committed?.catch(() => {});
}

/** The browser's history has one entry for each step that the app can go back: so its back button works as a phone's does. */
export function countSteps() {
  if (isCounting || isFollowing) return;
  isCounting = true;
  setTimeout(() => {
    isCounting = false;
    const target = stepsOfApp();
    isFollowing = target < stepsOfBrowser();
    if (isFollowing) goBackBy(stepsOfBrowser() - target);
    while (stepsOfBrowser() < target) history.pushState({ steps: stepsOfBrowser() + 1 }, '');
  });
}

addEventListener('popstate', () => {
  const isPress = !isFollowing && stepsOfBrowser() < stepsOfApp();
  isFollowing = false;
  if (isPress) (presses.at(-1) ?? navigationRef.goBack)();
  countSteps();
});

/** The browser's back button does this, until the returned function is called. The latest one given wins. */
export function onBackPress(press: () => void) {
  presses.push(press);
  countSteps();
  return () => {
    presses.splice(presses.lastIndexOf(press), 1);
    countSteps();
  };
}
