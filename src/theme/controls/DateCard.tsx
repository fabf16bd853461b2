/*
 * Puts a picker's calendar or input into a titled card over the screen, with a cancel and an OK
 * button below it. The card never sees the date: the dialog that passes its picker as `children`
 * holds the choice and hands it on when `onConfirm` is called. The props shared by the dialogs of
 * the different platforms are declared here too.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { i18Key, useTranslation } from '../../i18n';
import { Matrics } from '../metrics';
import { typography } from '../typography';
import { useLook } from '../useLook';
import { Overlay } from './Overlay';
import { Text } from './Text';
import { Touchable } from './Touchable';

/**
 * `start` is the date the dialog opens on. A bound that is absent sets no limit on its side. The
 * dialogs do not hide themselves after an answer; whoever renders them does that.
 */
export type DateDialogProps = {
  start: Date;
  earliest?: Date;
  latest?: Date;
  onConfirm: (date: Date) => void;
  onCancel: () => void;
};

/**
 * `canConfirm` is for pickers that can hold a date out of bounds, as a typed one may be. It blocks
 * OK but leaves cancelling possible.
 */
type DateCardProps = { canConfirm?: boolean; onConfirm: () => void; onCancel: () => void; children: ReactNode };

/** The frame of a date picker that has none of its own: its name, and a way to take or leave the date. */
export function DateCard({ canConfirm = true, onConfirm, onCancel, children }: DateCardProps) {
  const { theme, accent } = useLook();
  const { t } = useTranslation();

  // Closing the overlay counts as cancelling, so the caller gets the same answer as from the
  // cancel button.
  return (
    <Overlay visible label={t(i18Key.SELECT_DATE)} onClose={onCancel}>
      <View style={[styles.card, { backgroundColor: theme.backgroundCard }]}>
        <Text style={[styles.title, { color: theme.fontColor }]}>{t(i18Key.SELECT_DATE)}</Text>
        {children}
        <View style={styles.buttons}>
          <Touchable onPress={onCancel} style={styles.button}>
            <Text style={[styles.caption, { color: theme.investmentOptions }]}>{t(i18Key.CANCEL)}</Text>
          </Touchable>
          <Touchable onPress={onConfirm} disabled={!canConfirm} style={[styles.button, !canConfirm && styles.faint]}>
            <Text style={[styles.caption, { color: accent }]}>{t(i18Key.OKAY_LABEL)}</Text>
          </Touchable>
        </View>
      </View>
    </Overlay>
  );
}

const { GoogleSans } = typography.fontFamily;
const styles = StyleSheet.create({
  card: { width: '84%', padding: Matrics.ms(20), paddingBottom: Matrics.ms(10), gap: Matrics.ms(16), borderRadius: Matrics.ms(12) },
  title: { fontFamily: GoogleSans.SemiBold, fontSize: typography.fontSizes.fs16 },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: Matrics.ms(8) },
  button: { padding: Matrics.ms(10) },
  caption: { fontFamily: GoogleSans.SemiBold, fontSize: typography.fontSizes.fs14 },
  faint: { opacity: 0.4 },
});
