import type { ReactNode } from 'react';
import { Platform } from 'react-native';
import { SafeAreaInsetsContext, SafeAreaProvider, useSafeAreaInsets } from 'react-native-safe-area-context';
import { useKeyboardHeight } from './useKeyboardHeight';

type SystemWindowProps = { children: ReactNode };

/** The root of each window: inside it `useSafeAreaInsets` tells what the system draws over the edges. */
export const SystemWindow = ({ children }: SystemWindowProps) => (
  <SafeAreaProvider>
    <WithKeyboard>{children}</WithKeyboard>
  </SafeAreaProvider>
);

/**
 * Android draws the keyboard over the window as it does its own bar, so whatever keeps clear of one keeps clear of both.
 * On iOS a page that scrolls makes room by itself (`FormScroll`).
 */
function WithKeyboard({ children }: SystemWindowProps) {
  const insets = useSafeAreaInsets();
  const keyboard = useKeyboardHeight(); // above the bar
  const covered = Platform.OS === 'android' && keyboard > 0 ? { ...insets, bottom: insets.bottom + keyboard } : insets;
  return <SafeAreaInsetsContext value={covered}>{children}</SafeAreaInsetsContext>;
}
