/*
 * Lays out equal loading blocks side by side. With the defaults they take 3 * 100 + 2 * 10 = 320
 * in width.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { SkeletonComponent, type SkeletonComponentProps } from './SkeletonComponent';

export type SkeletonRowProps = Omit<SkeletonComponentProps, 'width' | 'height' | 'style'> & {
  numItems?: number;
  itemWidth?: number;
  itemHeight?: number;
  spacing?: number;
  style?: StyleProp<ViewStyle>;
};

/**
 * `style` is for the row; `duration` and `borderRadius` go on to each block.
 */
export const SkeletonRow = ({ numItems = 3, itemWidth = 100, itemHeight = 20, spacing = 10, style, ...item }: SkeletonRowProps) => (
  <View style={[styles.row, { gap: spacing }, style]}>
    {Array.from({ length: numItems }, (_, index) => (
      <SkeletonComponent key={index} {...item} width={itemWidth} height={itemHeight} />
    ))}
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row' } });
