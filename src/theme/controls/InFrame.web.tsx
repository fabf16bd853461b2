import type { ReactNode } from 'react';
import { createPortal } from 'react-dom';

/** Draws above the whole app, and inside the phone that a wide browser window shows. */
export const InFrame = ({ children }: { children: ReactNode }) => createPortal(children, document.getElementById('phone') ?? document.body);
