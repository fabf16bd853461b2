/*
 * Holds the state of the nominee step: the choice, the rows, and whether a PIN code is being
 * looked up. The first values come from the client's record; edits then stay in this local state
 * until `goOn` checks the rows and hands them to `step.save`. Rows are addressed by their index,
 * and updates start from the newest rows, so one edit does not drop another.
 */
import { useState } from 'react';
import { navigate } from '../../../core/navigation/Navigation';
import { currentState } from '../../../core/store/current';
import { rowsOf } from '../../../core/store/fields';
import { useSelector } from '../../../core/store/hooks';
import { tellTrouble } from '../../../core/store/trouble';
import { OVERTAKEN, useAsk } from '../../../core/store/useAsk';
import { i18Key, useTranslation } from '../../../i18n';
import { siteRecord } from '../../../session/selectors';
import { session } from '../../../session/slice';
import { useAfterPress } from '../../../theme/controls/useAfterPress';
import { Popup } from '../../../theme/Popup';
import { indiaIn } from '../india';
import { registration } from '../registration';
import { useMasterList } from '../useMasterList';
import { useSaveStep } from '../useSaveStep';
import { nomineeFault } from './nomineeFault';
import { newNominee, nomineeMappings, nomineeRows, totalShare, withMinority, type NomineeRow } from './nomineeRows';
import { numberedText } from './numberedText';

const PIN_LENGTH = 6;

/** The client's nominees, whose shares make a hundred per cent. */
export function useNominees() {
  const { t } = useTranslation();
  const ask = useAsk();
  const record = useSelector(({ Auth }) => Auth.clientMasterData);
  const exchange = useSelector(state => siteRecord(state)?.ExchangeId);
  // The steps before this one have loaded these two.
  const states = useMasterList(session.getStateCodeRequest, rowsOf(useSelector(({ Auth }) => Auth.stateData)));
  const countries = useMasterList(session.getCountryCodeRequest, rowsOf(useSelector(({ Auth }) => Auth.countryData)));
  const india = indiaIn(countries.rows);

  // Anything but "Y" in the record, or no record at all, starts as "N".
  const [choice, setChoice] = useState<'Y' | 'N'>(record?.NOMINEE_Opt === 'Y' ? 'Y' : 'N');
  // Runs on the first render only, so a later change of the record, exchange or country list does
  // not refill the form.
  const [rows, setRows] = useState(() => nomineeRows(record, exchange, india));
  const [locating, setLocating] = useState(false);
  // The state is read when the callback runs, not when the screen is drawn, so the registration is
  // built from the store as it is then.
  const step = useSaveStep('Signature', () => navigate('Signature', { data: registration(currentState()) }));
  // Shares of 60 and 30 leave room for another nominee; 60 and 40 do not.
  const canAdd = choice === 'Y' && totalShare(rows) < 100;

  // Replaces the row at `index` and keeps the other row objects; an index that does not exist
  // changes nothing.
  const update = (index: number, to: (row: NomineeRow) => NomineeRow) =>
    setRows(before => before.map((row, at) => (at === index ? to(row) : row)));
  const change = (index: number, part: Partial<NomineeRow>) => update(index, row => ({ ...row, ...part }));

  const afterPress = useAfterPress();
  const add = () => afterPress(() => canAdd && setRows(before => [...before, newNominee(exchange, india)]));

  /** A PIN code tells the state and the city; those of another one would be wrong. */
  async function changePinCode(index: number, pinCode: string) {
    const isWhole = pinCode.length === PIN_LENGTH;
    // State and city are emptied before the look-up, so a PIN code that is not found leaves them
    // blank instead of keeping the old place. Five digits change only the code itself.
    change(index, { nominee_pincode: pinCode, ...(isWhole && { nominee_state_id: '', nominee_city: '' }) });
    if (!isWhole) return;
    setLocating(true);
    const found = await ask(session.getPincodeDataRequest({ params: { pinCode } }));
    // Leaves `locating` set, because the newer question is still waiting and will clear it.
    if (found === OVERTAKEN) return;
    setLocating(false);
    const place = found.ok && found.value?.IsSuccess === true ? found.value : undefined;
    // What the answer lacks becomes empty text, which `nomineeFault` then reports as missing.
    if (place) change(index, { nominee_state_id: place.StateList?.[0]?.ID ?? '', nominee_city: place.data?.DistrictName ?? '' });
    if (!found.ok) tellTrouble(found, t(i18Key.PINCODE_NOT_EXIST));
  }

  function goOn() {
    const fault = choice === 'Y' ? nomineeFault(rows, exchange) : undefined;
    if (fault) return Popup.error(numberedText(t, fault.says, fault.number));
    // On "N" the rows are neither checked nor saved, and the record gets an empty list.
    const ClientNomineeMappings = choice === 'Y' ? nomineeMappings(rows) : [];
    return step.save({ record: { ClientNomineeMappings, NOMINEE_SOA: choice, NOMINEE_Opt: choice } });
  }

  return {
    exchange,
    states: states.rows,
    countries: countries.rows,
    choice,
    setChoice,
    rows,
    change,
    changePinCode,
    // The exchange decides whether an adult keeps his birth date: he does at MF Utility only.
    setMinor: (index: number, isMinor: boolean) => update(index, row => withMinority(row, isMinor, exchange)),
    canAdd,
    add,
    remove: (index: number) => setRows(before => before.filter((_, at) => at !== index)),
    lists: [states, countries],
    waiting: locating || step.saving,
    goOn,
  };
}

export type Nominees = ReturnType<typeof useNominees>;
