import type { ComponentRef, RefObject } from 'react';
import type { View } from 'react-native';

/**
 * Keeps the keyboard away from what lies under a veil. A phone's keys can't leave their field, which goes on taking what is typed:
 * a form for which that matters sends them away.
 */
export const useKeysHeld = (_veil: RefObject<ComponentRef<typeof View> | null>) => {};
