/*
 * Checks that missing parts become empty texts and that outer spaces don't shift the names.
 */
import { expect, test } from 'vitest';
import { splitName } from './splitName';

test.each([
  ['Asha Devi Rao Menon', ['Asha', 'Devi', 'Rao Menon']],
  ['Asha Rao', ['Asha', '', 'Rao']],
  ['Asha', ['Asha', '', '']],
  [' Asha Rao ', ['Asha', '', 'Rao']],
  [undefined, ['', '', '']],
])('%s', (name, parts) => expect(splitName(name)).toEqual(parts));
