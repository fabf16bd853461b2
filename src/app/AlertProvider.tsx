import { useEffect, type ReactNode } from 'react';
import { dispatch } from '../core/store/current';
import { useSelector } from '../core/store/hooks';
import { setAlert } from '../session/actions';
import { Popup } from '../theme/Popup';
import { toasts } from '../theme/toasts';

const isSaid = (message: string) => toasts.current().here && toasts.current().toast?.message === message;

/**
 * Shows the session's alert as a toast, once however often it is raised, and clears it when the toast has gone. One that is raised
 * while the last toast slides away, as after a quick second try, is shown anew.
 */
export function AlertProvider({ children }: { children: ReactNode }) {
  const alert = useSelector(state => state.Auth.alert);

  useEffect(() => {
    if (!alert?.isShow || !alert.msg || isSaid(alert.msg)) return;
    const show = alert.type === 'error' ? Popup.error : Popup.success;
    show(alert.msg, () => dispatch(setAlert({ isShow: false, type: '', msg: '' })));
  }, [alert]);

  return children;
}
