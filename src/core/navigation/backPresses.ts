import { BackHandler } from 'react-native';

/** The device's back button does this, until the returned function is called. The latest one given wins. */
export function onBackPress(press: () => void) {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
    press();
    return true;
  });
  return () => subscription.remove();
}

/** Only a browser has to be told how far the app can go back. */
export const countSteps = () => {};
