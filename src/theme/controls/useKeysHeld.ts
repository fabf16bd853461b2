import type { ComponentRef, RefObject } from 'react';
import type { View } from 'react-native';

/** Keeps the keyboard away from what lies under a veil. A phone's keys only reach what can be touched. */
export const useKeysHeld = (_veil: RefObject<ComponentRef<typeof View> | null>) => {};
