/*
 * Plays out changes in a family's money while the app is open and checks that its pages keep up.
 * The shared state is backEnd.data: a test changes positions or orders there, the app asks again,
 * and the expected figures are worked out from holdings() after the change. expectOneStory makes
 * the full tour, starting and ending on the dashboard, and uses expectWhole and expectRows to
 * allow for shortened amounts. Later tests leave pages open over night, move prices with every
 * answer, or send amounts as texts. Steps within a test build on the page and the money that
 * earlier steps left.
 */
import type { Page } from '@playwright/test';
import type { BackEnd } from '../backend/server.ts';
import { amounts, expect, openAsFamily, pull, signIn, sum, test, withBiometrics } from './fixtures.ts';

const SUMMARY = 'Api/Dashboard/ClientPortfolioSummaryNew';
const FAMILY = [101, 102, 103];
const SEGMENTS = ['Family', 'Assets', 'Products', 'Portfolio', 'Sectors', 'Securities', 'Tags'];

/**
 * Playwright ignores exact for a regular expression, so patterns need their own ^ and $. A click
 * on several matches throws, hence the filter for what is visible.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true }).filter({ visible: true });
const text = (page: Page, words: string | RegExp) => page.getByText(words, { exact: true }).filter({ visible: true });
const total = (page: Page) => button(page, /^₹[\d,]+$/);
const deposits = (page: Page) => button(page, /^FD\s/);
/**
 * Cuts the fraction off instead of rounding and groups the Indian way: 1234567.89 becomes
 * ₹12,34,567.
 */
const rupees = (amount: number) => `₹${Math.trunc(amount).toLocaleString('en-IN')}`;
/** From wherever the dashboard is scrolled to. */
async function pullDashboard(page: Page) {
  await total(page).scrollIntoViewIfNeeded();
  await pull(page);
}
/**
 * Retries until no status is left, but passes at once if none has appeared yet.
 */
const isQuiet = (page: Page) => expect(page.getByRole('status')).toHaveCount(0);

/** What each part may lose where it is cut to whole rupees, or shortened to two decimals of a lakh or crore. */
function expectWhole(whole: number, parts: number[], cut = 1) {
  // Without this an empty list would pass for a whole of 0. For parts of 10.9 and 20.9 the whole
  // is 31.8, the page shows 10 and 20, and the gap of 1.8 stays within 2.
  expect(parts.length).toBeGreaterThan(0);
  expect(Math.abs(whole - sum(parts))).toBeLessThanOrEqual(cut * parts.length);
}
const UNITS = { K: 1e3, L: 1e5, Cr: 1e7 };
/**
 * ₹12.34 L gives 1234000 with a cut of 500, half a step of the last decimal. Without a unit that
 * UNITS knows, the factor is 1 and the cut 0.005.
 */
const shortAmount = (words: string) => {
  const [, amount, unit] = /₹([\d.,]+) ?(\w*)/.exec(words)!;
  return { amount: Number(amount.replaceAll(',', '')) * (UNITS[unit as 'K'] ?? 1), cut: (UNITS[unit as 'K'] ?? 1) / 200 };
};

/** The rows of the part of My Investments on view come to what the dashboard tells, and to what is true. */
async function expectRows(page: Page, whole: number, name: string) {
  await expect(total(page)).toHaveText(rupees(whole));
  const rows = page
    .getByRole('button', { name: /, -?\d+\.\d\d%$/ })
    .locator('..')
    .getByText(/^₹/);
  // What rounding cannot explain: 900 off with cuts of 1000 gives 0, 1500 off gives 500. Before
  // any row has come it is the whole, so the polling goes on.
  const missing = async () => {
    const parts = (await rows.allInnerTexts()).map(shortAmount);
    return Math.max(0, Math.abs(whole - sum(parts.map(({ amount }) => amount))) - sum(parts.map(({ cut }) => cut)));
  };
  await expect.poll(missing, name).toBe(0);
}

/** Visits every page that tells what the family owns. All of them tell the same, and what is true. */
async function expectOneStory(page: Page, backEnd: BackEnd) {
  // Taken once, when the tour begins, so the money must not change while it lasts.
  const held = backEnd.data.holdings().flatMap(({ row }) => (FAMILY.includes(row.ClientId) ? row : []));
  const whole = sum(held.map(({ CurrentValue }) => CurrentValue!));
  const profit = sum(held.map(({ NetPL }) => NetPL!));
  await expect(total(page)).toHaveText(rupees(whole));
  await expect.poll(() => page.locator('body').innerText()).toMatch(new RegExp(`${rupees(profit)}\\s+Net P&L Amount`));

  const more = button(page, 'View more');
  if (await more.count()) await more.click();
  expectWhole(whole, await amounts(button(page, /^[A-Z][\w -]*\s₹[\d,]+$/i)));

  for (const name of SEGMENTS) {
    await page.getByRole('tab', { name, exact: true }).click();
    await isQuiet(page);
    await expectRows(page, whole, name);
  }

  await total(page).click();
  const split = page.getByRole('dialog', { name: 'OVERALL PORTFOLIO' });
  await expect(split.getByText('External Portfolio')).toBeVisible();
  await expect(split.getByRole('progressbar')).toHaveCount(0);
  // Picked by position: first the whole, then the halves as second and fifth. Another order of
  // amounts in the dialog would break this, and so would one that is still loading.
  const [shown, own, , , away] = await amounts(split.getByText(/^₹/));
  expect(shown).toBe(Math.trunc(whole));
  expectWhole(whole, [own, away]);
  await page.keyboard.press('Escape');

  // The card's figure is kept, because the page behind it has to repeat it. The member's amount
  // comes from the holdings and must be the same in the family's list and on the member's page.
  const [inDeposits] = await amounts(deposits(page));
  await deposits(page).click();
  await expect(text(page, 'Meera Kulkarni Family')).toBeVisible();
  await expect(text(page, rupees(inDeposits)).first()).toBeVisible();
  const ofMeera = sum(
    held.filter(({ ClientId, ProductTypeId }) => ClientId === 101 && ProductTypeId === 5).map(({ CurrentValue }) => CurrentValue!),
  );
  await expect(text(page, rupees(ofMeera))).toBeVisible();
  await button(page, 'Meera Kulkarni').click();
  await expect(text(page, "Meera Kulkarni's Portfolio")).toBeVisible();
  await expect(text(page, rupees(ofMeera)).first()).toBeVisible();
  await button(page, 'Back').click();
  await button(page, 'Back').click();

  await text(page, 'View Analysis').click();
  const chart = page.getByRole('slider', { name: 'Performance summary' });
  await isQuiet(page);
  const { width, height } = (await chart.boundingBox())!;
  // The tap has to land inside the chart, so it goes two pixels short of the right edge, where the
  // value told must be today's whole.
  await chart.tap({ position: { x: width - 2, y: height / 2 } });
  await expect(chart).toContainText(`Market Value: ${rupees(whole)}`);
  await button(page, 'Back').click();
  await expect(total(page)).toHaveText(rupees(whole));
}

test("a family's day: whatever happens to its money, every page tells the same", async ({ page, backEnd, signIn }) => {
  test.setTimeout(400_000);
  // Gives the live object, so a trade pushed to it stays for the later steps and the amounts add
  // up.
  const position = (type: number) => backEnd.data.positions.find(({ ClientId, security }) => ClientId === 101 && security.type === type)!;
  const arrive = (amount: number) => position(5).trades.push({ days: 0, type: 'BUY', units: amount, amount });
  await withBiometrics(page);
  await openAsFamily(page, signIn);
  await expectOneStory(page, backEnd);

  await test.step('money arrives, and the client sees it first on the page of the deposits', async () => {
    arrive(40_00_000);
    await deposits(page).click();
    await expect(text(page, 'Meera Kulkarni Family')).toBeVisible();
    await button(page, 'Back').click();
    await expectOneStory(page, backEnd);
  });

  await test.step('prices move, and he looks at the halves', async () => {
    const shares = position(2);
    // A new object takes the place of the old one, so a position that shares the old one keeps its
    // price.
    shares.security = { ...shares.security, price: shares.security.price * 20 };
    await total(page).click();
    await expect(page.getByRole('dialog', { name: 'OVERALL PORTFOLIO' })).toBeVisible();
    await page.keyboard.press('Escape');
    await expectOneStory(page, backEnd);
  });

  await test.step("a dividend is paid, and he pulls a member's list", async () => {
    position(2).trades.push({ days: 0, type: 'Dividend', units: 0, amount: 50_000 });
    await button(page, /^Stocks\s/).click();
    await button(page, 'Meera Kulkarni').click();
    await expect(text(page, "Meera Kulkarni's Portfolio")).toBeVisible();
    await pull(page, 330);
    await button(page, 'Back').click();
    const profit = sum(backEnd.data.holdings().map(({ row }) => (row.ClientId === 101 && row.ProductTypeId === 2 ? row.NetPL! : 0)));
    await expect(text(page, rupees(profit))).toBeVisible(); // the family's page has learnt of it
    await button(page, 'Back').click();
    await expectOneStory(page, backEnd);
  });

  await test.step('money arrives, and the request for the total fails once', async () => {
    arrive(30_00_000);
    backEnd.next({ path: SUMMARY, query: { FilterBy: 'All' }, status: 500 }); // that of the rows below goes out beside it
    await pullDashboard(page);
    // The test does not pull again after this, so the total has to come right without it.
    await button(page, 'OK').click();
    await expectOneStory(page, backEnd);
  });

  const tab = (name: string) => page.getByRole('tab', { name, exact: true }).click();
  const worth = (...clients: number[]) =>
    sum(backEnd.data.holdings().map(({ row }) => (clients.includes(row.ClientId) ? row.CurrentValue! : 0)));

  await test.step('money arrives, and he goes to another tab while the total is on its way', async () => {
    await tab('Family');
    arrive(10_00_000);
    // Two answers are held back for 800 ms, so that the tab can change before the pull is through.
    backEnd.next({ path: SUMMARY, after: 800, times: 2 });
    await pullDashboard(page);
    await tab('Products');
    await isQuiet(page);
    await expectRows(page, worth(...FAMILY), 'Products');
  });

  await test.step('money arrives, and the total of the goals fails', async () => {
    await tab('Family');
    arrive(10_00_000);
    await pullDashboard(page);
    await isQuiet(page);
    // The sum before this one has been pulled; this one has not. The request of the new tab fails,
    // and after the retry both the rows and the total must include it.
    arrive(10_00_000);
    backEnd.next({ path: SUMMARY, status: 500 });
    await tab('Portfolio');
    await button(page, 'OK').click();
    await button(page, 'Try again').click();
    await isQuiet(page);
    await expectRows(page, worth(...FAMILY), 'Portfolio');
  });

  await test.step('money arrives, and he groups his funds', async () => {
    position(1).trades.push({ days: 0, type: 'Additional', units: 1000, amount: 1000 });
    await button(page, /^MF\s/).click();
    await button(page, 'Meera Kulkarni').click();
    await expect(text(page, "Meera Kulkarni's Portfolio")).toBeVisible();
    // The purchase above came before the page opened, this one while it is open. The amount
    // expected after grouping includes both.
    position(1).trades.push({ days: 0, type: 'Additional', units: 1000, amount: 1000 });
    await button(page, 'Filter').click();
    await page.getByRole('tab', { name: 'Group by' }).click();
    await page.getByRole('radio', { name: 'By AMCs/Issuer' }).click();
    await button(page, 'APPLY').click();
    const funds = backEnd.data.holdings().filter(({ row }) => row.ClientId === 101 && row.ProductTypeId === 1);
    await expect(text(page, rupees(sum(funds.map(({ row }) => row.CurrentValue!)))).first()).toBeVisible();
    await button(page, 'Back').click();
    await button(page, 'Back').click();
  });

  await test.step('money arrives, and he looks at one member while the total of all is on its way', async () => {
    arrive(10_00_000);
    // The pull asks for the whole family, and its answers come when the choice of members may have
    // changed already. They must not replace the figures of the one member.
    backEnd.next({ path: SUMMARY, after: 1500, times: 2 });
    await pullDashboard(page);
    await tab('Profile');
    // A click toggles a checkbox, so this takes two members out, and the same loop below puts them
    // back.
    for (const name of ['Rohan Kulkarni', 'Anaya Kulkarni']) await page.getByRole('checkbox', { name }).click();
    await button(page, /^apply$/i).click();
    await tab('Home');
    await isQuiet(page);
    await expectRows(page, worth(101), 'Meera alone');
    await tab('Profile');
    for (const name of ['Rohan Kulkarni', 'Anaya Kulkarni']) await page.getByRole('checkbox', { name }).click();
    await button(page, /^apply$/i).click();
    await tab('Home');
    await expectOneStory(page, backEnd);
  });

  await test.step('money arrives while the app is closed', async () => {
    await page.waitForTimeout(1500); // changes are written late
    // Comes after the wait, so nothing the app has stored can include it and the reload has to
    // fetch it.
    arrive(20_00_000);
    await page.bringToFront(); // the browser asks for a finger only there
    await page.reload();
    await expectOneStory(page, backEnd);
  });
});

/**
 * Goes two pages deep from the dashboard, so callers press Back twice to return.
 */
async function openMember(page: Page, card: RegExp) {
  await button(page, card).click();
  await button(page, 'Meera Kulkarni').click();
  await expect(text(page, "Meera Kulkarni's Portfolio")).toBeVisible();
}

/** Each choice opens the next ones. */
async function arrange(page: Page, tab: string, ...choices: string[]) {
  // The sheet stays open with the choices made; the caller applies them, or first checks that they
  // hold.
  await button(page, 'Filter').click();
  await page.getByRole('tab', { name: tab }).click();
  for (const name of choices) await page.getByRole('radio', { name }).click();
}

test('pages that are left open over night tell the money of the new day, arranged as before', async ({ page, backEnd, signIn }) => {
  const { positions, orders, holdings } = backEnd.data;
  const worth = (type: number, house?: string) =>
    rupees(
      sum(
        holdings().map(({ row }) =>
          row.ClientId === 101 && row.ProductTypeId === type && (!house || row.AMCNAME === house) ? row.CurrentValue! : 0,
        ),
      ),
    );
  let days = 0;
  const sleep = async () => {
    // days goes up with each call, so the page is one day ahead after the first and two after the
    // second. Date.now() is the test's own clock, which does not move along.
    await page.clock.setSystemTime(Date.now() + ++days * 86_400_000);
    // Setting the clock tells the page nothing, so the event that a browser sends on return to a
    // tab is sent by hand.
    await page.evaluate(() => void document.dispatchEvent(new Event('visibilitychange')));
  };
  const stocks = () => positions.filter(({ ClientId, security }) => ClientId === 101 && security.type === 2);
  await openAsFamily(page, signIn);

  await openMember(page, /^MF\s/);
  await arrange(page, 'Group by', 'By AMCs/Issuer');
  await button(page, 'APPLY').click();
  await expect(text(page, worth(1, 'Marigold Mutual Fund'))).toBeVisible();
  // The order settles while the page is open. Both the sum of all funds and that of the one house
  // must follow, which shows that the grouping outlived the night.
  const order = orders.find(({ ClientId, TransactionStatus }) => ClientId === 101 && TransactionStatus === 'Pending')!;
  order.TransactionStatus = 'Settled';
  await sleep();
  await expect(text(page, worth(1))).toBeVisible();
  await expect(text(page, worth(1, 'Marigold Mutual Fund'))).toBeVisible();

  order.TransactionStatus = 'Pending';
  await page.getByRole('tab', { name: 'Orders' }).click();
  await expect(text(page, 'Pending')).toBeVisible();
  order.TransactionStatus = 'Settled';
  await sleep();
  await expect(text(page, 'Pending')).toHaveCount(0);
  await button(page, 'Back').click();
  await button(page, 'Back').click();

  await openMember(page, /^Stocks\s/);
  await arrange(page, 'View by', 'By Category/Industry', 'Metals');
  await button(page, 'APPLY').click();
  await expect(text(page, '1 Stock')).toBeVisible();
  // The total counts all stocks although only Metals is listed, so every price doubles. The count
  // of one stock afterwards shows that the filter was kept.
  for (const one of stocks()) one.security = { ...one.security, price: one.security.price * 2 };
  await sleep();
  await expect(text(page, worth(2))).toBeVisible();
  await expect(text(page, '1 Stock')).toBeVisible();
  const [metals] = holdings().filter(({ row }) => row.ClientId === 101 && row.FundClassName === 'Metals');
  await expect(text(page, rupees(metals.row.CurrentValue!))).toBeVisible();
  // stocks() returns an array of its own, so taking items out of positions does not disturb the
  // loop.
  for (const one of stocks()) positions.splice(positions.indexOf(one), 1);
  await sleep();
  await expect(text(page, 'Stocks not found')).toBeVisible();
  await button(page, 'Back').click();
  await button(page, 'Back').click();

  await text(page, 'View Analysis').click();
  const shares = async () => (await text(page, /^[\d.]+%$/).allInnerTexts()).join();
  await expect.poll(shares).not.toBe('');
  const before = await shares();
  positions
    .find(({ ClientId, security }) => ClientId === 101 && security.type === 5)!
    .trades.push({ days: 0, type: 'BUY', units: 1e7, amount: 1e7 });
  await sleep();
  await expect.poll(shares).not.toBe(before);
});

test('prices that change with every answer take nothing out of the hands of the client', async ({ page, backEnd, signIn }) => {
  const { holdings, positions } = backEnd.data;
  // The former function was taken out above, so the new one calls that and not itself. Prices rise
  // before each answer: 100 becomes 100.01, then about 100.02.
  backEnd.data.holdings = daysAgo => {
    for (const one of positions) one.security = { ...one.security, price: one.security.price * 1.0001 };
    return holdings(daysAgo);
  };
  const rest = async () => {
    // Starts at -1 so that the pause happens at least once. With 5 requests before a pause and 7
    // after it, the loop goes on; with 7 and 7 it ends. A page that never stops asking would hold
    // it until the test times out.
    for (let before = -1; before !== backEnd.requests.length; await page.waitForTimeout(1200)) before = backEnd.requests.length;
  };
  await openAsFamily(page, signIn);

  await page.getByRole('tab', { name: 'Portfolio', exact: true }).click();
  await rest();
  backEnd.next({ path: SUMMARY }); // what the goal is made of
  backEnd.next({ path: SUMMARY, after: 800 }); // the total comes after the goals
  await button(page, /^Retirement - /).click();
  await rest();
  await expect(page.getByRole('heading', { name: /^Retirement - / })).toBeVisible();
  await page.keyboard.press('Escape');

  await openMember(page, /^MF\s/);
  await arrange(page, 'Group by', 'By AMCs/Issuer');
  await button(page, 'APPLY').click();
  await rest();
  await expect(button(page, 'Marigold Mutual Fund')).toBeVisible();
  await button(page, 'Back').click();
  await button(page, 'Back').click();

  await openMember(page, /^Stocks\s/);
  await arrange(page, 'View by', 'By Category/Industry', 'Metals');
  // Nothing is applied yet: answers may come in while the sheet is open, and the choice in it must
  // survive them.
  await rest();
  await expect(page.getByRole('radio', { name: 'Metals' })).toBeChecked();
  await button(page, 'APPLY').click();
  await expect(text(page, '1 Stock')).toBeVisible();
});

/** Runs in the page, which then gets every amount as a text. */
function readTexts() {
  /** What tells which, what kind and how many is no amount. */
  const NO_AMOUNT = /(id|type|status|total|exchange)$/i;
  /** What pages and ways on depend on may come as a text as well. */
  const KINDS = /^(ProductTypeId|PaymentModeId|PaymentStatus)$/;
  // KINDS wins over NO_AMOUNT: a ProductTypeId of 5 becomes a text, a ClientId of 101 stays a
  // number, a CurrentValue becomes a text. JSON.parse also passes list entries through here, named
  // by their index.
  const asText = (name: string, value: unknown) =>
    typeof value === 'number' && (KINDS.test(name) || !NO_AMOUNT.test(name)) ? String(value) : value;

  const ask = window.fetch;
  window.fetch = async (...request) => {
    const answer = await ask(...request);
    // A body can be read only once, so a clone is read and the answer itself can still be handed
    // on. The new Response takes its status and headers from it.
    const text = answer.headers.get('content-type')?.includes('json') && (await answer.clone().text());
    return text ? new Response(JSON.stringify(JSON.parse(text, asText)), answer) : answer;
  };
}

const back = (page: Page) => button(page, 'Back').last().click();
/** A way through a day, each page from where the one before it led. */
const DAY: [name: string, open: (page: Page) => Promise<void>][] = [
  ['the dashboard', page => button(page, 'View more').click()],
  ['the goals', page => page.getByRole('tab', { name: 'Portfolio', exact: true }).click()],
  [
    'the halves',
    async page => {
      await total(page).click();
      await text(page, 'External Portfolio').waitFor();
    },
  ],
  [
    'the analysis',
    async page => {
      await page.keyboard.press('Escape');
      await text(page, 'View Analysis').click();
    },
  ],
  [
    'the deposits',
    async page => {
      await back(page);
      await deposits(page).click();
    },
  ],
  [
    'the funds',
    async page => {
      await back(page);
      await button(page, /^MF\s/).click();
    },
  ],
  ['the SIPs', page => button(page, 'SIP Details').click()],
  [
    "a member's funds",
    async page => {
      await back(page);
      await button(page, 'Meera Kulkarni').click();
    },
  ],
  [
    'an order to be paid',
    async page => {
      await page.getByRole('tab', { name: 'Orders' }).click();
      await button(page, /Marigold Flexi Cap Fund.*Pending/).click();
      await button(page, /Reprocess/).waitFor();
    },
  ],
  [
    'a fund',
    async page => {
      await back(page);
      await page.getByRole('tab', { name: 'My Funds' }).click();
      await button(page, 'Tamarind Flexi Cap Fund (DG)').click();
    },
  ],
  ['its sale', page => button(page, 'SELL').click()],
  [
    'a fund on offer',
    async page => {
      // Four pages lie over the dashboard here: the sale, the fund, the member's funds and the
      // family's funds.
      for (let pages = 0; pages < 4; pages++) await back(page);
      await page.getByRole('tab', { name: 'Discover' }).click();
      await page
        .getByRole('button', { name: /^(?!Invest|Add).* Fund/ })
        .first()
        .click();
    },
  ],
];

/** All that the client reads, charts and fields too, when nothing is awaited or moves any more. */
async function read(page: Page) {
  // Ends when two readings 100 ms apart are equal. The accessibility snapshot adds what innerText
  // lacks, such as the values of fields.
  for (let before = ''; ; await page.waitForTimeout(100)) {
    await isQuiet(page);
    const now = (await page.locator('body').innerText()) + (await page.locator('body').ariaSnapshot());
    if (now === before) return now;
    before = now;
  }
}

test('a day on which every amount comes as a text reads like any other', async ({ page, browser, backEnd }) => {
  // Cards stay where they are when the site's list of them comes late. This one has nothing to move.
  backEnd.next({ path: 'Api/Site/GetSiteDisplayProductTypes', body: [{ ID: 1, Name: 'MF', DisplayName: 'MF' }], times: Infinity });
  // A page made this way has a context of its own, so the two share no storage or session.
  const other = await browser.newPage();
  await other.addInitScript(readTexts);
  const onBoth = <Result>(work: (page: Page) => Promise<Result>) => Promise.all([page, other].map(work));
  // signIn is the imported function here, not the fixture of the other tests, because it has to be
  // told which of the two pages to use.
  await onBoth(one => openAsFamily(one, userId => signIn(one, userId)));
  for (const [name, open] of DAY) {
    await onBoth(open);
    // Only the reading is repeated; opening again would press buttons that have already led on.
    await expect(async () => {
      const [numbers, texts] = await onBoth(read);
      expect(texts, name).toBe(numbers);
    }).toPass({ timeout: 20_000 }); // a banner may come later
  }
  await other.close();
});
