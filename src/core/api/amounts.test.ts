import { expect, test } from 'vitest';
import { withAmounts } from './amounts';

test.each([
  ['an amount', { Amount: '1000.50' }, { Amount: 1000.5 }],
  ['one whose digits stand in groups', { CurrentValue: '-1,23,456.50' }, { CurrentValue: -123456.5 }],
  ['a very small one', { XIRR: '-1E-05' }, { XIRR: -0.00001 }],
  ['none, which is not 0', { CurrentValue: '' }, { CurrentValue: null }],
  ['a return that can not be worked out', { XIRR: 'NaN' }, { XIRR: 'NaN' }],
  ['a folio and a choice that begin with 0', { FolioNo: '0012', Value: '01' }, { FolioNo: '0012', Value: '01' }],
])('as a text, at any depth: %s', (_, written, read) => {
  expect(withAmounts({ data: [{ ChildData: [written] }] })).toEqual({ data: [{ ChildData: [read] }] });
});
