import type { ClientTradingRow } from '../../../core/api/families/orders';
import { appInfo } from '../../../core/platform/appInfo';
import { currentState } from '../../../core/store/current';
import { rowsOf } from '../../../core/store/fields';
import { i18Key, i18n } from '../../../i18n';
import { siteRecord } from '../../../session/selectors';
import { CONST } from '../../../theme/constants';

/** Marks an account that trades shares. */
export const SHARES = 'OB';

/** The trading accounts that take orders of mutual funds, ready for a dropdown. */
export const usableAccounts = (accounts: readonly ClientTradingRow[]) =>
  accounts
    .filter(({ ExchangeId, ClientRegistrationCode }) => Number(ExchangeId) > 0 && ClientRegistrationCode !== SHARES)
    .map(account => ({
      ...account,
      label: account.TradeCode,
      value: account.ID,
      exchangeId: Number(account.ExchangeId),
      siteTransactionDetailId: account.SiteTransactionDetailsId,
      holdingType: account.Holding,
    }));

export type UCCOption = ReturnType<typeof usableAccounts>[number];

/** Why a client can't order: he has no trading account, or none that takes such orders. */
export function noAccountText() {
  const state = currentState();
  if (!rowsOf(state.Home.clientUccList).length) return i18n.t(i18Key.UCC_NOT_FOUND);
  const name = CONST.MAIN_SITE_ID ? appInfo.name : siteRecord(state)?.CompanyName;
  return `${i18n.t(i18Key.UCC_INACTIVE)} ${name ?? ''}`;
}
