/*
 * Takes the client from the typed code to the imported statement and holds what the screen shows
 * meanwhile. The digits and the reference of their code are kept side by side, because they go out
 * together. Verifying moves the step from 'code' to 'retrieving', then to 'fetched', or back to
 * 'code' on failure. The check that goes along with the sending looks for a running import first
 * and at the log second.
 */
import { useState } from 'react';
import { currentState, dispatch } from '../../../core/store/current';
import { tellTrouble } from '../../../core/store/trouble';
import { useAsk } from '../../../core/store/useAsk';
import { useOneRun } from '../../../core/store/useOneRun';
import { useSendOnce } from '../../../core/store/useSendOnce';
import { i18Key, useTranslation } from '../../../i18n';
import { loginUser } from '../../../session/selectors';
import { useCountdown } from '../../../session/useCountdown';
import { home } from '../../../state/home/slice';
import { CONST } from '../../../theme/constants';
import { CODE_LENGTH } from '../../../theme/controls/CodeInput';
import { Popup } from '../../../theme/Popup';
import { lastImport } from '../requests';
import { importedToday } from './importedToday';
import { otpQuery } from './otpQuery';
import { importStatus } from './startImport';

/** From the code to the statement. `reference` is the one of the first code; each new code brings its own. */
export function useMFCentral(reference?: string) {
  const { t } = useTranslation();
  const ask = useAsk();
  const { run, isOpen } = useOneRun();
  const sendOnce = useSendOnce();
  const countdown = useCountdown(CONST.EXPIRED_TIME);
  const [request, setRequest] = useState(reference ?? '');
  const [code, setCode] = useState('');
  const [resending, setResending] = useState(false);
  const [step, setStep] = useState<'code' | 'retrieving' | 'fetched'>('code');

  async function resendOTP() {
    // The digits typed so far belong to the former code.
    setCode('');
    setResending(true);
    const sent = await ask(home.getMFCentralOtpRequest(otpQuery(currentState())));
    setResending(false);
    if (sent.ok) {
      if (sent.value.Data) setRequest(sent.value.Data);
      countdown.start(CONST.EXPIRED_TIME);
      Popup.success(t(i18Key.OTP_SUCEESS));
    } else tellTrouble(sent);
  }

  async function onVerify() {
    // Checked before the step changes: a code of the wrong length asks nothing and leaves the
    // screen as it is.
    if (code.length !== CODE_LENGTH) return Popup.error(t(i18Key.ENTER_OTP_MESSAGE));
    setStep('retrieving');
    const { SiteId, UserId } = loginUser(currentState()) ?? {};
    const query = { siteId: SiteId, otp: code, decryptcasrequest: request, ClientID: UserId };
    const statement = await run(() => sendOnce(home.getMFCentralCASRequest(query), isImported));
    if (!statement) return;
    // Set before the trouble is told, so the client is back at the code, with his digits still
    // there.
    setStep(statement.ok ? 'fetched' : 'code');
    if (!statement.ok) return tellTrouble(statement);
    if (!isOpen.current) Popup.success(t(i18Key.SUCCESSFULLY_FETCHED_MSG)); // it takes long, and he has not waited for it
  }

  return { step, code, setCode, timeLeft: countdown.left, resending, resendOTP, onVerify };
}

/** Whether the client's statement is being imported, or has been already. */
async function isImported() {
  const check = await dispatch(importStatus());
  // `Number` takes a status of 1 or '1' alike. A missing one becomes NaN, which is not above 0, so
  // the log decides then, as it does after a failed check.
  if (check.ok && Number(check.value?.Status) > 0) return true;
  // The log in the store may be older than this import, so it is fetched anew before it is read.
  await dispatch(lastImport());
  return importedToday(currentState());
}
