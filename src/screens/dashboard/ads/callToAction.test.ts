/*
 * Checks `callToAction` as a table: a code, its value and the user's two flags go in, and the
 * effect that comes out is compared whole. Rows that expect `undefined` cover values that can't be
 * read, unknown codes and a missing code.
 */
import { expect, test } from 'vitest';
import { callToAction } from './callToAction';

const NO_DISCOVER = { refuse: 'Discover Module is not available' };
/**
 * The tab numbers are written out instead of taken from `DISCOVER_TAB`, so a change in that table
 * fails here.
 */
const discover = (type: number) => ({ name: 'Discover', params: { type } });
const everything = { IsMFRecommendation: true, IsOnlineFD: true };
/**
 * A flag that is absent counts as one that is off.
 */
const nothing = {};

// For `MFTP` the value is judged before the user: without the flag a good record is refused with a
// message, while `null` leads to nothing.
test.each([
  ['MFS', undefined, everything, discover(1)],
  ['MFS', undefined, nothing, NO_DISCOVER],
  ['MFT', undefined, everything, discover(2)],
  ['MFT', undefined, nothing, NO_DISCOVER],
  ['SFD', undefined, everything, discover(3)],
  ['SFD', undefined, { IsMFRecommendation: true }, { refuse: 'Fixed Deposit Module is not available' }],
  ['SFD', undefined, { IsOnlineFD: true }, NO_DISCOVER],
  ['MFSP', '{"ID":1041,"Name":"Small Cap"}', nothing, { name: 'MfInvestDetails', params: { MfInfo: { value: 1041 } } }],
  ['MFSP', '{"Name":"Small Cap"}', nothing, undefined],
  ['MFSP', 'null', nothing, undefined],
  ['MFSP', '{ID:', nothing, undefined],
  ['MFTP', '{"ID":4}', everything, { name: 'ThemeDetail', params: { selectedTheme: { ID: 4 } } }],
  ['MFTP', '{"ID":4}', nothing, NO_DISCOVER],
  ['MFTP', null, nothing, undefined],
  ['RP', undefined, nothing, { name: 'InsertRiskProfile' }],
  ['R', undefined, nothing, { name: 'Reports' }],
  ['MFC', undefined, nothing, { importStatement: true }],
  ['L', 'https://example.com/visit', nothing, { link: 'https://example.com/visit' }],
  ['L', 'javascript:alert(1)', nothing, undefined],
  ['L', null, nothing, undefined],
  ['NEW', '{"ID":4}', everything, undefined],
  [undefined, undefined, everything, undefined],
])('%s with %s', (CtaCode, CtaSubValue, user, effect) => expect(callToAction({ CtaCode, CtaSubValue }, user)).toEqual(effect));
