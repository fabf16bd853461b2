import Constants from 'expo-constants';

const config = Constants.expoConfig;

/** What the page knows of itself. */
export const appInfo = {
  name: config?.name ?? '',
  version: config?.version ?? '',
  /** The id of the phone app in the store. */
  id: config?.extra?.id ?? '',
  lastUpdate: async (): Promise<Date | null> => new Date(document.lastModified),
};
