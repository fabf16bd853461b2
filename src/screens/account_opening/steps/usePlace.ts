import { useEffect, useEffectEvent, useRef, useState, type Dispatch, type SetStateAction } from 'react';
import { OVERTAKEN, useAsk } from '../../../core/store/useAsk';
import { Validator } from '../../../core/utils/Validator';
import type { ClientMasterDocument, DetailsRow } from '../../../session/openingRecords';
import { session } from '../../../session/slice';
import { openPlace, placeOf, withPinCode, type BasicForm } from './basicForm';

type Change = Dispatch<SetStateAction<BasicForm>>;

/** The city and the state of the form's PIN code, where the back end has not `taken` them already. */
export function usePlace(form: BasicForm, setForm: Change, taken: ClientMasterDocument | undefined, states: DetailsRow[]) {
  const ask = useAsk();
  const [locating, setLocating] = useState(false);
  const isAsked = useRef(!form.city || !form.state);
  /** What belongs to the PIN code, and goes with it. */
  const given = useRef(openPlace(form, form, taken));

  const locate = useEffectEvent(async () => {
    const pinCode = form.pincode.trim();
    if (!isAsked.current || !Validator.validatePincode(pinCode)) return;
    isAsked.current = false;
    setLocating(true);
    const found = await ask(session.getPincodeDataRequest({ params: { pinCode } }));
    if (found === OVERTAKEN) return;
    setLocating(false);
    if (!found.ok || found.value?.IsSuccess !== true || isAsked.current) return; // nobody knows it, or another one stands there now
    given.current = openPlace(placeOf(found.value.data, states), form, taken);
    setForm(before => ({ ...before, ...given.current }));
  });
  useEffect(() => {
    if (states.length) locate(); // a PIN code tells its state by name
  }, [form.pincode, states]);

  function changePinCode(pincode: string) {
    const last = given.current;
    isAsked.current = Object.keys(openPlace(form, { ...form, pincode }, taken)).length > 0;
    given.current = {};
    setForm(before => withPinCode(before, pincode, last));
  }

  return { locating, changePinCode };
}
