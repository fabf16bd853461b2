import { useEffect, useState } from 'react';
import { Navigation } from '../core/navigation/Navigation';
import { currentState, dispatch } from '../core/store/current';
import { useAsk } from '../core/store/useAsk';
import { useOneRun } from '../core/store/useOneRun';
import { nextTurn } from '../core/utils/nextTurn';
import { Storage } from '../core/utils/Storage';
import { i18Key, useTranslation } from '../i18n';
import { CONST } from '../theme/constants';
import { Popup } from '../theme/Popup';
import type { LoginParams } from './LoginParams';
import { reenter } from './reenter';
import { signIn } from './signIn';
import { session } from './slice';
import { useSiteData } from './useSiteData';

const withoutBlanks = (text: string) => text.replaceAll(' ', '');

/** The sign-in form: what was typed, and what pressing the button does. */
export function useSignIn({ isBack }: LoginParams = {}) {
  const { t } = useTranslation();
  const ask = useAsk();
  const [userId, setUserId] = useState('');
  const [password, setPassword] = useState('');
  const { run, isRunning } = useOneRun();
  const [refused, setRefused] = useState(false);
  useSiteData(isRunning);

  useEffect(() => {
    if (currentState().Auth.isCommonLoading === false) dispatch(session.setIsCommonLoading());
    Storage.getItem<string>(CONST.STORAGE.USERID).then(
      last => setUserId(typed => typed || last || ''),
      () => {},
    );
    if (!isBack) reenter().then(route => route && Navigation.reset(0, [route]));
  }, []);

  async function onLogin() {
    const typed = { userId: userId.trim(), password };
    if (!typed.userId) return Popup.error(t(i18Key.VALIDATIONS.ENTER_USER_ID));
    if (!password.trim()) return Popup.error(t(i18Key.VALIDATIONS.ENTER_PASSWORD));
    await run(async () => {
      const ending = await signIn(ask, typed);
      await nextTurn();
      if (ending === 'refused') setRefused(true);
      else if (ending === 'Dashboard') Navigation.reset(0, [{ name: ending }]);
      else if (ending) Navigation.navigate(ending, ending === 'Distributor' ? { email: userId } : undefined);
    });
  }

  return {
    userId,
    setUserId: (text: string) => setUserId(withoutBlanks(text)),
    password,
    setPassword: (text: string) => setPassword(withoutBlanks(text)),
    waiting: isRunning,
    refused,
    onLogin,
    onRefusalRead: () => setRefused(false),
  };
}
