/*
 * Turns a banner's code and value into a description of what should happen, without doing it.
 * `CALLS` finds the function for the code, and `withDiscover` wraps those that need the user's
 * `IsMFRecommendation`. `redirectionHandle` carries the effect out.
 */
import type { Id } from '../../../core/api/endpoint';
import type { Route } from '../../../core/navigation/Navigation';
import type { AdsBannerItem } from '../../../core/utils/knowledgeCentre';
import { DISCOVER_TAB } from '../../../core/utils/tables';
import type { LoginUser } from '../../../session/records';

type Effect =
  /** Opens a tab or a page. */
  Route | { refuse: string } | { link: string } | { importStatement: true };
type User = Pick<LoginUser, 'IsMFRecommendation' | 'IsOnlineFD'>;
type Call = (value: string | null | undefined, user: User) => Effect | undefined;

/** What the editors wrote into a banner may be anything. */
function recordIn(json?: string | null): { ID?: Id } | undefined {
  try {
    // An absent value becomes an empty text, on which `JSON.parse` throws, so it ends in the
    // `catch` like broken JSON.
    const record = JSON.parse(json ?? '');
    // The first test is for the JSON text `null`, whose type is 'object' too; a bare number or
    // string fails the second.
    return record && typeof record === 'object' ? record : undefined;
  } catch {
    return undefined;
  }
}

const withDiscover =
  (then: Call): Call =>
  (value, user) =>
    user.IsMFRecommendation ? then(value, user) : { refuse: 'Discover Module is not available' };
const discover = (tab: keyof typeof DISCOVER_TAB) => () => ({ name: 'Discover', params: { type: DISCOVER_TAB[tab] } }) as const;

/**
 * In a `Map` an unknown code finds nothing, whereas a plain object would also answer to inherited
 * names such as `constructor`.
 */
const CALLS = new Map<string, Call>([
  ['MFS', withDiscover(discover('SCREENER'))],
  ['MFT', withDiscover(discover('THEME_FUND_WISE'))],
  [
    'SFD',
    withDiscover((_value, { IsOnlineFD }) =>
      IsOnlineFD ? discover('FIXED_DEPOSITE')() : { refuse: 'Fixed Deposit Module is not available' },
    ),
  ],
  [
    'MFSP',
    json => {
      // An `ID` of 0 or an empty one counts as missing, and the slide then leads nowhere.
      const ID = recordIn(json)?.ID;
      return ID ? { name: 'MfInvestDetails', params: { MfInfo: { value: ID } } } : undefined;
    },
  ],
  [
    'MFTP',
    (json, user) => {
      const selectedTheme = recordIn(json);
      // The record is read before the flag is asked, so a slide with a broken value stays silent
      // instead of refusing the user.
      return selectedTheme && withDiscover(() => ({ name: 'ThemeDetail', params: { selectedTheme } }))(json, user);
    },
  ],
  ['RP', () => ({ name: 'InsertRiskProfile' })],
  ['R', () => ({ name: 'Reports' })],
  ['MFC', () => ({ importStatement: true })],
  ['L', address => (/^https?:\/\//i.test(address ?? '') ? { link: address! } : undefined)],
]);

/** What a press on a slide leads to; nothing when the slide only informs, or says it wrongly. */
export const callToAction = ({ CtaCode, CtaSubValue }: AdsBannerItem, user: User) => CALLS.get(CtaCode ?? '')?.(CtaSubValue, user);
