/*
 * Draws a row of round buttons, one for each entry of `BUTTONS`, and hands the item to `shareItem`
 * with the network that was pressed. The row keeps no state and does not wait for the sharing to
 * end.
 */
import { StyleSheet, View } from 'react-native';
import type { KCContentItem } from '../../../core/api/families/content';
import { SOCIAL_SHARE_TYPES } from '../../../core/utils/socialShare';
import { IMAGES, Matrics } from '../../../theme';
import { IconButton } from '../../../theme/controls/IconButton';
import { useLook } from '../../../theme/useLook';
import { shareItem } from '../cards/shareItem';

const { FACEBOOK, WHATSAPP, LINKEDIN, TWITTER, INSTAGRAM } = SOCIAL_SHARE_TYPES;
/**
 * The order here is the order on the screen. `title` is used just for the spoken label, while
 * `network` is what `shareItem` receives and also the key, so it must differ between entries.
 */
const BUTTONS = [
  { title: 'Facebook', network: FACEBOOK, icon: IMAGES.FACEBOOK_ROUND },
  { title: 'Whatsapp', network: WHATSAPP, icon: IMAGES.WHATSAPP_ROUND },
  { title: 'Linkedin', network: LINKEDIN, icon: IMAGES.LINKEDIN_ROUND },
  { title: 'X', network: TWITTER, icon: IMAGES.TWITTER_ROUND },
  { title: 'Instagram', network: INSTAGRAM, icon: IMAGES.INSTAGRAM_ROUND },
];

/** The networks to which an item can be shared, open to be pressed. */
export function ShareRow({ item }: { item: KCContentItem }) {
  // The icons are tinted in one colour: the theme's text colour on dark, the brand colour
  // otherwise.
  const { theme, dark, brand } = useLook();
  return (
    <View style={styles.row}>
      {BUTTONS.map(({ title, network, icon }) => (
        <IconButton
          key={network}
          label={`Share via ${title}`}
          source={icon}
          size={Matrics.ms(26)}
          tint={dark ? theme.color : brand}
          onPress={() => void shareItem(item, network)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', justifyContent: 'center', gap: Matrics.ms(22), paddingVertical: Matrics.ms(6) } });
