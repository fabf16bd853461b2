import type { ViewStyle } from 'react-native';

/** A covered screen is neither drawn nor reached by keys. It keeps its size: whatever measured itself is as it was when it comes back. */
export const covered = { visibility: 'hidden', contentVisibility: 'hidden' } as ViewStyle;
