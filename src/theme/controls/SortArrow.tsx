/*
 * Draws either a pair of arrows or one custom picture, and turns a single image by 180 degrees for
 * the other direction. It only displays: sorting and presses belong to the caller.
 */
import { StyleSheet, View, type ImageSourcePropType, type ImageStyle, type StyleProp, type ViewStyle } from 'react-native';
import { COLORS } from '../colors';
import { IMAGES } from '../images';
import { Matrics } from '../metrics';
import { useLook } from '../useLook';
import { Icon } from './Icon';

export const SORT_ARROW_DIRECTION = Object.freeze({ UP: 'up', DOWN: 'down' });

export type SortArrowProps = {
  direction?: (typeof SORT_ARROW_DIRECTION)[keyof typeof SORT_ARROW_DIRECTION];
  /** The list is not sorted by this column. */
  inactive?: boolean;
  /** One picture, drawn pointing down, in place of the pair of arrows. */
  customIcon?: ImageSourcePropType;
  iconStyle?: StyleProp<ImageStyle>;
  containerStyle?: StyleProp<ViewStyle>;
};

/** Shows whether a list is sorted, and which way. */
export function SortArrow({ direction = 'up', inactive = true, customIcon, iconStyle, containerStyle }: SortArrowProps) {
  const { theme, dark } = useLook();
  const idle = dark ? COLORS.DARK_GRAY : COLORS.GRAY_9;
  // With `direction` "up" and `inactive` false, the upper arrow is green and the lower has the
  // font colour. While `inactive`, which is the default, both are grey whatever the direction.
  const arrow = (way: typeof direction) => (
    <Icon
      source={IMAGES.SORT_ARROW_UP}
      size={Matrics.ms(10)}
      tint={inactive ? idle : way === direction ? COLORS.GREEN : theme.fontColor}
      style={[way === 'down' && styles.turned, iconStyle]}
    />
  );

  // The custom picture shows only the direction; `inactive` does not change it.
  return (
    <View style={containerStyle}>
      {customIcon ? (
        <Icon source={customIcon} tint={theme.amtTextStyles} style={[direction === 'up' && styles.turned, iconStyle]} />
      ) : (
        <>
          {arrow('up')}
          {arrow('down')}
        </>
      )}
    </View>
  );
}

/**
 * A `transform` in `iconStyle` comes later in the list and would replace this turn.
 */
const styles = StyleSheet.create({ turned: { transform: [{ rotate: '180deg' }] } });
