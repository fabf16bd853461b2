import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { IMAGES_PATH } from '../core/api/addresses';
import { Navigation } from '../core/navigation/Navigation';
import { i18Key, useTranslation } from '../i18n';
import { COLORS, IMAGES, Matrics, typography } from '../theme';
import { BackPicture } from '../theme/controls/BackPicture';
import { Button } from '../theme/controls/Button';
import { DefaultHeader } from '../theme/controls/DefaultHeader';
import { Icon } from '../theme/controls/Icon';
import { RootView } from '../theme/controls/RootView';
import { Text } from '../theme/controls/Text';
import { Touchable } from '../theme/controls/Touchable';
import { useLook } from '../theme/useLook';
import { BACK_AT_LOGIN } from './LoginParams';
import type { DistributorRow } from './records';
import { useDistributors } from './useDistributors';

/** A client of several distributors chooses the one to go on with. */
export function Distributor({ route }: { route: { params?: { email?: string } } }) {
  const { t } = useTranslation();
  const { theme } = useLook();
  const { sites, chosen, onSelectSite, waiting, onContinue } = useDistributors(route.params?.email);

  return (
    <RootView loading={waiting}>
      <DefaultHeader handleBack={() => Navigation.popTo('Login', BACK_AT_LOGIN)} />
      <View style={styles.texts}>
        <Text role="heading" style={[styles.title, { color: theme.fontColor }]}>
          {t(i18Key.SELECT_DISTRIBUTOR)}
        </Text>
        <Text style={[styles.subtitle, { color: theme.forgotPasswordInfo }]}>{t(i18Key.DISTRIBUTOR_TEXT)}</Text>
      </View>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.cards}>
        {sites.map((site, index) => (
          <SiteCard
            key={site.SiteId}
            site={site}
            onLeft={index % 2 === 0}
            chosen={site.SiteId === chosen}
            onPress={() => onSelectSite(site.SiteId)}
          />
        ))}
      </ScrollView>
      <Button label={t(i18Key.CONTINUE)} onPress={onContinue} customStyle={styles.button} />
    </RootView>
  );
}

type SiteCardProps = { site: DistributorRow; onLeft: boolean; chosen: boolean; onPress: () => void };

/** The cards stand at the left and the right edge by turns. */
function SiteCard({ site, onLeft, chosen, onPress }: SiteCardProps) {
  const { theme, dark } = useLook();
  const name = (
    <Text key="name" numberOfLines={3} style={[styles.name, { color: theme.fontColor }, !onLeft && styles.centred]}>
      {site.SiteName}
    </Text>
  );
  const logo = (
    <View key="logo" style={[styles.logoSlot, !onLeft && styles.pushed]}>
      {site.SiteLogo && (
        <Image source={{ uri: IMAGES_PATH.SITE_LOGO + site.SiteLogo }} resizeMode="contain" style={styles.logo} aria-hidden />
      )}
    </View>
  );
  return (
    <Touchable
      activeOpacity={1}
      role="radio"
      label={site.SiteName}
      aria-checked={chosen}
      onPress={onPress}
      style={onLeft ? styles.left : styles.right}>
      <View style={styles.card}>
        <BackPicture source={onLeft ? IMAGES.RIGHTBOX : IMAGES.LEFTBOX} resizeMode="stretch" style={dark && { tintColor: COLORS.GRAY_7 }} />
        {onLeft ? [name, logo] : [logo, name]}
      </View>
      {chosen && <Icon source={IMAGES.DONE} size={Matrics.ms(35)} style={[styles.done, onLeft ? styles.doneRight : styles.doneLeft]} />}
    </Touchable>
  );
}

const { GoogleSans } = typography.fontFamily;
const { fontSizes } = typography;
const styles = StyleSheet.create({
  texts: { paddingHorizontal: Matrics.ms(24), marginBottom: Matrics.ms(16) },
  title: { textAlign: 'center', fontFamily: GoogleSans.Bold, fontSize: fontSizes.fs24 },
  subtitle: { textAlign: 'center', marginTop: Matrics.ms(6), fontSize: fontSizes.fs14 },
  cards: { gap: Matrics.ms(28), paddingVertical: Matrics.ms(24) },
  left: { alignSelf: 'flex-start' },
  right: { alignSelf: 'flex-end' },
  card: { flexDirection: 'row', alignItems: 'center', width: Matrics.ms(220), height: Matrics.ms(60), paddingHorizontal: Matrics.ms(12) },
  name: { width: '60%', fontFamily: GoogleSans.Medium, fontSize: fontSizes.fs13 },
  centred: { textAlign: 'center' },
  logoSlot: { width: '40%', alignItems: 'center' },
  pushed: { alignItems: 'flex-end' },
  logo: { width: Matrics.ms(45), height: Matrics.ms(45) },
  done: { position: 'absolute', top: Matrics.ms(-9) },
  doneRight: { right: 0 },
  doneLeft: { left: 0 },
  button: { marginVertical: Matrics.ms(24), width: '86%' },
});
