import { expect, test } from './fixtures';

test('reads the analysis: the values of a day, another benchmark, the largest holdings', async ({ page, backEnd, signIn }) => {
  await signIn();
  const total = page.getByText(/^₹[\d,]{5,}$/).first();
  const worth = await total.innerText();
  await page.getByText('View Analysis').click();
  const loader = page.getByRole('status');
  await expect(loader).toHaveCount(0);

  // The line ends on what the dashboard tells.
  const chart = page.getByRole('slider', { name: 'Performance summary' });
  const { width, height } = (await chart.boundingBox())!;
  await chart.tap({ position: { x: width - 2, y: height / 2 } });
  await expect(chart).toContainText(`Market Value: ${worth}`);

  // A benchmark whose graph fails is not named as if its line were on the chart.
  const benchmark = page.getByRole('combobox');
  const pick = async (name: string) => {
    await benchmark.click();
    await page.getByRole('option', { name }).click();
    await expect(benchmark).toHaveText(name);
  };
  backEnd.next({ path: 'Api/Dashboard/GetGraphdata', status: 500, after: 300 });
  await pick('India 100 TRI');
  await expect(benchmark).toHaveText('India 500 TRI');
  await pick('India 100 TRI');
  await expect(loader).toHaveCount(0);
  await expect(benchmark).toHaveText('India 100 TRI');

  const holding = page.getByText('Coral Coast Bank Fixed Deposit 7.4%');
  await expect(holding).toBeVisible();
  await page.getByRole('tab', { name: 'Equity' }).click();
  await expect(holding).toHaveCount(0);
});
