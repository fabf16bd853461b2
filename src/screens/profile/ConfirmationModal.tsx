import { StyleSheet, View } from 'react-native';
import { Matrics, typography } from '../../theme';
import { Overlay } from '../../theme/controls/Overlay';
import { Text } from '../../theme/controls/Text';
import { Touchable } from '../../theme/controls/Touchable';
import { useLook } from '../../theme/useLook';

type ConfirmationModalProps = {
  visible: boolean;
  msg: string;
  /** The left button takes everything back; without a caption there is none. */
  label1?: string;
  onHideModal: () => void;
  /** The right button goes on. */
  label2: string;
  onClick: () => void;
};

/** Asks before something that the client might not have meant. */
export function ConfirmationModal({ visible, msg, label1 = '', onHideModal, label2, onClick }: ConfirmationModalProps) {
  const { theme, accent } = useLook();
  return (
    <Overlay visible={visible} label={msg} onClose={onHideModal}>
      <View style={[styles.card, { backgroundColor: theme.backgroundCard }]}>
        <Text style={[styles.message, { color: theme.fontColor }]}>{msg}</Text>
        <View style={[styles.buttons, { borderTopColor: accent }]}>
          {label1 !== '' && (
            <Touchable onPress={onHideModal} style={[styles.button, styles.left, { borderRightColor: accent }]}>
              <Text style={[styles.label, { color: theme.investmentOptions }]}>{label1}</Text>
            </Touchable>
          )}
          <Touchable onPress={onClick} style={styles.button}>
            <Text style={[styles.label, styles.strong, { color: accent }]}>{label2}</Text>
          </Touchable>
        </View>
      </View>
    </Overlay>
  );
}

const { GoogleSans } = typography.fontFamily;
const { fontSizes } = typography;
const styles = StyleSheet.create({
  card: { width: '84%', borderRadius: Matrics.ms(10), overflow: 'hidden' },
  message: {
    paddingHorizontal: Matrics.ms(24),
    paddingVertical: Matrics.ms(32),
    textAlign: 'center',
    fontFamily: GoogleSans.Medium,
    fontSize: fontSizes.fs16,
  },
  buttons: { flexDirection: 'row', minHeight: Matrics.ms(48), borderTopWidth: StyleSheet.hairlineWidth },
  button: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: Matrics.ms(8) },
  left: { borderRightWidth: StyleSheet.hairlineWidth },
  label: { textAlign: 'center', fontSize: fontSizes.fs15 },
  strong: { fontFamily: GoogleSans.Bold },
});
