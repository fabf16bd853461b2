import { Modal } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { AlertComponent } from './AlertComponent';
import type { LayerWindowProps } from './Overlay';

/** A layer above the whole app. It shows the toasts too, which would lie below it. */
export const LayerWindow = ({ onClose, children }: LayerWindowProps) => (
  <Modal transparent statusBarTranslucent navigationBarTranslucent onRequestClose={onClose}>
    <SafeAreaProvider>
      {children}
      <AlertComponent />
    </SafeAreaProvider>
  </Modal>
);
