import type { Id } from '../core/api/endpoint';
import { isSameText } from '../core/utils/texts';
import type { ClientDetail } from './openingRecords';

/**
 * What the back end has found of a client, unless it is a relative's. It looks by name, address and number, and a family may share the
 * last two: a record is his when one of the fields that tell him from the others says so. A son may have his father's name, but
 * nobody another one's PAN: where there is one, the name tells nothing.
 */
export function ownDetail(found: ClientDetail | null | undefined, his: { PANNO?: string | null; CLIENTNAME?: string; ClientId?: Id }) {
  const client = found?.ClientMaster?.[0];
  const known = client?.PANNO ? { ...his, CLIENTNAME: undefined } : his;
  const isHis = !client || Object.entries(known).some(([field, value]) => value && isSameText(client[field], value));
  return isHis ? found : undefined;
}
