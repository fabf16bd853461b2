import { currentState } from '../core/store/current';
import { getClientMasterData } from '../core/utils/clientMaster';
import { EXCHANGE_IDS } from '../core/utils/status';
import type { ClientDetail, ClientMasterDocument } from './openingRecords';
import { siteRecord } from './selectors';

type Typed = Parameters<typeof getClientMasterData> extends [unknown, ...infer Rest] ? Rest : never;

/** The record with which account opening begins: what the back end knows of the client, under what he has just typed. */
export function clientRecord(
  detail: ClientDetail | null | undefined,
  ...typed: Typed
): ClientMasterDocument & ReturnType<typeof getClientMasterData> {
  const record = getClientMasterData(detail, ...typed);
  if (siteRecord(currentState())?.ExchangeId !== EXCHANGE_IDS.MFU) return record;
  // MF Utility wants the birth date of every nominee, not of minors alone.
  const ClientNomineeMappings = record.ClientNomineeMappings.map((nominee, at) => ({
    ...nominee,
    DOB: detail?.ClientNomineeMapping?.[at].DOB,
  }));
  return { ...record, ClientNomineeMappings };
}
