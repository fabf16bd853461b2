/*
 * Composes a placeholder card from an avatar and five bars of fixed heights. `duration` goes to
 * each of them, so they share one tempo, while `style` reaches only the card.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { COLORS } from '../colors';
import { SkeletonAvatar } from './SkeletonAvatar';
import { SkeletonComponent, type SkeletonComponentProps } from './SkeletonComponent';

export type SkeletonCardProps = Pick<SkeletonComponentProps, 'duration'> & {
  width?: number;
  height?: number;
  borderRadius?: number;
  padding?: number;
  avatarSize?: number;
  style?: StyleProp<ViewStyle>;
};

/** A card that is still loading: a round picture with two lines beside it, and three lines below. */
export function SkeletonCard({
  width = 300,
  height = 150,
  borderRadius = 8,
  padding = 16,
  avatarSize = 50,
  style,
  ...parts
}: SkeletonCardProps) {
  // The width inside the padding: 300 - 2 * 16 = 268. The last line takes 70 % of it, about 188.
  const line = width - 2 * padding;
  return (
    <View style={[styles.card, { width, height, borderRadius, padding }, style]}>
      <View style={styles.header}>
        <SkeletonAvatar {...parts} size={avatarSize} />
        <View style={styles.lines}>
          <SkeletonComponent {...parts} width={width * 0.5} height={15} />
          <SkeletonComponent {...parts} width={width * 0.3} height={10} />
        </View>
      </View>
      <View style={styles.lines}>
        <SkeletonComponent {...parts} width={line} height={12} />
        <SkeletonComponent {...parts} width={line} height={12} />
        <SkeletonComponent {...parts} width={line * 0.7} height={12} />
      </View>
    </View>
  );
}

/**
 * With the defaults the content just fills the height: 16 + 50 + 16 + 52 + 16 = 150. A larger
 * avatar or a lower card is cut off by `overflow`.
 */
const styles = StyleSheet.create({
  card: { gap: 16, overflow: 'hidden', backgroundColor: COLORS.FAINT_GRAY },
  header: { flexDirection: 'row', gap: 12 },
  lines: { gap: 8 },
});
