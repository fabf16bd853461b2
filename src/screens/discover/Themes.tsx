import { ScrollView, StyleSheet } from 'react-native';
import { navigate } from '../../core/navigation/Navigation';
import { i18Key, useTranslation } from '../../i18n';
import { Matrics } from '../../theme';
import { EmptyList } from '../../theme/controls/EmptyList';
import { ThemeItem } from './ThemeItem';
import type { useThemes } from './useThemes';

/** The distributor's themes in two columns. */
export function Themes({ themes, trouble, reload }: Pick<ReturnType<typeof useThemes>, 'themes' | 'trouble' | 'reload'>) {
  const { t } = useTranslation();
  if (!themes?.length) return <EmptyList message={themes && t(i18Key.NO_DATA_FOUND)} trouble={trouble} retry={reload} />;
  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.grid}>
      {themes.map(theme => (
        <ThemeItem key={theme.ID} item={theme} onPress={() => navigate('ThemeDetail', { selectedTheme: theme })} />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 15, paddingHorizontal: 15, paddingVertical: Matrics.ms(15) },
});
