import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { onBackPress } from './backPresses';

/** While `isActive` and the screen is in front, the back button does this and leaves the screen where it is. */
export function useBackButton(onBack: () => void, isActive = true) {
  const isInFront = useIsFocused();
  const press = useEffectEvent(onBack);
  useEffect(() => (isActive && isInFront ? onBackPress(() => press()) : undefined), [isActive, isInFront]);
}
