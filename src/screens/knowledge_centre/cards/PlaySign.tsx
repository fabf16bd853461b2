import { StyleSheet, View } from 'react-native';
import { IMAGES, Matrics } from '../../../theme';
import { Icon } from '../../../theme/controls/Icon';
import { useLook } from '../../../theme/useLook';

/** On the picture of a video. */
export function PlaySign() {
  const { theme, accent } = useLook();
  return (
    <View style={[styles.disc, { backgroundColor: theme.backgroundColor }]}>
      <Icon source={IMAGES.PLAY_BUTTON} size={Matrics.ms(18)} tint={accent} />
    </View>
  );
}

const SIZE = Matrics.ms(42);
const styles = StyleSheet.create({
  disc: { alignItems: 'center', justifyContent: 'center', width: SIZE, height: SIZE, borderRadius: SIZE / 2 },
});
