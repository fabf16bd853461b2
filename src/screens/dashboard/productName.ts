import { i18Key, i18n } from '../../i18n';

/** What the grid calls a product type, by the back end's name for it. */
const KEYS = new Map([
  ['Stocks', i18Key.STOCKS],
  ['MF', i18Key.MF],
  ['Fixed Deposit', i18Key.FD],
  ['AIF', i18Key.AIF_TITLE],
  ['PMS', i18Key.PMS],
  ['Private Equity', i18Key.PE_TITLE],
  ['Corporate Bonds', i18Key.CB],
  ['NCD', i18Key.NCD],
  ['P2P', i18Key.P2P_TITLE],
  ['SGB', i18Key.SGB_TITLE],
  ['NPS', i18Key.NPS_TITLE],
  ['Market Linked Debentures', i18Key.MLD],
  ['International Equities', i18Key.IE_TITLE],
  ['G Secs', i18Key.GSEC_TITLE],
  ['Government Bonds', i18Key.GOVBONDS_TITLE],
  ['Structured Product - MLD', i18Key.STRUCTURE_MLD_TITLE],
  ['Insurance', i18Key.INSURANCE],
  ['Unlisted Equity', i18Key.UE_TITLE],
]);

/** One site has its own names for some of them. */
export const SITE_WITH_OWN_NAMES = 3;
const OWN_KEYS = new Map<string, string>([
  ['Fixed Deposit', i18Key.FIXED_DEPOSITE],
  ['Corporate Bonds', i18Key.BONDS],
  ['SGB', 'Bank'],
  ['Insurance', i18Key.INS],
  ['Unlisted Equity', i18Key.UNLISTED_EQ],
]);

/** A product type's name in the client's language; one that is not known stands as it is. */
export function getLanguageValue(name: string, site: number | undefined) {
  const key = (site === SITE_WITH_OWN_NAMES && OWN_KEYS.get(name)) || KEYS.get(name);
  return key ? i18n.t(key) : name;
}
