import { type ReactNode } from 'react';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';
import { useKeyboardHeight } from './useKeyboardHeight';

/** Around the screens of the tab group: the tab bar below them already keeps clear of the bottom edge, while it is there. */
export function TabScreen({ children }: { children: ReactNode }) {
  const insets = useSafeAreaInsets();
  const hasBar = useKeyboardHeight() === 0;
  return <SafeAreaInsetsContext value={hasBar ? { ...insets, bottom: 0 } : insets}>{children}</SafeAreaInsetsContext>;
}
