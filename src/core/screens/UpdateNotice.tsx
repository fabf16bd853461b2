import dayjs from 'dayjs';
import { useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { i18Key, useTranslation } from '../../i18n';
import { COLORS, CONST, IMAGES, Matrics, typography } from '../../theme';
import { Button } from '../../theme/controls/Button';
import { Icon } from '../../theme/controls/Icon';
import { IconButton } from '../../theme/controls/IconButton';
import { Text } from '../../theme/controls/Text';
import { useLook } from '../../theme/useLook';
import { appInfo } from '../platform/appInfo';
import { storePage } from '../platform/storePage';
import { useStoreAddress } from './useStoreAddress';
import { useStoredLogo } from './useStoredLogo';

const ACCENT = '#1F7CE0';

type Props = {
  onClose: () => void;
  /** The address of the store's page, when the store knows the app. */
  onUpdate: (address: string | undefined) => void;
};

/** Tells that the store has another version of the app, and leads there. */
export function UpdateNotice({ onClose, onUpdate }: Props) {
  const { t } = useTranslation();
  const { theme, dark } = useLook();
  const { settled, address } = useStoreAddress();
  const logo = useStoredLogo();
  const lastUpdate = useLastUpdate();
  const insets = useSafeAreaInsets();
  const colour = { color: theme.investmentTitle };

  return (
    <View style={[styles.page, { backgroundColor: theme.backgroundColor, paddingTop: insets.top + Matrics.ms(16) }]}>
      <View style={styles.row}>
        <Icon source={storePage.icon} size={Matrics.ms(24)} />
        <Text style={[styles.store, colour]}>{t(storePage.name)}</Text>
        <IconButton label={t(i18Key.CANCEL)} source={IMAGES.REMOVE} tint={theme.investmentTitle} onPress={onClose} />
      </View>

      <Text role="heading" style={[styles.title, colour]}>
        {t(i18Key.UPDATE_AVILABLE)}
      </Text>
      <Text style={[styles.text, colour]}>{t(i18Key.UPDATE_AVAILABLE_TEXT)}</Text>

      <View style={styles.row}>
        <Image
          source={CONST.MAIN_SITE_ID ? { uri: logo || undefined } : IMAGES.APP_LOGO}
          resizeMode="contain"
          style={[styles.logo, CONST.MAIN_SITE_ID ? styles.wideLogo : undefined]}
        />
        <View style={styles.app}>
          <Text style={[styles.name, colour]}>{appInfo.name}</Text>
          {lastUpdate && <Text style={[styles.text, colour]}>{`${t(i18Key.LAST_UPDATED)} ${lastUpdate}`}</Text>}
        </View>
      </View>

      <View style={[styles.row, styles.buttons]}>
        <Button
          label={t(i18Key.CANCEL)}
          onPress={onClose}
          gradientColors={[theme.backgroundColor, theme.backgroundColor]}
          customStyle={[styles.button, styles.outline]}
          labelStyles={{ color: dark ? COLORS.WHITE : ACCENT }}
        />
        <Button label={t(i18Key.UPDATE)} onPress={() => onUpdate(address)} disabled={!settled} customStyle={styles.button} />
      </View>
    </View>
  );
}

/** When the store last brought a new version, as "5 Mar 2025"; undefined where the device doesn't know. */
function useLastUpdate() {
  const [date, setDate] = useState<Date | null>(null);
  useEffect(() => void appInfo.lastUpdate().then(setDate), []);
  return date ? dayjs(date).format('D MMM YYYY') : undefined;
}

const { fontFamily, fontSizes } = typography;
const styles = StyleSheet.create({
  page: { flex: 1, paddingHorizontal: Matrics.s(20), gap: Matrics.vs(16) },
  row: { flexDirection: 'row', alignItems: 'center', gap: Matrics.s(12) },
  store: { flex: 1, fontFamily: fontFamily.GoogleSans.Medium, fontSize: fontSizes.fs16 },
  title: { marginTop: Matrics.vs(12), fontFamily: fontFamily.GoogleSans.Bold, fontSize: fontSizes.fs20 },
  text: { fontSize: fontSizes.fs14 },
  logo: { width: Matrics.ms(60), height: Matrics.ms(60) },
  wideLogo: { width: Matrics.ms(110) },
  app: { flex: 1 },
  name: { fontFamily: fontFamily.GoogleSans.SemiBold, fontSize: fontSizes.fs16 },
  buttons: { justifyContent: 'space-between', gap: 0 },
  button: { width: '48%' },
  outline: { borderWidth: 1, borderColor: ACCENT, shadowOpacity: 0, elevation: 0 },
});
