import { StyleSheet, View } from 'react-native';
import { i18Key, useTranslation } from '../../../i18n';
import { typography } from '../../../theme';
import { RootView } from '../../../theme/controls/RootView';
import { Text } from '../../../theme/controls/Text';
import { useLook } from '../../../theme/useLook';

/** Holds the place of the family's accounts. */
export function FamilyAccount() {
  const { t } = useTranslation();
  const { theme } = useLook();
  return (
    <RootView>
      <View style={styles.page}>
        <Text style={[styles.text, { color: theme.fontColor }]}>{t(i18Key.COMING_SOON)}</Text>
      </View>
    </RootView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  text: { fontFamily: typography.fontFamily.GoogleSans.Medium, fontSize: typography.fontSizes.fs18 },
});
