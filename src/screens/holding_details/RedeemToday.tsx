import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { i18Key, useTranslation } from '../../i18n';
import { COLORS, Matrics, typography } from '../../theme';
import { Text } from '../../theme/controls/Text';
import { useLook } from '../../theme/useLook';

/** Asks what selling today would bring; the answers stand below. */
export function RedeemToday({ children }: { children: ReactNode }) {
  const { theme, brand } = useLook();
  const { t } = useTranslation();
  return (
    <View style={styles.redeem}>
      <View style={styles.question}>
        <Text role="heading" style={[styles.text, { color: theme.investmentTitle }]}>
          {t(i18Key.WHAT_REDEEM)}
        </Text>
        <Text style={[styles.today, { backgroundColor: brand }]}>{t(i18Key.TODAY)}</Text>
      </View>
      {children}
    </View>
  );
}

const { fontFamily, fontSizes } = typography;
const styles = StyleSheet.create({
  redeem: { gap: Matrics.ms(10) },
  question: { flexDirection: 'row', alignItems: 'center', gap: Matrics.ms(10) },
  text: { flexShrink: 1, fontFamily: fontFamily.GoogleSans.Medium, fontSize: fontSizes.fs14 },
  today: {
    paddingHorizontal: Matrics.ms(8),
    paddingVertical: Matrics.ms(2),
    borderRadius: Matrics.ms(10),
    overflow: 'hidden',
    color: COLORS.WHITE,
    fontSize: fontSizes.fs9,
  },
});
