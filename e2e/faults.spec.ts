/*
 * Walks through the app by buttons and tabs, lets the back end answer badly at the end of each
 * way, and checks that the page shows no words of the script engine, throws nothing and still
 * leads home. ROADS drives it: each area becomes one test, and its rows run one after another in
 * the same page. So each row has to reset the back end and return to the dashboard before the
 * next. The newcomer's rows take the same walk with good answers and expect to read that nothing
 * is there.
 */
import type { Page } from '@playwright/test';
import { expect, openAsFamily, test } from './fixtures.ts';

/** What every request of a page gets. */
const FAILS = { status: 500 };
const DOWN = { status: 503 };
const NULL = { body: null };
const EMPTY = { body: {} };
const TEXT = { body: 'Sign in' };
/** Lists under all the names that the back end has for them, each with a row that says nothing. */
const BLANK = {
  body: { statusCode: 1, StatusCode: 1, IsSuccess: true, Total: 1, Model: [{}], Data: [{}], data: { Model: [{}], Result: [{}] } },
};
/**
 * A bare list without a wrapper: a field read from the first row is undefined, and reading one
 * from the second throws.
 */
const ROWS = { body: [{}, null] };
/** The true records, with null in their fields. */
const SPARSE = { isSparse: true };
/** Nothing is wrong. */
const FINE = {};

type Row = [fault: object, ...presses: (string | RegExp)[]];
const MF = /^MF\b/;
const HERS = [MF, 'Meera Kulkarni'];
const FUND = [...HERS, /^Tamarind Flexi Cap/];
/**
 * Both a key of ROADS and the mark by which the test knows to empty the lists.
 */
const NEWCOMER = 'a client who owns nothing';

/** Each page of the app with one fault, which begins with the last press on the way there. */
const ROADS: Record<string, Row[]> = {
  dashboard: [
    [FAILS, 'Assets'],
    [NULL, 'Products'],
    [BLANK, 'Portfolio'],
    [ROWS, 'Sectors'],
    [EMPTY, 'Securities'],
    [DOWN, 'Tags'],
    [FAILS, 'Family'],
    [FAILS, /^Rohan Kulkarni, /],
    [ROWS, 'View Analysis'],
    [FAILS, 'View Analysis'],
    [SPARSE, 'Assets'],
    [SPARSE, 'Securities'],
    [SPARSE, 'View Analysis'],
    [NULL, /^Import MF Holding/],
  ],
  funds: [
    [FAILS, MF],
    [BLANK, ...HERS],
    [FAILS, ...HERS, 'Orders'],
    [NULL, ...HERS, 'Transactions'],
    [NULL, ...HERS, 'Invest'],
    [NULL, ...HERS, 'Orders', /Marigold Flexi Cap Fund.*Pending/],
    [EMPTY, ...HERS, 'SIP Details'],
    [SPARSE, MF],
    [SPARSE, ...HERS, 'Orders'],
    [SPARSE, ...HERS, 'Transactions'],
    [SPARSE, ...HERS, 'SIP Details'],
    [SPARSE, ...HERS, 'Orders', /Marigold Flexi Cap Fund.*Pending/],
  ],
  'a fund': [
    [FAILS, ...FUND],
    [FAILS, ...FUND, 'Folios'],
    [NULL, ...FUND, 'Transactions'],
    [ROWS, ...FUND, 'BUY'],
    [NULL, ...FUND, 'SIP'],
    [FAILS, ...FUND, 'SELL'],
    [BLANK, ...FUND, 'Switch'],
    [SPARSE, ...FUND, 'Folios'],
    [SPARSE, ...FUND, 'BUY'],
    [SPARSE, ...FUND, 'SIP'],
  ],
  products: [
    [FAILS, /^Stocks ?₹/],
    [ROWS, /^Stocks ?₹/, 'Meera Kulkarni'],
    [BLANK, /^FD ?₹/, 'Meera Kulkarni'],
    [NULL, /^AIF ?₹/, 'Rohan Kulkarni'],
    [FAILS, /^AIF ?₹/, 'Rohan Kulkarni', /^Banyan/],
    [TEXT, /^PMS ?₹/],
    [FAILS, 'View more', /^Insurance/],
    [SPARSE, /^Stocks ?₹/],
    [SPARSE, /^AIF ?₹/, 'Rohan Kulkarni', /^Banyan/],
  ],
  'what is on offer': [
    [FAILS, 'Discover'],
    [ROWS, 'Discover', /^Peepal Small Cap/],
    [SPARSE, 'Discover', /^Peepal Small Cap/],
    [NULL, 'Discover', 'Search'],
    [EMPTY, 'Discover', /^Cart/],
    [NULL, 'Discover', 'Theme Fund Wise', 'Tax Saver'],
    [FAILS, 'Discover', 'Fixed Deposit'],
    [FAILS, 'Knowledge Center'],
    [ROWS, 'Knowledge Center', 'Guides'],
    [EMPTY, 'Knowledge Center', 'Blogs', 'Start small, start now'],
    [SPARSE, 'Knowledge Center', 'Blogs', 'Start small, start now'],
    [SPARSE, 'Knowledge Center'],
  ],
  profile: [
    [FAILS, 'Profile', 'Personal Information'],
    [NULL, 'Profile', 'Contact Information'],
    [FAILS, 'Profile', 'Investment Account'],
    [DOWN, 'Profile', 'RM Details'],
    [BLANK, 'Profile', 'Mandate'],
    [FAILS, 'Profile', 'Mandate', 'Add Mandate'],
    [ROWS, 'Profile', 'Reports'],
    [TEXT, 'Profile', 'Risk Profiles'],
    [NULL, 'Profile', 'Risk Profiles', 'Create Risk Profile'],
    [SPARSE, 'Profile', 'Contact Information'],
    [SPARSE, 'Profile', 'Investment Account'],
    [SPARSE, 'Profile', 'Mandate'],
    [SPARSE, 'Profile', 'Risk Profiles'],
  ],
  [NEWCOMER]: [
    [FINE, 'Portfolio'],
    [FINE, 'View Analysis'],
    [FINE, MF],
    [FINE, MF, 'SIP Details'],
    [FINE, 'View more', /^Insurance/],
    [FINE, 'Discover', /^Cart/],
    [FINE, 'Knowledge Center', 'Blogs'],
    [FINE, 'Profile', 'Mandate'],
    [FINE, 'Profile', 'Risk Profiles'],
  ],
};

/**
 * Takes buttons and tabs alike, so a row of ROADS need not say which. Of several visible matches
 * the last in the document counts.
 */
const seen = (page: Page, name: string | RegExp) =>
  page
    .getByRole('button', { name, exact: true })
    .or(page.getByRole('tab', { name, exact: true }))
    .filter({ visible: true })
    .last();
const TROUBLE = /went wrong|Try again/;
const NOTHING = /No data Found!|not found|is empty|has no mandate|lacks a risk profile/;
/** What the script engine writes where a text or a number is missing. */
const ENGINE = /undefined|\bnull\b|NaN|Invalid Date|\[object|is not a function|Cannot read/;

/** Goes back as a client does: by what the page offers. */
async function goHome(page: Page) {
  const home = page.getByRole('tab', { name: 'Home', exact: true }).filter({ visible: true });
  const layer = page.getByRole('dialog');
  // Each attempt takes one step and then looks for the greeting; if that is missing, the next
  // attempt goes a step further. From two pages deep the first presses Back and the second presses
  // it again. The short timeouts keep a blocked step from using up the time.
  await expect(async () => {
    if (await layer.count()) await page.keyboard.press('Escape');
    else if (await home.count()) await home.click({ timeout: 500 });
    else {
      await expect(seen(page, 'Back')).toBeVisible({ timeout: 500 });
      // A sheet that is drawn up lies over it; then the device's own back leads on.
      await seen(page, 'Back')
        .click({ timeout: 500 })
        .catch(() => page.evaluate(() => history.back()));
    }
    await expect(layer).toHaveCount(0, { timeout: 500 });
    await expect(page.getByText(/^Welcome, /)).toBeVisible({ timeout: 500 });
  }).toPass();
}

for (const [area, roads] of Object.entries(ROADS)) {
  test(`one bad answer costs one sentence: ${area}`, async ({ page, backEnd, signIn }) => {
    test.slow();
    const { positions, orders, mandates, policies, riskProfiles, content } = backEnd.data;
    // splice(0) empties the lists in place; new arrays would leave the back end with the full
    // ones. It comes before the sign-in, so the first dashboard is bare already.
    if (area === NEWCOMER) [positions, orders, mandates, policies, riskProfiles, content].forEach(list => list.splice(0));
    const errors: string[] = [];
    page.on('pageerror', error => errors.push(error.message));
    // The browser itself writes Failed to load for a bad status, which the faults cause on
    // purpose. Other console errors count.
    page.on(
      'console',
      message => message.type() === 'error' && !message.text().startsWith('Failed to load') && errors.push(message.text()),
    );
    backEnd.next({ path: 'cms/get-top-5', body: [{ content: null }] }); // it recommends an article that has lost its content
    await openAsFamily(page, signIn);
    await expect(seen(page, MF)).toBeVisible();

    for (const [fault, ...presses] of roads) {
      await test.step(`${JSON.stringify(fault)} at ${presses.join(' › ')}`, async () => {
        for (const [at, name] of presses.entries()) {
          const button = seen(page, name);
          await expect(button).toBeVisible();
          // Set just before the last press, so that the pages on the way load as usual, and kept
          // for repeated requests until reset().
          if (at === presses.length - 1) backEnd.next({ path: '', times: Infinity, ...fault });
          await button.click();
        }
        await expect(page.locator('[role=status]:not([aria-hidden=true]) [role=progressbar]')).toHaveCount(0);
        // Compared by identity, so a row has to use FINE itself; another empty object would be
        // treated as a fault.
        if (fault === FINE) await expect(page.getByText(NOTHING).filter({ visible: true }).last()).toBeVisible();
        // Under a fault the page may say that something went wrong, but not in the engine's words.
        // With good answers it may not speak of trouble.
        expect(await page.locator('body').innerText()).not.toMatch(fault === FINE ? TROUBLE : ENGINE);
        // Comes before the way home, or the dashboard would get the bad answers too.
        backEnd.reset();
        await goHome(page);
        // The list is not cleared between rows, so an error that comes late, even on the way home,
        // still counts.
        expect(errors).toEqual([]);
      });
    }
  });
}
