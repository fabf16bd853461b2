import { act, type ReactNode } from 'react';
import { createRoot } from 'react-dom/client';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { onTestFinished, vi } from 'vitest';
import { Store } from '../../app/Store';

vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', true);
// The page has no layout: whatever asks for its size is told at once that it has one.
vi.stubGlobal(
  'ResizeObserver',
  class {
    constructor(private tell: (entries: { target: Element }[]) => void) {}
    observe = (target: Element) => this.tell([{ target }]);
    unobserve() {}
    disconnect() {}
  },
);

const insets = { top: 0, right: 0, bottom: 0, left: 0 };
const frame = { x: 0, y: 0, width: 390, height: 844 };

/** Draws controls as the app does, with its store. Call the answer to draw them anew. */
export async function draw(first: ReactNode) {
  const root = createRoot(document.body.appendChild(document.createElement('div')));
  onTestFinished(() => act(() => root.unmount()));
  const redraw = (node: ReactNode) =>
    act(async () =>
      root.render(
        <SafeAreaProvider initialMetrics={{ insets, frame }}>
          <Provider store={Store}>{node}</Provider>
        </SafeAreaProvider>,
      ),
    );
  await redraw(first);
  return redraw;
}

/** An open list measures its field, then its layer, then draws its rows: each waits for the one before. */
const STEPS = 4;
export async function settled(work: () => void) {
  await act(async () => work());
  for (let step = 0; step < STEPS; step++) await act(() => new Promise<void>(resolve => setTimeout(resolve, 5)));
}

export const find = (selector: string) => {
  const found = document.querySelector<HTMLElement>(selector);
  if (!found) throw new Error(`Nothing on the page is ${selector}`);
  return found;
};
export const press = (element: HTMLElement) => settled(() => element.click());
export const pressText = (text: string) => {
  const found = [...document.querySelectorAll<HTMLElement>('[role],button')].filter(element => element.textContent === text).at(-1);
  if (!found) throw new Error(`Nothing to press says "${text}"`);
  return press(found);
};
export const type = (input: HTMLElement, text: string) =>
  settled(() => {
    Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, 'value')!.set!.call(input, text);
    input.dispatchEvent(new Event('input', { bubbles: true }));
  });
/** Presses a key where the focus is; gives what has the focus then. */
export const pressKey = async (key: string) => {
  await settled(() => void document.activeElement!.dispatchEvent(new KeyboardEvent('keydown', { key, bubbles: true, cancelable: true })));
  return document.activeElement;
};
export const leave = (input: HTMLElement) =>
  settled(() => {
    input.focus();
    input.blur();
  });
