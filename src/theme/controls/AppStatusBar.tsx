import { Platform, StatusBar, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

export type AppStatusBarProps = { backgroundColor?: string; barStyle?: 'light-content' | 'dark-content' };

/** Paints the band behind the system's status bar. On iOS `RootView` keeps that band free instead. */
export function AppStatusBar({ backgroundColor = 'transparent', barStyle = 'dark-content' }: AppStatusBarProps) {
  const { top } = useSafeAreaInsets();
  return (
    <View style={{ backgroundColor, height: Platform.OS === 'ios' ? 0 : top }}>
      <StatusBar barStyle={barStyle} hidden={false} />
    </View>
  );
}
