import type { RouteName } from '../../../core/navigation/Navigation';
import type { AdsBannerItem } from '../../../core/utils/knowledgeCentre';
import { DISCOVER_TAB } from '../../../core/utils/tables';
import type { LoginUser } from '../../../session/records';

type Effect =
  /** A tab or a page. */
  | { open: RouteName; params?: object }
  | { refuse: string }
  | { link: string }
  | { importStatement: true };
type User = Pick<LoginUser, 'IsMFRecommendation' | 'IsOnlineFD'>;
type Call = (value: string | null | undefined, user: User) => Effect | undefined;

/** What the editors wrote into a banner may be anything. */
function recordIn(json?: string | null): Record<string, unknown> | undefined {
  try {
    const record = JSON.parse(json ?? '');
    return record && typeof record === 'object' ? record : undefined;
  } catch {
    return undefined;
  }
}

const withDiscover =
  (then: Call): Call =>
  (value, user) =>
    user.IsMFRecommendation ? then(value, user) : { refuse: 'Discover Module is not available' };
const discover = (type: number) => () => ({ open: 'Discover', params: { type } }) as const;

const CALLS = new Map<string, Call>([
  ['MFS', withDiscover(discover(DISCOVER_TAB.SCREENER))],
  ['MFT', withDiscover(discover(DISCOVER_TAB.THEME_FUND_WISE))],
  [
    'SFD',
    withDiscover((_value, { IsOnlineFD }) =>
      IsOnlineFD ? discover(DISCOVER_TAB.FIXED_DEPOSITE)() : { refuse: 'Fixed Deposit Module is not available' },
    ),
  ],
  [
    'MFSP',
    json => {
      const ID = recordIn(json)?.ID;
      return ID ? { open: 'MfInvestDetails', params: { MfInfo: { value: ID } } } : undefined;
    },
  ],
  [
    'MFTP',
    (json, user) => {
      const selectedTheme = recordIn(json);
      return selectedTheme && withDiscover(() => ({ open: 'ThemeDetail', params: { selectedTheme } }))(json, user);
    },
  ],
  ['RP', () => ({ open: 'InsertRiskProfile' })],
  ['R', () => ({ open: 'Reports' })],
  ['MFC', () => ({ importStatement: true })],
  ['L', address => (/^https?:\/\//i.test(address ?? '') ? { link: address! } : undefined)],
]);

/** What a press on a slide leads to; nothing when the slide only informs, or says it wrongly. */
export const callToAction = ({ CtaCode, CtaSubValue }: AdsBannerItem, user: User) => CALLS.get(CtaCode ?? '')?.(CtaSubValue, user);
