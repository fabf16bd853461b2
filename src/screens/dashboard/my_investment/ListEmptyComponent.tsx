/*
 * Shows a spinner or a line of text in a box of one fixed height, so that changing from one to the
 * other does not move what lies below.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { i18Key, useTranslation } from '../../../i18n';
import { Matrics, typography } from '../../../theme';
import { Text } from '../../../theme/controls/Text';
import { useLook } from '../../../theme/useLook';

/** In the place of rows that are still loading, or that there are none of. */
export function ListEmptyComponent({ isLoading = false }: { isLoading?: boolean }) {
  // A list that is given this component draws it without props; `isLoading` is then false and the
  // text appears.
  const { theme, brand } = useLook();
  const { t } = useTranslation();
  return (
    <View role={isLoading ? 'status' : undefined} style={styles.box}>
      {isLoading ? (
        <ActivityIndicator size="large" color={brand} />
      ) : (
        <Text style={[styles.text, { color: theme.amtTextStyles }]}>{t(i18Key.NO_DATA_FOUND)}</Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center', width: '100%', height: Matrics.ms(100) },
  text: { fontSize: typography.fontSizes.fs12 },
});
