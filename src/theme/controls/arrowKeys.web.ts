import type { KeyboardEvent } from 'react';

const STEPS: Record<string, number | undefined> = { ArrowDown: 1, ArrowUp: -1 };

/** For a list of options: the up and down keys walk through it, and letters go to its search box if it has one. */
export const arrowKeys = {
  // On the way down: inputs let no key come back up.
  onKeyDownCapture(event: KeyboardEvent<HTMLElement>) {
    const search = event.currentTarget.querySelector('input');
    const isLetter = event.key.length === 1 && event.key !== ' ' && !event.ctrlKey && !event.metaKey;
    if (isLetter) search?.focus();

    const step = STEPS[event.key];
    if (!step) return;
    const options = [...event.currentTarget.querySelectorAll<HTMLElement>('[role=option]')];
    const next = options[options.indexOf(document.activeElement as HTMLElement) + step];
    (next ?? (step < 0 ? search : undefined))?.focus();
    event.preventDefault();
  },
} as object;
