import { Navigation } from '../../../core/navigation/Navigation';

export type EndPageParams = {
  /** The client's PAN has an account at NSE already, and `tradeCode` is its number. */
  isIINAlready?: boolean;
  tradeCode?: string;
  /** Whether that account can be used. */
  isActive?: boolean;
};

/** The site whose clients sign in anew when their account is opened. */
const SITE_THAT_SIGNS_OUT = 3;

export function openEndPage(site: number | undefined, params?: EndPageParams) {
  if (site === SITE_THAT_SIGNS_OUT) Navigation.reset(0, [{ name: 'AccountReady', params }]);
  else Navigation.push('Congratulation', params);
}
