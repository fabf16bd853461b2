import { useState } from 'react';
import { goBack } from '../../core/navigation/Navigation';
import { currentState, dispatch } from '../../core/store/current';
import { tellTrouble } from '../../core/store/trouble';
import { useHeldRun } from '../../core/store/useHeldRun';
import { useSendOnce } from '../../core/store/useSendOnce';
import { i18Key, useTranslation } from '../../i18n';
import { loginUser } from '../../session/selectors';
import { session } from '../../session/slice';
import { Popup } from '../../theme/Popup';
import { passwordFault, type PasswordChange } from './passwordFault';
import { resetNavigationAndStore } from './resetNavigationAndStore';

/** The form of a new password. `isForced`: the old one has expired, and there is no way around a new one but out. */
export function usePasswordChange(isForced: boolean) {
  const { t } = useTranslation();
  const [typed, setTyped] = useState<PasswordChange>({ old: '', chosen: '', repeated: '' });
  const { run, isRunning } = useHeldRun();
  const sendOnce = useSendOnce();

  const leave = () => void (isForced ? resetNavigationAndStore() : goBack());

  async function submit() {
    dispatch(session.setIsCommonLoading()); // the dashboard had hidden every loader
    const fault = passwordFault(typed);
    if (fault) return Popup.error(t(fault));
    const { old: oldpassword, chosen: password } = typed;
    const request = session.resetPasswordRequest({ id: loginUser(currentState())?.UserId, oldpassword, password, usertype: 'c' });
    const credentials = currentState().Auth.userIdPassword;
    const holds = async () => credentials && (await dispatch(session.tryCredentialsRequest({ ...credentials, password }))).ok;
    const changed = await run(() => sendOnce(request, holds));
    if (!changed) return undefined;
    if (!changed.ok) return tellTrouble(changed);

    // The session renews itself with the stored credentials.
    if (credentials) dispatch(session.storeUserPassword({ ...credentials, password }));
    Popup.success(t(i18Key.RESET_PASSWORD_SUCCESS));
    return leave();
  }

  return {
    typed,
    type: (field: keyof PasswordChange) => (text: string) => setTyped(before => ({ ...before, [field]: text.replaceAll(' ', '') })),
    waiting: isRunning,
    submit,
    leave,
  };
}
