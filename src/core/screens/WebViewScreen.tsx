import { createRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { CONST, typography } from '../../theme';
import { DefaultHeader } from '../../theme/controls/DefaultHeader';
import { RootView } from '../../theme/controls/RootView';
import { useLook } from '../../theme/useLook';
import { pop } from '../navigation/Navigation';
import { useBackButton } from '../navigation/useBackButton';
import { WebView } from '../platform/WebView';
import type { WebViewHandle } from '../platform/WebViewProps';
import { settings } from '../settings';
import { overlayWhite } from '../utils/colours';

type Params = {
  /** The page to show, else the platform's portal. */
  uri?: string;
  title?: string;
  /** The back button leaves the screen at once, whatever pages were visited. */
  goBackOnNavigationStateChange?: unknown;
};

/** The page on the screen, for as long as there is one. */
export const WebViewRef = createRef<WebViewHandle>();

/** One web page under the app's own header. */
export function WebViewScreen({ route }: { route: { params?: Params } }) {
  const { uri = settings.portal, title = '', goBackOnNavigationStateChange } = route.params ?? {};
  const { theme, dark, brand } = useLook();
  const [loading, setLoading] = useState(true);
  const [canGoBack, setCanGoBack] = useState(false);
  // While the page has an earlier one, back goes there and not out of the screen.
  useBackButton(() => WebViewRef.current?.goBack(), canGoBack && !goBackOnNavigationStateChange);

  return (
    <RootView loading={loading} style={{ backgroundColor: dark ? theme.backgroundColor : overlayWhite(brand, CONST.OVERLAY_85) }}>
      <DefaultHeader
        label={title}
        handleBack={() => pop()}
        leftArrowStyle={{ tintColor: theme.tabSelectedLable }}
        labelStyles={[styles.title, { color: theme.amtTextStyles }]}
      />
      <WebView
        ref={WebViewRef}
        source={{ uri }}
        style={styles.page}
        onNavigate={state => setCanGoBack(state.canGoBack)}
        onLoadEnd={state => {
          setCanGoBack(state.canGoBack);
          setLoading(false);
        }}
      />
    </RootView>
  );
}

const styles = StyleSheet.create({
  title: { fontSize: typography.fontSizes.fs18 },
  page: { flex: 1 },
});
