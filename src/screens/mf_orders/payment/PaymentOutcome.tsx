import { StyleSheet, View } from 'react-native';
import { WEB_PAYMENT_STATUS } from '../../../core/utils/status';
import { i18Key, useTranslation } from '../../../i18n';
import { IMAGES, Matrics, typography } from '../../../theme';
import { Button } from '../../../theme/controls/Button';
import { Icon } from '../../../theme/controls/Icon';
import { News } from '../../../theme/controls/News';
import { useLook } from '../../../theme/useLook';

const PENDING = { image: IMAGES.WARNING, text: i18Key.PAYMENT_PENDING, size: 90 };
const LOOKS = new Map<string, typeof PENDING | { image: number; text: string; size: number }>([
  [WEB_PAYMENT_STATUS.SUCCESS, { image: IMAGES.SUCCESS_GRADIENT, text: i18Key.PAYMENT_SUCCES, size: 90 }],
  [WEB_PAYMENT_STATUS.FAILURE, { image: IMAGES.DELETE_ICON, text: i18Key.PAYMENT_FAIL, size: 60 }],
]);

/** Says how the payment went. */
export function PaymentOutcome({ result, onPress }: { result: string; onPress: () => void }) {
  const { theme } = useLook();
  const { t } = useTranslation();
  const { image, text, size } = LOOKS.get(result) ?? PENDING;
  return (
    <View style={styles.result}>
      <Icon source={image} size={Matrics.ms(size)} />
      <News style={[styles.text, { color: theme.fontColor }]}>{t(text)}</News>
      <Button label="Okay" onPress={onPress} />
    </View>
  );
}

const styles = StyleSheet.create({
  result: { flex: 1, justifyContent: 'center', alignItems: 'center', gap: Matrics.ms(24), padding: Matrics.ms(24) },
  text: { textAlign: 'center', fontFamily: typography.fontFamily.GoogleSans.Medium, fontSize: typography.fontSizes.fs17 },
});
