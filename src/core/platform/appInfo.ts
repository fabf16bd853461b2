import * as Application from 'expo-application';

/** What the system knows of the installed app. */
export const appInfo = {
  name: Application.applicationName ?? '',
  version: Application.nativeApplicationVersion ?? '',
  /** The app's id in the store. */
  id: Application.applicationId ?? '',
  lastUpdate: (): Promise<Date | null> => Application.getLastUpdateTimeAsync().catch(() => null),
};
