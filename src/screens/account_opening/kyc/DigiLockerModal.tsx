import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { WebView } from '../../../core/platform/WebView';
import { i18Key, useTranslation } from '../../../i18n';
import { COLORS, Matrics } from '../../../theme';
import { Loader } from '../../../theme/controls/Loader';
import { Overlay } from '../../../theme/controls/Overlay';

export type Redirect = Partial<Record<string, string>>;

type DigiLockerModalProps = {
  visible: boolean;
  /** The page on which the client consents. */
  url: string;
  /** The site's portal, to which DigiLocker sends him when he has. */
  webUrl: string;
  onSuccess: (redirect: Redirect) => void;
  handleClose: () => void;
};

const RETURN_PATH = '/pages/auth/fetch-data-from-digilocker';

/** The query of an address, as it stands there: the back end decodes it. */
const queryOf = (address: string): Redirect =>
  Object.fromEntries((address.split('?')[1] ?? '').split('&').map(part => part.split('=') as [string, string]));

/** DigiLocker's own page. It knows nobody who was there before. */
export function DigiLockerModal({ visible, url, webUrl, onSuccess, handleClose }: DigiLockerModalProps) {
  const { t } = useTranslation();
  const [loading, setLoading] = useState(true);
  const portal = webUrl.replace(/\/$/, '');
  return (
    <Overlay visible={visible} label={t(i18Key.DIGILOCAKER)} backgroundColor={COLORS.OVERLAY_DARK_40} onClose={handleClose}>
      <View style={styles.sheet}>
        <WebView
          source={{ uri: url }}
          isPrivate
          style={styles.page}
          onLoadStart={() => setLoading(true)}
          onLoadEnd={() => setLoading(false)}
          onNavigate={page => portal && page.url.startsWith(portal + RETURN_PATH) && onSuccess(queryOf(page.url))}
        />
        <Loader visible={loading} />
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  sheet: {
    alignSelf: 'stretch',
    height: '65%',
    marginHorizontal: 20,
    borderRadius: Matrics.ms(22),
    overflow: 'hidden',
    backgroundColor: COLORS.WHITE,
  },
  page: { flex: 1 },
});
