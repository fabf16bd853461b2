import { FlatList, StyleSheet, View } from 'react-native';
import type { KCLike } from '../../core/api/families/content';
import { pop } from '../../core/navigation/Navigation';
import { i18Key, useTranslation } from '../../i18n';
import { COLORS, IMAGES, Matrics, typography } from '../../theme';
import { DefaultHeader } from '../../theme/controls/DefaultHeader';
import { Icon } from '../../theme/controls/Icon';
import { RootView } from '../../theme/controls/RootView';
import { Text } from '../../theme/controls/Text';
import { useLook } from '../../theme/useLook';
import { dateText } from './dateText';

/** Who liked an item, and when. */
export function Reactions({ route }: { route: { params: { data?: KCLike[] } } }) {
  const { t } = useTranslation();
  return (
    <RootView>
      <DefaultHeader label={t(i18Key.REACTIONS)} handleBack={() => pop()} />
      <FlatList
        data={route.params.data}
        keyExtractor={({ ClientId }) => String(ClientId)}
        renderItem={({ item }) => <ListItem like={item} />}
      />
    </RootView>
  );
}

function ListItem({ like }: { like: KCLike }) {
  const { theme } = useLook();
  const day = dateText(like.CreatedAt);
  return (
    <View style={styles.row}>
      <View style={styles.avatar}>
        <Icon source={IMAGES.PROFILE} size={Matrics.ms(20)} tint={COLORS.FAINT_GRAY} />
        <View style={[styles.badge, { backgroundColor: theme.backgroundColor }]}>
          <Icon source={IMAGES.EMOJI_THUMB} size={Matrics.ms(10)} tint={COLORS.SELECTED_SECTION} />
        </View>
      </View>
      <Text style={[styles.name, { color: theme.fontColor }]}>{like.Name}</Text>
      {day !== '' && <Text style={[styles.date, { color: theme.sectorAmtText }]}>{`at ${day}`}</Text>}
    </View>
  );
}

const AVATAR = Matrics.ms(36);
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Matrics.ms(14),
    marginHorizontal: Matrics.ms(14),
    paddingVertical: Matrics.ms(12),
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: COLORS.FAINT_GRAY,
  },
  avatar: {
    alignItems: 'center',
    justifyContent: 'center',
    width: AVATAR,
    height: AVATAR,
    borderWidth: 1,
    borderRadius: AVATAR / 2,
    borderColor: COLORS.FAINT_GRAY,
  },
  badge: {
    position: 'absolute',
    right: -Matrics.ms(6),
    bottom: -Matrics.ms(2),
    padding: Matrics.ms(3),
    borderWidth: 1,
    borderRadius: Matrics.ms(10),
    borderColor: COLORS.SELECTED_SECTION,
  },
  name: { flex: 1, fontFamily: typography.fontFamily.GoogleSans.Medium, fontSize: typography.fontSizes.fs14 },
  date: { fontSize: typography.fontSizes.fs11 },
});
