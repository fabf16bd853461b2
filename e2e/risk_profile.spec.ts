import type { Page } from '@playwright/test';
import { questions } from '../backend/data/riskProfiles.ts';
import { expect, test } from './fixtures.ts';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

async function answerAll(page: Page, choice: number) {
  await button(page, 'Proceed').click();
  for (;;) {
    await page.getByRole('radio').nth(choice).click();
    const submit = button(page, 'Submit');
    if (await submit.isVisible()) return submit.click();
    await button(page, 'Next').click();
  }
}

test('a client without a risk profile answers the questions, and sees what they come to', async ({ page, signIn, backEnd }) => {
  backEnd.data.riskProfiles.length = 1; // somebody else's
  const unanswerable = { ID: 99, Questions: 'Anything else?', SurveyAnswers: null };
  backEnd.next({ path: 'Api/Survey/GetSurveyQuestionList', times: 2, body: [unanswerable, ...questions] });
  await signIn();
  await page.getByRole('tab', { name: 'Profile' }).click();
  await button(page, 'Risk Profiles').click();
  await button(page, 'Create Risk Profile').last().click();
  await button(page, 'Proceed').click();
  await button(page, 'Next').click();
  await expect(page.getByText('Please select answer')).toBeVisible();
  await button(page, 'Back').last().click();

  await answerAll(page, 2);
  const result = page.getByRole('dialog');
  await expect(result.getByText('Current Risk Score: 75')).toBeVisible();
  await expect(result.getByText('Current Risk Profile: Moderately Balanced')).toBeVisible();
  await result.getByRole('button', { name: 'Close' }).click();

  await expect(page.getByText('Moderately Balanced')).toBeVisible();
  await button(page, 'Re-Trigger Email').click();
  await expect(page.getByText('Email sent succesfully')).toBeVisible();
});

for (const [why, fault] of [
  ['its page can not be shown', { path: 'Api/Survey/GetRiskProfileById', after: 1000, status: 500 }],
  ['its answer gets lost', { path: 'Api/Survey/InsertRiskProfile', after: 1000, isLost: true }],
] as const)
  test(`a saved profile is not made twice because ${why}`, async ({ page, signIn, backEnd }) => {
    await signIn();
    await page.getByRole('tab', { name: 'Profile' }).click();
    await button(page, 'Risk Profiles').click();
    await expect(page.getByText('Balanced')).toBeVisible();
    await button(page, 'Create Risk Profile').click();
    backEnd.next(fault);
    const before = backEnd.data.riskProfiles.length;
    await answerAll(page, 3);
    await page.goBack(); // he can't leave before he knows
    await expect(page.getByText('Your risk profile has been created successfully.')).toBeVisible();
    await expect(page.getByText('Aggressive').filter({ visible: true }).first()).toBeVisible();
    expect(backEnd.data.riskProfiles.length).toBe(before + 1);
  });

test('who answers otherwise after a doubt sees what his last answers come to', async ({ page, signIn, backEnd }) => {
  await signIn();
  await page.getByRole('tab', { name: 'Profile' }).click();
  await button(page, 'Risk Profiles').click();
  await button(page, 'Create Risk Profile').click();
  backEnd.next({ path: 'Api/Survey/InsertRiskProfile', isLost: true });
  backEnd.next({ path: 'Api/Dashboard/MaxRiskProfileId' });
  backEnd.next({ path: 'Api/Dashboard/MaxRiskProfileId', status: 500 }); // nobody can tell whether it was saved
  await answerAll(page, 3);
  await expect(page.getByText('Something went wrong')).toBeVisible();
  await page.getByRole('radio').first().click();
  await button(page, 'Submit').click();
  await expect(page.getByRole('dialog').getByText('Current Risk Score: 85')).toBeVisible();
});
