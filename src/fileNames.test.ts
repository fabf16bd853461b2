import { globSync } from 'node:fs';
import { expect, test } from 'vitest';

test('no two files of a folder have the same name apart from case and ending: a Mac would take one for the other', () => {
  const files = globSync('{src,backend,e2e,tools}/**/*.{ts,tsx}', { exclude: ['**/node_modules/**'] });
  const nameOf = (file: string) => file.toLowerCase().replace(/\.tsx?$/, '');
  expect(files.length).toBeGreaterThan(500);
  expect(files.filter((file, at) => files.findIndex(other => nameOf(other) === nameOf(file)) !== at)).toEqual([]);
});
