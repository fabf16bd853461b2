import { createContext, use, useEffect, useState } from 'react';
import { Modal, Platform, StyleSheet, View } from 'react-native';
import { AlertComponent } from './AlertComponent';
import { useLayerCount } from './openLayers';
import type { LayerWindowProps } from './Overlay';
import { SystemWindow } from './SystemWindow';

/** Windows side by side, each with what opens it. The first one is open. */
type Line = (() => void)[];

/** Those above the app's pages, or above the window in which a part stands. */
const LineHere = createContext<Line>([]);

/** A layer above the whole app. It shows the toasts too, which would lie below it. VoiceOver's sign for "back" closes it. */
export function LayerWindow({ onClose, children }: LayerWindowProps) {
  const [lineInside] = useState<Line>([]);
  const isOpen = useTurn();
  useLayerCount();

  if (!isOpen) return null;
  return (
    <Modal transparent statusBarTranslucent navigationBarTranslucent onRequestClose={onClose}>
      <LineHere value={lineInside}>
        <SystemWindow>
          <View onAccessibilityEscape={onClose} style={styles.whole}>
            {children}
          </View>
          <AlertComponent />
        </SystemWindow>
      </LineHere>
    </Modal>
  );
}

/** iOS never shows a window that opens beside an open one, so it waits until that has closed. */
function useTurn() {
  const line = use(LineHere);
  const [isOpen, setIsOpen] = useState(Platform.OS !== 'ios');
  useEffect(() => {
    const open = () => setIsOpen(true);
    line.push(open);
    line[0]();
    return () => {
      line.splice(line.indexOf(open), 1);
      line[0]?.();
    };
  }, []);
  return isOpen;
}

const styles = StyleSheet.create({ whole: { flex: 1 } });
