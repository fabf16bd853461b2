import { useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';

/** While `isActive`, the device's back button does this and leaves the screen where it is. */
export function useBackButton(onBack: () => void, isActive = true) {
  const press = useEffectEvent(() => {
    onBack();
    return true;
  });
  useEffect(() => {
    if (!isActive) return;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => press());
    return () => subscription.remove();
  }, [isActive]);
}
