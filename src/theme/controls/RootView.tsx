import { createContext, type ReactNode } from 'react';
import { Platform, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from '../../core/store/hooks';
import { IMAGES } from '../images';
import { useLook } from '../useLook';
import { AppStatusBar } from './AppStatusBar';
import { BackPicture } from './BackPicture';
import { Loader } from './Loader';

export type RootViewProps = {
  /** The screen waits for something: the loader covers it. */
  loading?: boolean;
  /** For a screen inside another one, whose root already keeps clear of the status bar. */
  removeStatusBarHeight?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** How much of a layer that covers the whole screen lies under the system's lower bar. */
export const CoveredFoot = createContext(0);

/**
 * The root of every screen. It keeps the content clear of the status bar, the notch and the home indicator;
 * inside it `useSafeAreaInsets` gives what is left, so nothing is kept clear twice.
 */
export function RootView({ loading, removeStatusBarHeight = false, style, children }: RootViewProps) {
  const { theme, dark } = useLook();
  const loaderAllowed = useSelector(state => state.Auth.isCommonLoading !== false);
  const insets = useSafeAreaInsets();
  const paddingTop = Platform.OS === 'ios' && !removeStatusBarHeight ? insets.top : 0;

  return (
    <View style={[styles.root, { backgroundColor: theme.backgroundColor, paddingTop, paddingBottom: insets.bottom }, style]}>
      <BackPicture source={IMAGES.APP_BG} />
      {!removeStatusBarHeight && (
        <AppStatusBar backgroundColor={theme.backgroundColor} barStyle={dark ? 'light-content' : 'dark-content'} />
      )}
      <Loader visible={loaderAllowed && loading === true} />
      <CoveredFoot value={insets.bottom}>
        <SafeAreaInsetsContext value={{ ...insets, top: 0, bottom: 0 }}>{children}</SafeAreaInsetsContext>
      </CoveredFoot>
    </View>
  );
}

const styles = StyleSheet.create({ root: { flex: 1 } });
