import * as Updates from 'expo-updates';

/** Newer script code for the installed app. In development there is none. */
export const updates = {
  /** Names the script update that runs; absent while the app runs what it was installed with. */
  label: Updates.isEmbeddedLaunch ? undefined : Updates.updateId?.slice(0, 8),
  isAvailable: async () => !__DEV__ && Updates.isEnabled && (await Updates.checkForUpdateAsync()).isAvailable,
  /** Takes effect at the next restart. `onProgress` gets the share that has arrived. */
  async download(onProgress: (share: number) => void) {
    const listener = Updates.addUpdatesStateChangeListener(({ context }) => onProgress(context.downloadProgress));
    try {
      await Updates.fetchUpdateAsync();
    } finally {
      listener.remove();
    }
  },
  restart: () => Updates.reloadAsync(),
};
