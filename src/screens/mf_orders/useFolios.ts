import { useState } from 'react';
import type { Id } from '../../core/api/endpoint';
import { rowsOf } from '../../core/store/fields';
import { useLookUp } from '../../core/store/useLookUp';
import { invest } from '../../state/invest/slice';
import type { BuyMFInfo } from './openOrder';

/** The folios that an order can go into: the one of the holding, or those that the client has with the fund house. */
export function useFolios(clientId: Id, { AmcId, folioNumber, isExistingScheme }: BuyMFInfo, offersNew: boolean) {
  const ownFolio = folioNumber ?? '';
  const { answer, loading, retry } = useLookUp(
    isExistingScheme
      ? undefined
      : invest.getFolioNumberRequest({ params: { ClientId: clientId, OwnerId: AmcId }, isHideNewFolioItem: !offersNew }),
  );
  const [chosen, chooseFolio] = useState(ownFolio);
  const folios = rowsOf(answer);
  const folio = folios.find(({ FolioNo }) => FolioNo === chosen) ?? folios.at(0);

  /** `folio` is absent until it is known, and "" when the holding has none. */
  return { folios, folio: isExistingScheme ? ownFolio : folio?.FolioNo, chooseFolio, loading, retry };
}
