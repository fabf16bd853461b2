import { useEffect, useState, type ReactNode } from 'react';
import { LogBox } from 'react-native';
import { Provider } from 'react-redux';
import { screen } from '../core/navigation/screen';
import { setCurrentLanguage } from '../core/utils/device';
import { AlertComponent } from '../theme/controls/AlertComponent';
import { SystemWindow } from '../theme/controls/SystemWindow';
import { ThemeProvider } from '../theme/ThemeContext';
import { AlertProvider } from './AlertProvider';
import { Routes } from './Routes';
import { Persistor, Store } from './Store';
import { UpdateOverlay } from './UpdateOverlay';

// Development's warnings go to the console, not over the screens.
LogBox.ignoreAllLogs();

// Development builds show every control at the address "/?gallery".
const isGallery = __DEV__ && globalThis.location?.search === '?gallery';
const Screens = isGallery ? screen(async () => (await import('../theme/gallery/Gallery')).Gallery) : Routes;

/** The session of the last run is back, and the first screen already speaks the client's language. */
const ready = Promise.all([Persistor.restored, setCurrentLanguage()]);

/** The root of the app. Toasts and updates don't wait for the stored state; screens do. */
export function AppWrapper() {
  return (
    <SystemWindow>
      <ThemeProvider>
        <Provider store={Store}>
          <WhenRestored>
            <AlertProvider>
              <Screens />
            </AlertProvider>
          </WhenRestored>
        </Provider>
        <AlertComponent />
        <UpdateOverlay />
      </ThemeProvider>
    </SystemWindow>
  );
}

function WhenRestored({ children }: { children: ReactNode }) {
  const [restored, setRestored] = useState(false);
  useEffect(() => void ready.then(() => setRestored(true)), []);
  return restored && children;
}
