import { StyleSheet } from 'react-native';
import { COLORS, IMAGES, Matrics } from '../../../theme';
import { IconButton } from '../../../theme/controls/IconButton';

/** A round button in the upper corner of what it closes. */
export const CloseButton = ({ onPress }: { onPress: () => void }) => (
  <IconButton
    label="Close"
    source={IMAGES.CANCEL}
    size={Matrics.ms(10)}
    tint={COLORS.BLACK}
    onPress={onPress}
    buttonStyle={styles.button}
  />
);

const SIZE = Matrics.ms(30);
const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    top: Matrics.ms(14),
    right: Matrics.ms(14),
    width: SIZE,
    height: SIZE,
    margin: 0,
    borderRadius: SIZE / 2,
    backgroundColor: COLORS.WHITE,
  },
});
