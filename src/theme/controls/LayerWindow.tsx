import { Modal } from 'react-native';
import { AlertComponent } from './AlertComponent';
import { useLayerCount } from './openLayers';
import type { LayerWindowProps } from './Overlay';
import { SystemWindow } from './SystemWindow';

/** A layer above the whole app. It shows the toasts too, which would lie below it. */
export function LayerWindow({ onClose, children }: LayerWindowProps) {
  useLayerCount();
  return (
    <Modal transparent statusBarTranslucent navigationBarTranslucent onRequestClose={onClose}>
      <SystemWindow>
        {children}
        <AlertComponent />
      </SystemWindow>
    </Modal>
  );
}
