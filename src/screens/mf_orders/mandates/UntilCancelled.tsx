import { StyleSheet, View } from 'react-native';
import { i18Key, useTranslation } from '../../../i18n';
import { IMAGES, Matrics, typography } from '../../../theme';
import { Icon } from '../../../theme/controls/Icon';
import { Text } from '../../../theme/controls/Text';
import { useLook } from '../../../theme/useLook';

/** Every mandate runs until the client cancels it: the tick can't be taken away. */
export function UntilCancelled() {
  const { theme, accent } = useLook();
  const { t } = useTranslation();
  return (
    <View role="checkbox" aria-checked aria-disabled aria-label={t(i18Key.UNTIL_CANCEL)} style={styles.row}>
      <Icon source={IMAGES.CHECKED_BOX} tint={accent} />
      <Text style={[styles.text, { color: theme.fontColor }]}>{t(i18Key.UNTIL_CANCEL)}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Matrics.ms(8) },
  text: { fontFamily: typography.fontFamily.GoogleSans.Medium, fontSize: typography.fontSizes.fs12 },
});
