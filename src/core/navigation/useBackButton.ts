import { useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { onBackPress } from './backPresses';

/** How many parts of each screen take the back button at the moment. */
const takers = new Map<string, number>();

/** While `isActive` and the screen is in front, the back button does this and leaves the screen where it is. So does a swipe from the edge. */
export function useBackButton(onBack: () => void, isActive = true) {
  const navigation = useNavigation();
  const { key } = useRoute();
  const isInFront = useIsFocused();
  const press = useEffectEvent(onBack);
  useEffect(() => (isActive && isInFront ? onBackPress(() => press()) : undefined), [isActive, isInFront]);
  // iOS asks nobody before it takes a screen away.
  useEffect(() => {
    if (!isActive) return undefined;
    const count = (more: number) => {
      const all = (takers.get(key) ?? 0) + more;
      takers.set(key, all);
      navigation.setOptions({ gestureEnabled: all === 0 });
    };
    count(1);
    return () => count(-1);
  }, [isActive]);
}
