import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';
import { i18Key, useTranslation } from '../../../i18n';
import { COLORS, IMAGES, Matrics, typography } from '../../../theme';
import { Icon } from '../../../theme/controls/Icon';
import { News } from '../../../theme/controls/News';
import { Overlay } from '../../../theme/controls/Overlay';
import { Text } from '../../../theme/controls/Text';
import { useLook } from '../../../theme/useLook';
import { CFDButton } from '../parts/CFDButton';
import type { PaymentEnd } from './usePaymentStatus';

const PROVIDER = 'shriram finance';
const LOOKS = {
  paid: { color: COLORS.GREEN_2, icon: IMAGES.RIGHT_TICK, text: i18Key.ORDER_PLACED_TEXT },
  failed: { color: COLORS.DARK_RED, icon: IMAGES.CROSS_ICON, text: i18Key.PAYMENT_FAIL },
  expired: { color: COLORS.DARK_RED, icon: IMAGES.EXCLAMATION, text: i18Key.TRANSACTION_TIMEOUT_TEXT },
  unknown: { color: COLORS.SECONDARY, icon: IMAGES.EXCLAMATION, text: i18Key.PAYMENT_PENDING },
};

type PaymentStatusPopupProps = PaymentEnd & { email?: string; onPressOK: () => void };

/** Says how the payment ended. Only its button leads on. */
export function PaymentStatusPopup({ result, at, email = '', onPressOK }: PaymentStatusPopupProps) {
  const { t } = useTranslation();
  const { theme } = useLook();
  const { color, icon, text } = LOOKS[result];
  const isSettled = result === 'paid' || result === 'failed';
  return (
    <Overlay visible label={t(text)}>
      <View style={[styles.popup, { backgroundColor: theme.backgroundCard }]}>
        <View style={[styles.disc, { backgroundColor: color }]}>
          <Icon source={icon} size={Matrics.ms(30)} tint={COLORS.WHITE} />
        </View>
        <News style={[styles.status, { color }]}>{t(text)}</News>
        {isSettled && (
          <>
            <Text style={[styles.line, { color: theme.fontColor }]}>{dayjs(at).format('DD/MM/YYYY hh:mm a')}</Text>
            <Text style={[styles.line, { color: theme.fontColor }]}>
              {`${t(i18Key.TRANSACTION_TYPE)} `}
              <Text style={{ color }}>Purchase</Text>
            </Text>
          </>
        )}
        {result === 'paid' && (
          <Text style={[styles.line, { color: theme.cardTitles }]}>
            {`Please ask your investor to follow the email sent by ${PROVIDER} on the registered email id. ${email} and confirm the transaction.`}
          </Text>
        )}
        <CFDButton txt={t(i18Key.OKAY_LABEL)} onPress={onPressOK} style={[styles.button, { backgroundColor: color }]} />
      </View>
    </Overlay>
  );
}

const { fontSizes, fontFamily } = typography;
const styles = StyleSheet.create({
  popup: { alignItems: 'center', gap: Matrics.ms(14), width: '86%', padding: Matrics.ms(20), borderRadius: Matrics.ms(16) },
  disc: { alignItems: 'center', justifyContent: 'center', width: Matrics.ms(64), height: Matrics.ms(64), borderRadius: Matrics.ms(32) },
  status: { textAlign: 'center', fontFamily: fontFamily.GoogleSans.Bold, fontSize: fontSizes.fs16 },
  line: { maxWidth: '100%', textAlign: 'center', fontSize: fontSizes.fs13 },
  button: { width: '60%' },
});
