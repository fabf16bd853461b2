import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';
import { COLORS } from '../colors';
import { LayerWindow } from './LayerWindow';
import { useKeyboardHeight } from './useKeyboardHeight';

export type LayerWindowProps = {
  /** Asked for by a press beside the content, Escape or the system's back. Without it only the caller closes. */
  onClose?: () => void;
  /** What the overlay is, read aloud when it opens. */
  label?: string;
  children: ReactNode;
};

export type OverlayProps = LayerWindowProps & {
  visible: boolean;
  /** So does a press beside the content. False for news that one press too many must not take away. */
  closesBeside?: boolean;
  /** Places the content; by default it stands in the middle. */
  style?: StyleProp<ViewStyle>;
  backgroundColor?: string;
};

/** Stands above the whole app and takes all touches: what every dialog, sheet and open list is made of. */
export function Overlay({
  visible,
  onClose,
  closesBeside = true,
  label,
  style,
  backgroundColor = COLORS.OVERLAY_DARK_60,
  children,
}: OverlayProps) {
  if (!visible) return null;
  return (
    <LayerWindow label={label} onClose={onClose}>
      <Pressable
        aria-hidden
        accessible={false}
        tabIndex={-1}
        onPress={closesBeside ? onClose : undefined}
        style={[styles.veil, { backgroundColor }]}
      />
      <AboveKeyboard style={[styles.content, style]}>{children}</AboveKeyboard>
    </LayerWindow>
  );
}

/** What it holds has the room that the keyboard leaves. A part of its own, since it asks the window in which it stands. */
function AboveKeyboard({ style, children }: Pick<OverlayProps, 'style' | 'children'>) {
  const insets = useSafeAreaInsets();
  const keyboard = useKeyboardHeight();
  const covered = keyboard > 0 ? Math.max(keyboard, insets.bottom) : 0;
  return (
    <View pointerEvents="box-none" style={[style, covered > 0 && { paddingBottom: covered }]}>
      <SafeAreaInsetsContext value={covered > 0 ? { ...insets, bottom: 0 } : insets}>{children}</SafeAreaInsetsContext>
    </View>
  );
}

const styles = StyleSheet.create({
  veil: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, cursor: 'auto' },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
