import { useEffect } from 'react';

/** How many sheets and dialogs lie above the app's pages. */
export let openLayers = 0;

/** Counts a layer as long as it is there. */
export function useLayerCount() {
  useEffect(() => {
    openLayers++;
    return () => void openLayers--;
  }, []);
}
