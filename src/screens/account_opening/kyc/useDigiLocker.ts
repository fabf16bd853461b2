/*
 * Leads from a request for DigiLocker to answers for the client's record. The back end either has
 * his DigiLocker already, and the data is fetched at once, or gives the address of a consent page,
 * which the caller shows while consentPage is set. The redirect from that page goes to consented,
 * which has its code exchanged and then fetches the data. The hook keeps no data itself: onFetched
 * gets it. Every failure on the way ends in a popup or in tellTrouble.
 */
import { useRef, useState } from 'react';
import { currentState } from '../../../core/store/current';
import { tellTrouble } from '../../../core/store/trouble';
import { useAsk } from '../../../core/store/useAsk';
import { i18Key, useTranslation } from '../../../i18n';
import type { AddressFields, ClientFields } from '../../../session/openingRecords';
import { loginUser, siteRecord } from '../../../session/selectors';
import { session } from '../../../session/slice';
import { Popup } from '../../../theme/Popup';
import type { Answers } from '../record';
import type { Redirect } from './DigiLockerModal';

const FETCHED = 200;
const NO_DATA = 'We are not able to fetch data from DigiLocker. Please try again!';

/**
 * Drops empty values, so a field that DigiLocker doesn't know is absent from the answers instead
 * of blank: { GENDER: 'F', Father_SpouseName: '' } becomes { GENDER: 'F' }.
 */
const given = <Fields extends object>(fields: Fields) => Object.fromEntries(Object.entries(fields).filter(([, value]) => value)) as Fields;

/** Fetches what DigiLocker knows of a client, once he has consented, as answers for his record. */
export function useDigiLocker(onFetched: (answers: Answers) => Promise<void>) {
  const { t } = useTranslation();
  const ask = useAsk();
  const [fetching, setFetching] = useState(false);
  const [consentPage, setConsentPage] = useState<string>();
  // A ref, not state, because it must change at once: a second redirect can arrive before the next
  // render and would still see the old state.
  const consenting = useRef(false);

  async function start() {
    const state = currentState();
    const allowed = await ask(
      session.getCodeForDigiLockerRequest({ clientId: loginUser(state)?.UserId, siteId: siteRecord(state)?.SiteId }),
    );
    if (!allowed.ok) return tellTrouble(allowed, allowed.message || t(i18Key.DIGILOCAKER_PROCESS_ERROR));
    const { URL, IsDigiLockerExist } = allowed.value ?? {};
    if (IsDigiLockerExist === true) return fetchData();
    if (!URL) return Popup.error(t(i18Key.DIGILOCAKER_PROCESS_ERROR));
    consenting.current = true;
    setConsentPage(URL);
  }

  // Serves both the client who gives up and the redirect that has come; after either, further
  // redirects are ignored.
  function close() {
    consenting.current = false;
    setConsentPage(undefined);
  }

  async function consented({ code = '', state = '', jti = '' }: Redirect) {
    if (!consenting.current) return; // a page can tell of its address more than once
    // This comes before the first await, so that a repeated redirect can't have the same code
    // exchanged twice.
    close();
    setFetching(true);
    const exchanged = await ask(session.getAccessTokenForDigiLockerRequest({ params: { code, state, jti } }));
    if (exchanged.ok && exchanged.value?.StatusCode === FETCHED) {
      Popup.success(t(i18Key.DIGILOCAKER_SUCCESS));
      // The fetching flag stays up from the exchange into fetchData, which lowers it; only a
      // failed exchange lowers it here.
      return fetchData();
    }
    setFetching(false);
    if (exchanged.ok) Popup.error(t(i18Key.DIGILOCAKER_ERROR));
    else tellTrouble(exchanged, t(i18Key.DIGILOCAKER_ERROR));
  }

  async function fetchData() {
    setFetching(true);
    const found = await ask(session.getClientForDigiLockerRequest({ clientId: loginUser(currentState())?.UserId }));
    setFetching(false);
    if (!found.ok) return tellTrouble(found, found.message || NO_DATA);
    const result = found.value?.Result;
    if (!result) return Popup.error(NO_DATA);
    return onFetched({
      client: given<ClientFields>({ Father_SpouseName: result.Father_SpouseName, GENDER: result.GENDER }),
      address: given<AddressFields>({
        Address: result.CORRESPONDENCEADDRESS1,
        City: result.CORRESPONDENCECITY,
        Pincode: result.CORRESPONDENCEPINCODE,
        StateId: result.StateCode,
      }),
    });
  }

  return { start, close, consented, consentPage, fetching };
}
