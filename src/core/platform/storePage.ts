import { Platform } from 'react-native';
import { i18Key } from '../../i18n';
import { IMAGES } from '../../theme/images';
import { settings } from '../settings';
import { appInfo } from './appInfo';

const { playStore, appStore, appLookUp } = settings.services;

const googlePlay = {
  icon: IMAGES.PLAY_STORE,
  name: i18Key.GOOGLE_PLAY as string,
  refusal: 'Please manually update app from play store',
  /** The address of the app's page. */
  find: async (): Promise<string | undefined> => `${playStore}store/apps/details?id=${encodeURIComponent(appInfo.id)}`,
};

const apple: typeof googlePlay = {
  icon: IMAGES.APP_STORE,
  name: i18Key.APP_STORE,
  refusal: 'Please manually update app from app store',
  /** The store knows its apps by a number, which it tells. Undefined when it doesn't know this app. */
  async find() {
    const answer = await fetch(`${appLookUp}lookup?bundleId=${encodeURIComponent(appInfo.id)}`);
    const { results } = (await answer.json()) as { results?: { trackId?: number }[] };
    const id = results?.[0]?.trackId;
    return id ? `${appStore}app/id${id}` : undefined;
  },
};

/** The store that the app came from. */
export const storePage = Platform.OS === 'ios' ? apple : googlePlay;
