// @vitest-environment happy-dom
import { backEnd, signInAs } from '../../../core/testing/backEnd';
import { act } from 'react';
import { expect, test, vi } from 'vitest';
import type { RiskProfileSummary } from '../../../core/api/families/profileRecords';
import { draw } from '../../../theme/testing/draw';
import { textOf } from '../../../theme/testing/textOf';
import { toasts } from '../../../theme/toasts';
import { RiskProfileItem } from './RiskProfileItem';
import { CREATED, useQuestionnaire, type Questionnaire } from './useQuestionnaire';

const saved = () => backEnd.requests.filter(({ path }) => path === 'Api/Survey/InsertRiskProfile');

/** Gives an answer to each question, and what takes the client away from the page. */
async function answerAll(meanwhile: { path: string; after?: number; body?: object }) {
  signInAs('asha');
  backEnd.requests.length = 0;
  const seen: { questionnaire?: Questionnaire } = {};
  const Survey = () => {
    seen.questionnaire = useQuestionnaire(201);
    return null;
  };
  const redraw = await draw(<Survey />);
  const questionnaire = () => seen.questionnaire!;
  while (questionnaire().loading) await act(() => new Promise<void>(resolve => setTimeout(resolve, 5)));
  await act(() => questionnaire().proceed());
  backEnd.next(meanwhile);
  for (let isLast = false; !isLast; ) {
    ({ isLast } = questionnaire());
    await act(async () => questionnaire().choose(questionnaire().question!.SurveyAnswers![0].ID));
    await act(async () => questionnaire().next());
  }
  return () => redraw(null);
}

test('the answers are sent though the back end has no list of what their scores mean', async () => {
  await answerAll({ path: 'Api/Survey/GetSurveyOutputBySurvey', body: { Message: 'No bands' } });
  await act(() => vi.waitFor(() => expect(saved()).toMatchObject([{ body: { clientId: 201, RiskScore: 25, RiskID: null } }]), 10_000));
});

test.each(['GetSurveyOutputBySurvey', 'InsertRiskProfile', 'GetRiskProfileById'])(
  'who leaves during %s has his profile saved, and is told so',
  async step => {
    const path = `Api/Survey/${step}`;
    const leave = await answerAll({ path, after: 1000 });
    await act(() => vi.waitFor(() => expect(backEnd.requests.at(-1)?.path).toContain(path), 5000));
    await leave();
    await vi.waitFor(() => expect(toasts.current().toast?.message).toBe(CREATED), 5000);
    expect(saved()).toHaveLength(1);
    toasts.drop(CREATED);
  },
);

test.each([
  ['0', 'Re-Trigger Email'],
  [0, 'Re-Trigger Email'],
  [1, 'Approved'],
  [null, 'Approved'],
  [undefined, 'Approved'],
])('a profile of the status %o: "%s"', (Status, text) => {
  const profile = { ID: 1, CLIENTNAME: 'Asha Rao', RiskName: 'Balanced', CreatedAt: '', ExpiresOn: '', Status } satisfies RiskProfileSummary;
  expect(textOf(<RiskProfileItem profile={profile} isFamily={false} onSendMail={() => {}} />)).toContain(text);
});
