import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Matrics, typography } from '../../../theme';
import { SoftShadow } from '../../../theme/controls/SoftShadow';
import { Text } from '../../../theme/controls/Text';
import { useLook } from '../../../theme/useLook';

type AssetCardProps = {
  name?: string | null;
  logo?: ReactNode;
  chip?: ReactNode;
  height?: number;
  onPress: () => void;
  children: ReactNode;
};

/** A holding, or all that a member holds. Parts of it can be buttons of their own: the card's lies under them. */
export function AssetCard({ name = '', logo, chip, height, onPress, children }: AssetCardProps) {
  const { theme } = useLook();
  return (
    <SoftShadow style={[styles.card, { height, backgroundColor: theme.backgroundCard }]}>
      <Pressable
        role="button"
        aria-label={name ?? undefined}
        onPress={onPress}
        style={({ pressed }) => [styles.press, pressed && { backgroundColor: theme.overlay_dark_1 }]}
      />
      <View style={styles.heading}>
        {logo}
        <View style={styles.names}>
          <View style={styles.still}>
            <Text numberOfLines={2} style={[styles.name, { color: theme.investmentTitle }]}>
              {name}
            </Text>
          </View>
          {chip}
        </View>
      </View>
      {children}
    </SoftShadow>
  );
}

const styles = StyleSheet.create({
  card: { justifyContent: 'space-between', overflow: 'hidden' },
  press: { ...StyleSheet.absoluteFill },
  heading: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Matrics.ms(12),
    paddingHorizontal: Matrics.ms(12),
    pointerEvents: 'box-none',
  },
  names: { flex: 1, alignItems: 'flex-start', gap: Matrics.ms(4), pointerEvents: 'box-none' },
  still: { pointerEvents: 'none' },
  name: { fontFamily: typography.fontFamily.GoogleSans.Medium, fontSize: typography.fontSizes.fs13, lineHeight: Matrics.ms(17) },
});
