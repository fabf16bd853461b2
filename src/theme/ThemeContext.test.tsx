// @vitest-environment happy-dom
import { use, useEffect } from 'react';
import { expect, test } from 'vitest';
import { draw, find, press } from './testing/draw';
import { ThemeContext, ThemeProvider } from './ThemeContext';

/** Says which look is on; a press shows the light one for this run only. */
function Look({ hasty = false }) {
  const { dark, theme, toggle } = use(ThemeContext);
  // Chooses the light look right after the first draw, before the stored one has arrived. The
  // empty list keeps it from running again.
  useEffect(() => void (hasty && toggle(false, false)), []);
  return <button onClick={() => toggle(false, false)}>{`${dark ? 'dark' : 'light'} on ${theme.backgroundColor}`}</button>;
}

test('the stored look comes back, and a passing one leaves it stored', async () => {
  // 'true' stands for the dark look.
  localStorage.setItem('THEME', 'true');
  await draw(
    <ThemeProvider>
      <Look />
    </ThemeProvider>,
  );
  expect(find('button').textContent).toBe('dark on #000000');
  await press(find('button'));
  expect(find('button').textContent).toBe('light on white');
  // The second `false` given to `toggle` is what keeps the press out of storage.
  expect(localStorage.getItem('THEME')).toBe('true');
});

test('a choice made before the stored one has arrived stays', async () => {
  localStorage.setItem('THEME', 'true');
  await draw(
    <ThemeProvider>
      <Look hasty />
    </ThemeProvider>,
  );
  // The stored look is dark, so light on show means that its late arrival did not undo the choice.
  expect(find('button').textContent).toBe('light on white');
});
