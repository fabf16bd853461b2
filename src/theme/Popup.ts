import Constants from 'expo-constants';
import { Platform } from 'react-native';
import { i18Key, i18n } from '../i18n';
import { Matrics } from './metrics';
import { toasts } from './toasts';

/** How far below the top edge a toast stands. */
export const topOffset = (Platform.OS === 'ios' ? Constants.statusBarHeight : 0) + Matrics.ms(35);

/** Messages come from the back end, which may send a record in the place of a text. That can't be drawn. */
const textIn = (message: unknown) => (typeof message === 'string' ? message : undefined);

/** The app's one way of telling a client that something succeeded or failed. `onHide` runs once, when the toast has gone. */
export const Popup = {
  success: (message?: string | null, onHide?: () => void) => toasts.show({ type: 'success', message: textIn(message), onHide }),
  /** Without a message it says that something went wrong. */
  error: (message?: string | null, onHide?: () => void) =>
    toasts.show({ type: 'error', message: textIn(message) || i18n.t(i18Key.ERROR_MSG), onHide }),
  /** Warnings are not shown. */
  warn: (_message?: string) => {},
};
