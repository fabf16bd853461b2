import { expect, test } from 'vitest';
import { orderTime } from './orderTime';

test.each([
  ['03/09/2026 04:15 pm', '09/03/2026 16:15 PM'],
  ['12/31/2026 12:05 am', '31/12/2026 00:05 AM'],
  ['2026-03-09T16:15:00', '09/03/2026 16:15 PM'],
  ['soon', ''],
  [null, ''],
])('an order of %s', (text, shown) => expect(orderTime(text)).toBe(shown));
