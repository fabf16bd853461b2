import { ScrollView, StyleSheet } from 'react-native';
import { i18Key, useTranslation } from '../../../i18n';
import { IMAGES, Matrics, typography } from '../../../theme';
import { Button } from '../../../theme/controls/Button';
import { Icon } from '../../../theme/controls/Icon';
import { Text } from '../../../theme/controls/Text';
import { useLook } from '../../../theme/useLook';

/** Invites a client who has no risk profile to make one. */
export function NoRiskProfile({ onCreate }: { onCreate: () => void }) {
  const { t } = useTranslation();
  const { theme } = useLook();
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <Icon source={IMAGES.EMPTY_PLACEKOLDER} size={Matrics.ms(180)} />
      <Text style={[styles.text, { color: theme.investmentOptions }]}>{t(i18Key.RISK_EMPTY)}</Text>
      <Button label={t(i18Key.CREATE_RISK)} onPress={onCreate} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: Matrics.ms(20), padding: Matrics.ms(24) },
  text: { textAlign: 'center', fontSize: typography.fontSizes.fs14 },
});
