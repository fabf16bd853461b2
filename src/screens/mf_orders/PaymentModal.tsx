import dayjs from 'dayjs';
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Id } from '../../core/api/endpoint';
import type { OrderPlacementResult } from '../../core/api/families/orderRecords';
import { recordOf } from '../../core/store/fields';
import { useSelector } from '../../core/store/hooks';
import { readDay } from '../../core/utils/days';
import { byExchange } from '../../core/utils/status';
import { i18Key, useTranslation } from '../../i18n';
import { COLORS, IMAGES, Matrics, typography } from '../../theme';
import { CustomButton } from '../../theme/controls/CustomButton';
import { Icon } from '../../theme/controls/Icon';
import { Overlay } from '../../theme/controls/Overlay';
import { Text } from '../../theme/controls/Text';
import { useLook } from '../../theme/useLook';

const nameOf = byExchange<string>({ BSE: i18Key.BSE_STAR_MF, NSE: i18Key.NSEMF, MFU: i18Key.MF_Utility });

type PaymentModalProps = {
  visible: boolean;
  data?: OrderPlacementResult;
  exchangeId?: Id | null;
  /** Where the exchange writes to, else the client's own address. */
  clientEmail?: string;
  /** The system's back. */
  onHideModal: () => void;
  onPressInvestMore: () => void;
};

/** Tells the client that his order is placed, and that the exchange waits for his confirmation. */
export function PaymentModal({ visible, data, exchangeId, clientEmail, onHideModal, onPressInvestMore }: PaymentModalProps) {
  const { theme, brand, accent } = useLook();
  const { t } = useTranslation();
  const ownEmail = useSelector(({ Home }) => recordOf(Home.clientProfileInfo)?.ClientProfileDetail?.PrimaryEmailId);
  const exchange = t(nameOf(exchangeId) ?? i18Key.MF_Utility);
  /** An order without a time has just been placed. */
  const time = useMemo(() => readDay(data?.OrderDate) ?? dayjs(), [data]);
  const text = [styles.text, { color: theme.percentageText }];

  return (
    <Overlay visible={visible} label={t(i18Key.ORDER_TEXT) + exchange} onClose={onHideModal} closesBeside={false}>
      <View style={[styles.card, { backgroundColor: theme.backgroundCard }]}>
        <Icon source={IMAGES.DONE} size={Matrics.ms(70)} />
        <Text role="heading" style={[styles.title, { color: accent }]}>
          {t(i18Key.ORDER_TEXT) + exchange}
        </Text>
        <Text style={text}>{time.format('DD/MM/YYYY HH:mm A')}</Text>
        <Text style={text}>
          {`${t(i18Key.TRANSACTION_TYPE)} `}
          <Text style={[styles.text, styles.type]}>{data?.Type}</Text>
        </Text>
        <Text style={text}>
          {`${t(i18Key.PAYMENT_TEXT1)} ${exchange} ${t(i18Key.PAYMENT_TEXT2)} `}
          <Text style={[text, styles.bold]}>{clientEmail ?? ownEmail}</Text>
          {` ${t(i18Key.PAYMENT_TEXT3)}`}
        </Text>
        <CustomButton label={t(i18Key.OKAY_LABEL)} onPress={onPressInvestMore} customStyle={[styles.button, { backgroundColor: brand }]} />
      </View>
    </Overlay>
  );
}

const { GoogleSans } = typography.fontFamily;
const { fontSizes } = typography;
const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: Matrics.ms(12), width: '90%', padding: Matrics.ms(22), borderRadius: Matrics.ms(12) },
  title: { textAlign: 'center', fontFamily: GoogleSans.Bold, fontSize: fontSizes.fs17 },
  // Else a long address, which has no blanks, runs out of the card.
  text: { maxWidth: '100%', textAlign: 'center', fontFamily: GoogleSans.Regular, fontSize: fontSizes.fs13 },
  type: { color: COLORS.GREEN },
  bold: { fontFamily: GoogleSans.Bold },
  button: { width: '42%', height: Matrics.ms(42), marginTop: Matrics.ms(6) },
});
