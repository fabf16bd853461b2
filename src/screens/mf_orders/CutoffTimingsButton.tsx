import { StyleSheet } from 'react-native';
import { navigate } from '../../core/navigation/Navigation';
import { i18Key, useTranslation } from '../../i18n';
import { COLORS, Matrics, typography } from '../../theme';
import { Text } from '../../theme/controls/Text';
import { Touchable } from '../../theme/controls/Touchable';
import { useLook } from '../../theme/useLook';

/** Leads to the hours until which the exchanges take the orders of a day. */
export function CutoffTimingsButton() {
  const { dark } = useLook();
  const { t } = useTranslation();
  return (
    <Touchable role="link" onPress={() => navigate('CutoffTimingsScreen')} style={styles.link}>
      <Text style={[styles.text, { color: dark ? COLORS.WHITE : COLORS.SELECTED_SECTION }]}>{t(i18Key.CUT_OFF_TIMINGS)}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  link: { alignSelf: 'center', padding: Matrics.ms(8) },
  text: { textAlign: 'center', textDecorationLine: 'underline', fontSize: typography.fontSizes.fs12 },
});
