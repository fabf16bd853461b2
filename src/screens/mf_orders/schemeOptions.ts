import { i18Key } from '../../i18n';

/** What becomes of a scheme's earnings. `value` and `code` are the back end's words for it. */
export const SCHEME_OPTIONS = [
  { label: i18Key.GROWTH, value: 'Growth', code: '' },
  { label: i18Key.DIVIDEND_PAYOUT, value: 'Dividend', code: 'N' },
  { label: i18Key.DIVIDEND_REINVEST, value: 'Dividend', code: 'Y' },
] as const;
export type SchemeOption = (typeof SCHEME_OPTIONS)[number];
