import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { typedDate } from '../../../core/utils/days';
import { i18Key } from '../../../i18n';
import { holderOf } from './holderOf';
import { answeredProfile, uploadedProfile } from './riskProfileBody';
import { bandOf, scaleEnd } from './score';
import { uploadFault, type RiskUpload } from './uploadFault';

beforeEach(() => void vi.useFakeTimers({ now: new Date(2026, 2, 9, 15, 4, 5) }));
afterEach(() => void vi.useRealTimers());

const band = (FromScore: number | null, ToScore: number | null, RiskID: number) => ({
  FromScore,
  ToScore,
  RiskID,
  RiskName: '',
  SurveyType: '',
});
const question = (ID: number, ...scores: (number | undefined)[]) => ({
  ID,
  Questions: '',
  SurveyAnswers: scores.map((Score, index) => ({ ID: ID * 10 + index, Answer: '', Score })),
});

test.each([
  [10, [band(0, 10, 1), band(11, 20, 2)], 1],
  [11, [band(0, 10, 1), band(11, 20, 2)], 2],
  [25, [band(0, 10, 1), band(11, 20, 2)], undefined],
  [7, [band(0, 10, 1), band(5, 15, 2)], 2],
  [95, [band(null, 40, 1), band(41, null, 2)], 2],
  [12, [band(null, 40, 1), band(41, null, 2), band(null, null, 3)], 1],
])('a score of %i falls into its band', (score, bands, risk) => {
  expect(bandOf(bands, score)?.RiskID).toBe(risk);
});

test('the gauge ends with the highest band, or at 100', () => {
  expect(scaleEnd([band(11, '40' as never, 2), band(1, 10, 1)])).toBe(40);
  expect(scaleEnd([])).toBe(100);
});

test('the answers add up to a profile for a year', () => {
  const questions = [question(1, 1, 2), question(2, undefined), question(3, 5)];
  const profile = answeredProfile({ clientId: 101, userId: 7, questions, answers: { 1: 11, 2: 20, 3: 30 }, bands: [band(0, 10, 4)] });
  expect(profile).toMatchObject({ clientId: 101, RiskID: 4, RiskScore: 7, IsUploaded: false, Status: 1, AddUser: 7 });
  expect(profile.RiskProfileDetails.map(({ QuestionId, AnswerId }) => [QuestionId, AnswerId])).toEqual([
    [1, 11],
    [2, 20],
    [3, 30],
  ]);
  expect(new Date(profile.ExpiryDate)).toEqual(new Date(2027, 2, 9, 15, 4, 5));
});

test('an uploaded profile goes by the capital ClientId, and names its document', () => {
  const profile = uploadedProfile({ clientId: 101, risk: 3, score: ' 61 ', expiresOn: '10/03/2026', documentId: 55 });
  expect(profile).toMatchObject({ ClientId: 101, RiskID: 3, RiskScore: ' 61 ', ExpiryDate: '03-10-2026', IsUploaded: true, FilePath: 55 });
  expect(profile).not.toHaveProperty('Status');
});

const file = { uri: 'blob:1', name: 'risk.pdf', type: 'application/pdf' };
const full: RiskUpload = { score: '61', expiresOn: '10/03/2026', risk: 3, file: { ...file, size: 10_000_000 } };

test.each<[string, Partial<RiskUpload>, string | undefined]>([
  ['a score of blanks', { score: '  ' }, i18Key.ENTER_SCORE],
  ['no expiry', { expiresOn: '' }, i18Key.ENTER_EXPIRES_ON],
  ['an expiry today', { expiresOn: '09/03/2026' }, i18Key.ENTER_VALID_EXPIRES_ON],
  ['a day that no calendar has', { expiresOn: '31/02/2027' }, i18Key.ENTER_VALID_EXPIRES_ON],
  ['half a date', { expiresOn: '10/03/20' }, i18Key.ENTER_VALID_EXPIRES_ON],
  ['no risk', { risk: undefined }, i18Key.SELECT],
  ['no document', { file: undefined }, i18Key.SELECT_FILE],
  ['a document that is too large', { file: { ...file, size: 10_000_001 } }, i18Key.FILE_SIZE_ERROR],
  ['a document of unknown size', { file }, undefined],
  ['everything', {}, undefined],
])('a form with %s', (_, part, fault) => {
  expect(uploadFault({ ...full, ...part })?.[0]).toBe(fault);
});

test.each([
  ['3', '3'],
  ['311', '31/1'],
  ['31122', '31/12/2'],
  ['31/12/20269', '31/12/2026'],
  ['31/', '31'],
])('typing %s shows %s', (typed, shown) => {
  expect(typedDate(typed)).toBe(shown);
});

const family = [
  { ID: 1, CLIENTNAME: 'Ravi Rao' },
  { ID: 2, CLIENTNAME: 'RAVI RAO ' },
  { ID: 3, CLIENTNAME: 'Asha Rao' },
];
test.each([
  ['asha rao', 'all', 3],
  ['Ravi Rao', 2, 2],
  ['Ravi Rao', 'all', undefined],
  ['Somebody Else', 'all', undefined],
])('the mail for %s in the list of %s goes to %s', (CLIENTNAME, chosen, holder) => {
  expect(holderOf({ CLIENTNAME }, family, chosen)).toBe(holder);
});
