import { Image, StyleSheet } from 'react-native';
import type { ThemeRow } from '../../core/api/families/research';
import { useSelector } from '../../core/store/hooks';
import { siteId as siteIdOf } from '../../session/selectors';
import { COLORS, Matrics, typography } from '../../theme';
import { SoftShadow } from '../../theme/controls/SoftShadow';
import { Text } from '../../theme/controls/Text';
import { Touchable } from '../../theme/controls/Touchable';
import { useLook } from '../../theme/useLook';
import { themePicture } from './themePicture';

/** One theme of the grid. */
export function ThemeItem({ item, onPress }: { item: ThemeRow; onPress: () => void }) {
  const { theme, dark, brand } = useLook();
  const siteId = useSelector(siteIdOf) ?? '';
  return (
    <SoftShadow
      style={[styles.tile, { backgroundColor: theme.backgroundColor }, dark && { borderWidth: 1, borderColor: theme.overlay_dark_2 }]}>
      <Touchable onPress={onPress} style={styles.content}>
        <Image aria-hidden resizeMode="contain" source={themePicture(item, siteId)} style={styles.picture} />
        <Text numberOfLines={2} style={[styles.name, { color: dark ? COLORS.GRAY_2 : brand }]}>
          {item.Name}
        </Text>
      </Touchable>
    </SoftShadow>
  );
}

const styles = StyleSheet.create({
  tile: { width: (Matrics.screenWidth - 45) / 2, height: 190 },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: Matrics.ms(12), padding: Matrics.ms(10) },
  picture: { width: '80%', height: 110 },
  name: { textAlign: 'center', fontFamily: typography.fontFamily.GoogleSans.Bold, fontSize: typography.fontSizes.fs13 },
});
