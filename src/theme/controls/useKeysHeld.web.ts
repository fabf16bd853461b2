import { useEffect, type ComponentRef, type RefObject } from 'react';
import type { View } from 'react-native';

/** Keeps the keyboard away from what lies under a veil, where a button may still have the focus. */
export function useKeysHeld(veil: RefObject<ComponentRef<typeof View> | null>) {
  useEffect(() => {
    const hold = (event: KeyboardEvent) => {
      const screen = (veil.current as unknown as HTMLElement | null)?.parentElement;
      if (event.key === 'Tab' || event.ctrlKey || event.metaKey || !screen?.contains(event.target as Node)) return;
      event.preventDefault();
      event.stopPropagation();
    };
    document.addEventListener('keydown', hold, true);
    return () => document.removeEventListener('keydown', hold, true);
  }, []);
}
