/*
 * Draws a bottom sheet with a picture, a message, at times a hint, and an Okay button, all picked
 * by the type from one fixed table. The close icon, the button and the sheet itself end in the
 * same callback. Nothing is kept here: the owner decides through `visible` when the sheet is up.
 */
import { StyleSheet, View } from 'react-native';
import { IMAGES, Matrics, typography } from '../../../theme';
import { BottomSheet } from '../../../theme/controls/BottomSheet';
import { Button } from '../../../theme/controls/Button';
import { Icon } from '../../../theme/controls/Icon';
import { IconButton } from '../../../theme/controls/IconButton';
import { Text } from '../../../theme/controls/Text';
import { useLook } from '../../../theme/useLook';

export type MFDataImportModalProps = {
  visible: boolean;
  /** 1: today's statement is in already; 2: one is being processed. */
  modalType: 1 | 2;
  onCloseModal: () => void;
};

/**
 * Both entries name a `hint`, even where it is undefined, so that the lookup by type can be taken
 * apart without a check. A further type in the props does not compile at that lookup until it has
 * an entry here.
 */
const SHEETS = {
  1: { picture: IMAGES.SUCCESS_GRADIENT, message: 'Your data is already up to date.', hint: 'You can refresh your data tomorrow' },
  2: { picture: IMAGES.PROCESS, message: 'Your data is being processed. We’ll notify you once it’s done', hint: undefined },
};

/** Tells why no statement is imported now. */
export function MFDataImportModal({ visible, modalType, onCloseModal }: MFDataImportModalProps) {
  const { theme } = useLook();
  const { picture, message, hint } = SHEETS[modalType];
  // The message also labels the sheet. Type 2 has no hint, and `hint &&` then leaves undefined,
  // for which React draws nothing.
  return (
    <BottomSheet isVisible={visible} onClose={onCloseModal} label={message} isFirm>
      <View style={styles.content}>
        <IconButton label="Close" source={IMAGES.CANCEL} size={Matrics.ms(20)} onPress={onCloseModal} buttonStyle={styles.close} />
        <Icon source={picture} size={Matrics.ms(90)} />
        <Text style={[styles.message, { color: theme.fontColor }]}>{message}</Text>
        {hint && <Text style={[styles.hint, { color: theme.investmentOptions }]}>{hint}</Text>}
        <Button label="Okay" onPress={onCloseModal} customStyle={styles.button} />
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: Matrics.ms(12), paddingHorizontal: Matrics.ms(20), paddingTop: Matrics.ms(18) },
  close: { alignSelf: 'flex-end' },
  message: { textAlign: 'center', fontFamily: typography.fontFamily.GoogleSans.Bold, fontSize: typography.fontSizes.fs16 },
  hint: { textAlign: 'center', fontSize: typography.fontSizes.fs14 },
  button: { width: '100%', marginTop: Matrics.ms(12) },
});
