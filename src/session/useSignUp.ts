import { useEffect, useRef, useState } from 'react';
import { Navigation } from '../core/navigation/Navigation';
import { useSelector } from '../core/store/hooks';
import { tellTrouble } from '../core/store/trouble';
import { OVERTAKEN, useAsk } from '../core/store/useAsk';
import { useOneRun } from '../core/store/useOneRun';
import { joined } from '../core/utils/texts';
import { Validator } from '../core/utils/Validator';
import { i18Key, useTranslation } from '../i18n';
import { CONST } from '../theme/constants';
import { Popup } from '../theme/Popup';
import { becomeNewcomer } from './becomeNewcomer';
import { codeAddress, sendsToMobile } from './codeAddress';
import { session } from './slice';
import { useCountdown } from './useCountdown';

const { validateEmail, validateMobileNumber } = Validator;
const { VALIDATIONS } = i18Key;

const CODE_LENGTH = 6;
const MOBILE_LENGTH = 10;
/** Milliseconds without a key, after which an address counts as typed: on the way to the right one there are others that are valid. */
const TYPED = 800;

const EMPTY = { firstName: '', middleName: '', lastName: '', email: '', mobile: '', otp: '', referralCode: '' };
export type SignUpForm = typeof EMPTY;
type Checked = 'email' | 'mobile' | 'otp';

const lengthOf = (text: string) => text.trim().length;

/** The PAN step splits the name again. */
export const fullName = ({ firstName, middleName, lastName }: Pick<SignUpForm, 'firstName' | 'middleName' | 'lastName'>) =>
  joined([firstName, middleName, lastName].map(part => part.trim()));

export const isComplete = ({ firstName, lastName, email, mobile, otp }: SignUpForm) =>
  lengthOf(firstName) > 0 &&
  lengthOf(lastName) > 0 &&
  validateEmail(email) &&
  lengthOf(mobile) === MOBILE_LENGTH &&
  lengthOf(otp) === CODE_LENGTH;

/** The sign-up form. A code goes out as soon as both addresses are valid, and the client types no more. */
export function useSignUp(focusCode: () => void) {
  const { t } = useTranslation();
  const ask = useAsk();
  const [form, setForm] = useState(EMPTY);
  const [errors, setErrors] = useState<Partial<Record<Checked, string>>>({});
  const [sending, setSending] = useState(false);
  const { run, isRunning } = useOneRun();
  const countdown = useCountdown();
  const toMobile = useSelector(sendsToMobile);
  const { email, mobile, otp } = form;

  const setError = (field: Checked, error?: string) => setErrors(shown => ({ ...shown, [field]: error }));

  /** An address was changed since the last code. */
  const wantsCode = useRef(false);
  /** What comes next, unless the client goes on typing. */
  const next = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => {
    if (wantsCode.current && validateMobileNumber(mobile) && validateEmail(email)) next.current = setTimeout(sendOTP, TYPED);
    return () => clearTimeout(next.current);
  }, [form]);

  /** The form stays open meanwhile: nobody has pressed for this code, and who types on loses no letter of his address. */
  async function sendOTP() {
    clearTimeout(next.current);
    wantsCode.current = false;
    setSending(true);
    const sent = await ask(session.sendOTPRequest(codeAddress(email, mobile)));
    if (sent === OVERTAKEN) return undefined;
    setSending(false);
    if (!sent.ok) return tellTrouble(sent);
    if (sent.value.IsSuccess !== true) return Popup.error(t(i18Key.OTP_SEND_ERROR));
    if (!wantsCode.current) next.current = setTimeout(focusCode, 500);
    Popup.success(t(toMobile ? i18Key.OTP_SENT_MOBILE : i18Key.OTP_SENT_MAIL));
    countdown.start(CONST.EXPIRED_TIME);
  }

  async function verifyOTP() {
    clearTimeout(next.current);
    const verified = await ask(session.verifyOTPRequest({ ...codeAddress(email, mobile), otp }));
    if (verified.ok && verified.value.IsSuccess === true) await becomeNewcomer(verified.value.AccessToken);
    if (!verified.ok) return tellTrouble(verified, verified.message || t(i18Key.OTP_VERIFY_ERROR));
    if (verified.value.IsSuccess !== true) return Popup.error(t(i18Key.OTP_VERIFY_ERROR));
    Popup.success(t(i18Key.OTP_VERIFY_SUCESS));
    wantsCode.current = false;
    setForm(before => ({ ...before, otp: '' })); // it is used up
    Navigation.push('PanDetails', { name: fullName(form), email, mobile, referralCode: form.referralCode });
  }

  /** What a change of a field means for its error line. */
  const CHECKS: Record<Checked, (text: string) => void> = {
    email: text => validateEmail(text) && setError('email'),
    mobile: text =>
      setError('mobile', text.length === MOBILE_LENGTH && !validateMobileNumber(text) ? VALIDATIONS.INVALID_MOBILE_NO : undefined),
    otp: text => lengthOf(text) === CODE_LENGTH && setError('otp'),
  };

  function change(field: keyof SignUpForm, typed: string) {
    const text = ['email', 'otp', 'referralCode'].includes(field) ? typed.replaceAll(' ', '') : typed;
    if (field === 'email' || field === 'mobile') wantsCode.current = true;
    setForm(before => ({ ...before, [field]: text }));
    if (field in CHECKS) CHECKS[field as Checked](text);
  }

  function leave(field: keyof SignUpForm) {
    if (field === 'email' && !validateEmail(email)) setError('email', VALIDATIONS.ENTER_VALID_EMAIL);
    if (field === 'otp' && lengthOf(otp) !== CODE_LENGTH) setError('otp', VALIDATIONS.ENTER_VALID_OTP);
  }

  return {
    form,
    change,
    leave,
    errorOf: (field: keyof SignUpForm) => t(errors[field as Checked]),
    waiting: isRunning,
    sending,
    resendOTP: () => void run(sendOTP),
    verifyOTP: () => void run(verifyOTP),
    countdown: countdown.left,
    /** The address to which the code goes can be written to. */
    canSend: toMobile ? lengthOf(mobile) === MOBILE_LENGTH : validateEmail(email),
  };
}
