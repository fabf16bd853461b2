// @vitest-environment happy-dom
import { expect, test, vi } from 'vitest';
import { draw } from '../../theme/testing/draw';
import { Fence } from './Fence';

const Broken = () => {
  throw new Error('boom');
};

test.each([
  ['a screen that fails says so', false, /went wrong/],
  ['decoration goes without a word', true, /^Your money$/],
])('%s, and what stands beside it stays', async (_, isDecoration, text) => {
  const logged = vi.spyOn(console, 'error').mockImplementation(() => {});
  await draw(
    <>
      Your money
      <Fence isDecoration={isDecoration}>
        <Broken />
      </Fence>
    </>,
  );
  expect(document.body.textContent).toMatch(text);
  expect(document.body.textContent).toContain('Your money');
  logged.mockRestore();
});
