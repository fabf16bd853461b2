/*
 * Draws the bar at the top of the dashboard in three equal columns: the client's picture, the
 * distributor's logo and a button to the knowledge centre. The site record and the press on the
 * picture come from the parent; whether the button appears depends on a flag of the logged-in user
 * in the store. The picture is handled by ProfileImage, and the button navigates by itself.
 */
import { memo } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';
import { IMAGES_PATH } from '../../core/api/addresses';
import { Navigation } from '../../core/navigation/Navigation';
import { useSelector } from '../../core/store/hooks';
import { i18Key, useTranslation } from '../../i18n';
import type { SiteRecord } from '../../session/records';
import { loginUser } from '../../session/selectors';
import { COLORS, IMAGES, Matrics } from '../../theme';
import { Icon } from '../../theme/controls/Icon';
import { useLook } from '../../theme/useLook';
import { ProfileImage } from './ProfileImage';

type RenderDashboardHeaderProps = { appData?: SiteRecord; onUserImagePress?: () => void };

/** The client, his distributor, and the way to the knowledge centre. */
export const RenderDashboardHeader = memo(function RenderDashboardHeader({ appData, onUserImagePress }: RenderDashboardHeaderProps) {
  const { dark } = useLook();
  // Dark look prefers companylogo2, light look companylogo, and each falls back to the other. The
  // || also skips an empty string, which ?? would keep. With neither set, the middle column stays
  // empty.
  const logo = (dark && appData?.companylogo2) || appData?.companylogo || appData?.companylogo2;
  // Reduced to a boolean inside the selector, so a change elsewhere in the user's record does not
  // render the header again.
  const hasKnowledgeCentre = useSelector(state => Boolean(loginUser(state)?.IsCMSKCEnabled));

  return (
    <View style={styles.header}>
      <View style={styles.start}>
        <ProfileImage size={Matrics.ms(36)} padding={0} onPress={onUserImagePress} />
      </View>
      <View style={styles.middle}>
        {logo && (
          <Image
            source={{ uri: IMAGES_PATH.SITE_LOGO + logo }}
            alt={appData?.CompanyName ?? undefined}
            resizeMode="contain"
            style={styles.logo}
          />
        )}
      </View>
      <View style={styles.end}>{hasKnowledgeCentre && <KnowledgeCentreButton />}</View>
    </View>
  );
});

/**
 * A component of its own, so its hooks run only for users who have the button.
 */
function KnowledgeCentreButton() {
  const { accent } = useLook();
  const { t } = useTranslation();
  return (
    <Pressable
      role="button"
      aria-label={t(i18Key.KNOWLEDGE_CENTER)}
      onPress={() => Navigation.navigate('KnowledgeCenter')}
      android_ripple={{ color: COLORS.OVERLAY_DARK_20, borderless: true }}
      style={styles.button}>
      <Icon source={IMAGES.KNOWLEDGE_CENTER} size={Matrics.ms(30)} tint={accent} />
    </Pressable>
  );
}

/**
 * The equal flex of the three columns keeps the logo centred even when the end column is empty.
 * The button's padding is cancelled by an equal negative margin: the touch area grows while the
 * icon stays in line with the edge.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', height: Matrics.vs(50), paddingHorizontal: Matrics.ms(15) },
  start: { flex: 1, alignItems: 'flex-start' },
  middle: { flex: 1, alignItems: 'center' },
  end: { flex: 1, alignItems: 'flex-end' },
  logo: { width: '100%', height: Matrics.ms(37) },
  button: { padding: Matrics.ms(7), margin: -Matrics.ms(7) },
});
