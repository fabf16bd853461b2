import { StyleSheet, View } from 'react-native';
import { COLORS, Matrics, typography } from '../../../theme';
import { Icon } from '../../../theme/controls/Icon';
import { Overlay } from '../../../theme/controls/Overlay';
import { Text } from '../../../theme/controls/Text';
import { useLook } from '../../../theme/useLook';

export type Info = { image?: number; title: string; message: string };

/** A short text on a card. A press beside it, or the system's back, closes it. */
export function InfoModal({ info, handleClose }: { info?: Info; handleClose: () => void }) {
  const { theme, dark, accent } = useLook();
  return (
    <Overlay visible={info !== undefined} label={info?.title} onClose={handleClose} backgroundColor={COLORS.OVERLAY_DARK_70}>
      <View style={[styles.card, { backgroundColor: theme.backgroundCard }]}>
        {info?.image && <Icon source={info.image} size={Matrics.ms(50)} />}
        <Text role="heading" style={[styles.title, { color: accent }]}>
          {info?.title}
        </Text>
        <Text style={[styles.message, { color: dark ? theme.fontColor : COLORS.MATEBLACK }]}>{info?.message}</Text>
      </View>
    </Overlay>
  );
}

const { fontSizes, fontFamily } = typography;
const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: Matrics.ms(12), width: '90%', padding: Matrics.ms(22), borderRadius: Matrics.ms(12) },
  title: { textAlign: 'center', fontFamily: fontFamily.GoogleSans.Bold, fontSize: fontSizes.fs17 },
  message: { textAlign: 'center', fontSize: fontSizes.fs14 },
});
