import { useEffect, useEffectEvent } from 'react';
import { openLayers } from './openLayers';

/** While `isActive`, the Escape key does this, unless a sheet or dialog lies above the page: then it closes that one. */
export function useEscape(press: () => void, isActive: boolean) {
  const run = useEffectEvent(press);
  useEffect(() => {
    if (!isActive) return;
    const escape = ({ key }: KeyboardEvent) => key === 'Escape' && !openLayers && run();
    // On the way down: inputs let no key come back up, and a layer that the same key closes still counts.
    document.addEventListener('keydown', escape, true);
    return () => document.removeEventListener('keydown', escape, true);
  }, [isActive]);
}
