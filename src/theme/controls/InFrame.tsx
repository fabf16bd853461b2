import type { ReactNode } from 'react';

/** Draws above the whole app. On a phone the root component already does. */
export const InFrame = ({ children }: { children: ReactNode }) => children;
