import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { onBackPress } from './backPresses';

/** While `isActive` and the screen is in front, the back button does this and leaves the screen where it is. So does a swipe from the edge. */
export function useBackButton(onBack: () => void, isActive = true) {
  const navigation = useNavigation();
  const isInFront = useIsFocused();
  const press = useEffectEvent(onBack);
  useEffect(() => (isActive && isInFront ? onBackPress(() => press()) : undefined), [isActive, isInFront]);
  // iOS asks nobody before it takes a screen away.
  useEffect(() => navigation.setOptions({ gestureEnabled: !isActive }), [isActive]);
}
