// @vitest-environment happy-dom
import { backEnd, signInAs } from '../../../core/testing/backEnd';
import { act } from 'react';
import { expect, test, vi } from 'vitest';
import type { RiskProfileSummary } from '../../../core/api/families/profileRecords';
import { draw } from '../../../theme/testing/draw';
import { Pages } from '../../../theme/testing/Pages';
import { textOf } from '../../../theme/testing/textOf';
import { RiskProfileItem } from './RiskProfileItem';
import { useQuestionnaire, type Questionnaire } from './useQuestionnaire';

test('the answers are sent though the back end has no list of what their scores mean', async () => {
  signInAs('asha');
  backEnd.requests.length = 0;
  const seen: { questionnaire?: Questionnaire } = {};
  const Survey = () => {
    seen.questionnaire = useQuestionnaire(201);
    return null;
  };
  await draw(<Pages all={{ Survey }} />);
  const questionnaire = () => seen.questionnaire!;
  while (questionnaire().loading) await act(() => new Promise<void>(resolve => setTimeout(resolve, 5)));
  await act(() => questionnaire().proceed());
  backEnd.next({ path: 'Api/Survey/GetSurveyOutputBySurvey', body: { Message: 'No bands' } });
  for (let isLast = false; !isLast;) {
    ({ isLast } = questionnaire());
    await act(async () => questionnaire().choose(questionnaire().question!.SurveyAnswers![0].ID));
    await act(async () => questionnaire().next());
  }
  const saved = () => backEnd.requests.filter(({ path }) => path === 'Api/Survey/InsertRiskProfile');
  await act(() => vi.waitFor(() => expect(saved()).toMatchObject([{ body: { clientId: 201, RiskScore: 25, RiskID: null } }]), 10_000));
});

test.each([
  ['0', 'Re-Trigger Email'],
  [0, 'Re-Trigger Email'],
  [1, 'Approved'],
  [null, 'Approved'],
  [undefined, 'Approved'],
])('a profile of the status %o: "%s"', (Status, text) => {
  const profile = {
    ID: 1,
    CLIENTNAME: 'Asha Rao',
    RiskName: 'Balanced',
    CreatedAt: '',
    ExpiresOn: '',
    Status,
  } satisfies RiskProfileSummary;
  expect(textOf(<RiskProfileItem profile={profile} isFamily={false} onSendMail={() => {}} />)).toContain(text);
});
