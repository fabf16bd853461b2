import { act } from 'react';

/** A client who uses drawn screens: he sees the uppermost one, reads labels and waits while a loader is there. */
const later = setTimeout;
const PATIENCE = 10_000;
const MOMENT = 8;

/** What is on the uppermost screen; the last one, where a text stands twice. */
export const seen = <E extends HTMLElement = HTMLElement>(selector: string, text = '') =>
  [...document.querySelectorAll<E>(selector)]
    .filter(
      element => !element.closest('[aria-hidden="true"]') && (element.getAttribute('aria-label') ?? element.textContent)?.startsWith(text),
    )
    .at(-1);

export async function until<T>(find: () => T | undefined, what: string): Promise<T> {
  for (const end = Date.now() + PATIENCE; Date.now() < end;) {
    const found = find();
    if (found) return found;
    await act(() => new Promise<void>(resolve => later(resolve, 2)));
  }
  throw new Error(`There is no ${what} on the page: ${seen('[role="heading"]')?.textContent}`);
}

const isFree = () => !seen('[role="status"] [role="progressbar"]') || undefined;

/** Until no loader covers the screen, and what comes a moment after it is there too. */
export async function idle() {
  for (let times = 0; times < 2; times++) {
    await act(() => new Promise<void>(resolve => later(resolve, MOMENT)));
    await until(isFree, 'end of waiting');
  }
}

export async function press(text: string) {
  const found = await until(() => seen('[role="button"],[role="link"],[role="radio"],button', text), text);
  await act(async () => found.click());
}

/** Types into the fields with these labels. What can't be changed stays. */
export async function fill(texts: Record<string, string>) {
  for (const [label, text] of Object.entries(texts)) {
    const input = await until(() => seen<HTMLInputElement>('input,textarea', label), label);
    if (input.readOnly || input.value === text) continue;
    await act(async () => {
      Object.getOwnPropertyDescriptor(Object.getPrototypeOf(input), 'value')!.set!.call(input, text);
      input.dispatchEvent(new Event('input', { bubbles: true }));
    });
  }
}

/** Takes a row of a list, unless it is the chosen one already. */
export async function choose(label: string, row: string) {
  const list = await until(() => seen('[role="combobox"]', label), label);
  if (list.textContent?.includes(row)) return;
  await act(async () => list.click());
  const option = await until(() => seen('[role="option"]', row), row);
  await act(async () => option.click());
}
