import { expect, test, vi } from 'vitest';

const open = vi.hoisted(() => vi.fn());
vi.mock('expo-sqlite', () => ({ openDatabaseAsync: open, defaultDatabaseDirectory: '/data/SQLite' }));

test('a phone whose disk was full at the start keeps things as soon as it has room', async () => {
  open
    .mockRejectedValueOnce(new Error('disk full'))
    .mockResolvedValue({ execAsync: async () => {}, getAllAsync: async () => [{ name: 'Auth', text: 'sealed' }] });
  const { entries } = (await import('./entries.ts' as string)) as typeof import('./entries');
  await expect(entries.readAll()).rejects.toThrow('disk full');
  expect(await entries.readAll()).toEqual({ Auth: 'sealed' });
});
