import { StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { useSelector } from '../core/store/hooks';
import { openDialer, openEmail } from '../core/utils/device';
import { i18Key, useTranslation } from '../i18n';
import { IMAGES, Matrics, typography } from '../theme';
import { BottomSheet } from '../theme/controls/BottomSheet';
import { Icon } from '../theme/controls/Icon';
import { Text } from '../theme/controls/Text';
import { Touchable } from '../theme/controls/Touchable';
import { useLook } from '../theme/useLook';
import { siteRecord } from './selectors';

type ContactUsBottomSheetProps = { isVisible: boolean; onRequestClose: () => void };

/** Calls the distributor's support, or writes to it. */
export function ContactUsBottomSheet({ isVisible, onRequestClose }: ContactUsBottomSheetProps) {
  const { t } = useTranslation();
  const { theme } = useLook();
  const site = useSelector(siteRecord);
  const closeAnd = (open: () => void) => () => {
    onRequestClose();
    open();
  };
  return (
    <BottomSheet
      isDetached
      isVisible={isVisible}
      onClose={onRequestClose}
      label={t(i18Key.CONTACT_SUPPORT)}
      snapPoints={['35%']}
      backgroundColor={theme.loaderCard}>
      <Text role="heading" style={[styles.title, { color: theme.fontColor }]}>
        {t(i18Key.CONTACT_SUPPORT)}
      </Text>
      <View style={styles.ways}>
        <Way picture={IMAGES.PHONE_ICON} label={t(i18Key.CALL)} onPress={closeAnd(() => openDialer(site?.Mobile))} />
        <Way picture={IMAGES.MAIL_ICON} label={t(i18Key.EMAIL)} onPress={closeAnd(() => openEmail(site?.Email))} />
      </View>
    </BottomSheet>
  );
}

function Way({ picture, label, onPress }: { picture: ImageSourcePropType; label: string; onPress: () => void }) {
  const { theme } = useLook();
  return (
    <Touchable onPress={onPress} style={[styles.way, { backgroundColor: theme.backgroundCard }]}>
      <Icon source={picture} size={Matrics.ms(44)} />
      <Text style={[styles.label, { color: theme.fontColor }]}>{label}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  title: {
    paddingVertical: Matrics.ms(12),
    textAlign: 'center',
    fontFamily: typography.fontFamily.GoogleSans.Medium,
    fontSize: typography.fontSizes.fs16,
  },
  ways: { flexDirection: 'row', gap: Matrics.ms(14), paddingHorizontal: Matrics.ms(18), paddingVertical: Matrics.ms(8) },
  way: { flex: 1, alignItems: 'center', gap: Matrics.ms(10), padding: Matrics.ms(20), borderRadius: Matrics.ms(12) },
  label: { fontFamily: typography.fontFamily.GoogleSans.Medium, fontSize: typography.fontSizes.fs14 },
});
