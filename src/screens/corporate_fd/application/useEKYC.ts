import { useState } from 'react';
import type { EKYCAddress } from '../../../core/api/families/corporateFD';
import { useSelector } from '../../../core/store/hooks';
import { useAsk } from '../../../core/store/useAsk';
import { textOf } from '../../../core/utils/texts';
import { i18Key, useTranslation } from '../../../i18n';
import { siteId as siteIdOf } from '../../../session/selectors';
import { blacklist } from '../../../state/blacklist/slice';
import { Popup } from '../../../theme/Popup';
import type { Application } from './application';
import type { Change } from './useApplication';

const { VALIDATIONS } = i18Key;

/** Twelve digits, not all of them zero. */
export const isAadhaar = (number: string) => /^\d{12}$/.test(number) && Number(number) > 0;

/** Proves who the client is: a code is sent to the phone that belongs to his Aadhaar number. */
export function useEKYC({ aadhaar, client }: Application, change: Change) {
  const ask = useAsk();
  const { t } = useTranslation();
  const siteId = useSelector(siteIdOf) ?? '';
  const [fault, setFault] = useState<string>();
  const [hasFailed, setHasFailed] = useState(false);
  const [isSending, setIsSending] = useState(false);
  const [isVerifying, setIsVerifying] = useState(false);
  const [isCodeWrong, setIsCodeWrong] = useState(false);
  const [isCodeOpen, setIsCodeOpen] = useState(false);
  /** What the last code belongs to. */
  const [sent, setSent] = useState<{ aadhaar: string; TxnTime?: string | null; RefNo?: string | null }>();

  async function sendCode() {
    if (!isAadhaar(aadhaar)) return setFault(t(VALIDATIONS.ENTER_VALID_AADHAR_NUMBER));
    setFault(undefined);
    setHasFailed(false);
    setIsSending(true);
    const answer = await ask(blacklist.getOTPForEKYC({ params: { SiteID: siteId, AadharCardNo: aadhaar, PanNo: client?.PanNo ?? '' } }));
    setIsSending(false);
    setSent(answer.ok ? { aadhaar, ...answer.value.Success } : undefined);
    if (answer.ok) {
      setIsCodeOpen(true);
      return Popup.success(t(i18Key.OTP_SUCEESS));
    }
    setHasFailed(true);
    setFault(t(VALIDATIONS.ENTER_VALID_AADHAR_NUMBER));
    return Popup.error(t(VALIDATIONS.ENTER_VALID_AADHAR_NUMBER));
  }

  async function verifyCode(code: string) {
    if (!sent) return refuseCode(); // the last one could not be sent
    setIsVerifying(true);
    setIsCodeWrong(false);
    const answer = await ask(
      blacklist.verifyEKYCOTP({
        params: { SiteID: siteId, AadharCardNo: sent.aadhaar, TransactionsTime: sent.TxnTime, OTPNO: code, ReferenceNo: sent.RefNo },
      }),
    );
    setIsVerifying(false);
    if (!answer.ok) return refuseCode();
    const address = answer.value.Success ?? {};
    const line = (part: keyof EKYCAddress) => textOf(address[part]).trim();
    change(current => ({
      isAadhaarVerified: true,
      aadhaar: sent.aadhaar,
      client: current.client && {
        ...current.client,
        AddressLine1: line('House'),
        PinCode: line('Pincode'),
        Area: line('Locality'),
        City: line('District'),
        State: line('State'),
        Country: line('Country'),
      },
    }));
    return setIsCodeOpen(false);
  }

  function refuseCode() {
    setIsCodeWrong(true);
    Popup.error(t(VALIDATIONS.UNABLE_TO_VERIFY_OTP));
  }

  return {
    fault,
    setFault,
    hasFailed,
    isSending,
    sendCode,
    isVerifying,
    isCodeWrong,
    verifyCode,
    isCodeOpen,
    closeCode() {
      setIsCodeOpen(false);
      setIsCodeWrong(false);
    },
    enterAadhaar(number: string) {
      change({ aadhaar: number });
      if (number.length === 12) setFault(undefined);
    },
  };
}
