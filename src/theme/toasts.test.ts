import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Popup } from './Popup';
import { toasts } from './toasts';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => {
  vi.runAllTimers();
  vi.useRealTimers();
});

const shownText = () => toasts.current().toast?.message;

test.each([
  ['success', 2500],
  ['error', 5000],
] as const)('a toast of %s stays for %i ms and then tells that it has gone, once', (type, duration) => {
  const onHide = vi.fn(() => expect(shownText()).toBeUndefined());
  Popup[type]('Saved', onHide);
  vi.advanceTimersByTime(duration - 1);
  expect(toasts.current()).toMatchObject({ here: true, toast: { type, message: 'Saved' } });
  expect(onHide).not.toHaveBeenCalled();
  vi.runAllTimers();
  expect(onHide).toHaveBeenCalledOnce();
});

test('each toast tells once that it has gone, also when it was replaced or pressed away', () => {
  const gone: string[] = [];
  const show = (name: string) => Popup.error(name, () => gone.push(name));
  show('replaced');
  show('replaced while it leaves');
  expect(gone).toEqual(['replaced']);
  toasts.hide();
  show('pressed away');
  expect(gone).toEqual(['replaced', 'replaced while it leaves']);
  expect(toasts.current()).toMatchObject({ here: true, toast: { message: 'pressed away' } });
  toasts.hide();
  toasts.hide();
  vi.runAllTimers();
  expect(gone).toEqual(['replaced', 'replaced while it leaves', 'pressed away']);
});

test.each([
  ['an error without a message', undefined],
  ['an error with a record in the place of its message', { Message: 'Locked' }],
])('%s is told in a sentence', (_, message) => {
  Popup.error(message as string | undefined);
  expect(shownText()).toBe('Something went wrong please try again after sometime');
});

test('a toast may be answered by another one', () => {
  Popup.error('first', () => Popup.success('answer'));
  vi.advanceTimersByTime(5300);
  expect(shownText()).toBe('answer');
});
