import { useState } from 'react';
import type { Id } from '../../core/api/endpoint';
import { rowsOf } from '../../core/store/fields';
import { useLookUp } from '../../core/store/useLookUp';
import { NEW_FOLIO } from '../../state/invest/calls/folios';
import { invest } from '../../state/invest/slice';
import type { BuyMFInfo } from './openOrder';

/** The folios that an order can go into: the one of the holding, or those that the client has with the fund house. */
export function useFolios(clientId: Id, { AmcId, folioNumber, isExistingScheme }: BuyMFInfo, offersNew: boolean) {
  const ownFolio = folioNumber ?? '';
  /** There is nothing to ask for: the order stays in its folio, or the fund house is not known. */
  const fixed = isExistingScheme ? ownFolio : AmcId ? undefined : NEW_FOLIO.FolioNo;
  const { answer, loading, retry } = useLookUp(
    fixed === undefined
      ? invest.getFolioNumberRequest({ params: { ClientId: clientId, OwnerId: AmcId }, isHideNewFolioItem: !offersNew })
      : undefined,
  );
  const [chosen, chooseFolio] = useState(ownFolio);
  const folios = rowsOf(answer);
  const folio = folios.find(({ FolioNo }) => FolioNo === chosen) ?? folios.at(0);

  /** `folio` is absent until it is known, and "" when the holding has none. */
  return { folios, folio: fixed ?? folio?.FolioNo, chooseFolio, loading, retry };
}
