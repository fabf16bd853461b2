import { useRef, useState } from 'react';
import { dispatch } from '../../../core/store/current';
import { Validator } from '../../../core/utils/Validator';
import { i18Key } from '../../../i18n';
import { session } from '../../../session/slice';
import { isFilled, panFaults, registerFaults, type PanFaults, type PanForm } from './panFaults';

/** What is wrong with the form, as far as the client can see for himself, and then as the register of PANs sees it. */
export function usePanCheck(form: PanForm) {
  const [faults, setFaults] = useState<PanFaults>({});
  const checked = useRef(form);
  /** The check on its way, if there is one. */
  const running = useRef<Promise<boolean>>(undefined);
  /** Something was typed since the last check. */
  const isNew = () => checked.current !== form;

  async function askRegister() {
    const { name: Name, pan, dob: Dob } = form;
    const answer = await dispatch(session.validatePANRequest({ data: { IdNo: pan, Name, Dob, UniqueRequestId: pan } }));
    return answer.ok ? registerFaults(answer.value ?? {}) : { pan: i18Key.PAN_VALIDATION_ERROR };
  }

  async function find() {
    const found = panFaults(form) ?? (await askRegister());
    if (!isNew()) setFaults(found ?? {});
    return !found;
  }

  /** Whether nothing is wrong. */
  function check(): Promise<boolean> {
    if (!isNew() && running.current) return running.current;
    checked.current = form;
    const result = find().finally(() => {
      if (running.current === result) running.current = undefined;
    });
    return (running.current = result);
  }

  /** Checks what was typed before the client presses the button. */
  function checkEarly() {
    if (isNew() && isFilled(form)) void check();
  }

  function leave(field: keyof PanForm) {
    const text = form[field].trim();
    const isWrong = field === 'pan' && !Validator.validatePan(text);
    const fault = !text ? i18Key.VALIDATIONS.FIELD_REQUIRED : isWrong ? i18Key.VALIDATIONS.ENTER_VALID_PAN : undefined;
    if (fault || isNew()) setFaults(before => ({ ...before, [field]: fault }));
    if (!fault) checkEarly();
  }

  return { faults, check, checkEarly, leave };
}
