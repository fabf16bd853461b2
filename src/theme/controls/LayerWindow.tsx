import { Modal, StyleSheet, View } from 'react-native';
import { AlertComponent } from './AlertComponent';
import type { LayerWindowProps } from './Overlay';
import { SystemWindow } from './SystemWindow';

/** A layer above the whole app. It shows the toasts too, which would lie below it. VoiceOver's sign for "back" closes it. */
export const LayerWindow = ({ onClose, children }: LayerWindowProps) => (
  <Modal transparent statusBarTranslucent navigationBarTranslucent onRequestClose={onClose}>
    <SystemWindow>
      <View onAccessibilityEscape={onClose} style={styles.whole}>
        {children}
      </View>
      <AlertComponent />
    </SystemWindow>
  </Modal>
);

const styles = StyleSheet.create({ whole: { flex: 1 } });
