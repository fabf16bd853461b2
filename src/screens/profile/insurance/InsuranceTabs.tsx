import { ScrollView, StyleSheet, View } from 'react-native';
import { useTranslation } from '../../../i18n';
import { COLORS, Matrics, typography } from '../../../theme';
import { Text } from '../../../theme/controls/Text';
import { Touchable } from '../../../theme/controls/Touchable';
import { useLook } from '../../../theme/useLook';
import { INSURANCE_TYPES } from './insuranceTypes';

/** The kinds of insurance; a line marks the one on view. */
export function InsuranceTabs({ type, onChoose }: { type: number; onChoose: (type: number) => void }) {
  const { t } = useTranslation();
  const { theme, accent } = useLook();
  return (
    <View style={styles.bar}>
      <ScrollView horizontal role="tablist" showsHorizontalScrollIndicator={false} contentContainerStyle={styles.tabs}>
        {INSURANCE_TYPES.map(({ id, name }) => {
          const color = id === type ? accent : theme.fontColor;
          return (
            <Touchable
              key={id}
              role="tab"
              aria-selected={id === type}
              onPress={() => onChoose(id)}
              style={[styles.tab, { borderBottomColor: id === type ? accent : COLORS.TRANSPARENT }]}>
              <Text style={[styles.name, { color }]}>{t(name)}</Text>
            </Touchable>
          );
        })}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { height: Matrics.ms(50) },
  tabs: { flexGrow: 1, justifyContent: 'space-evenly' },
  tab: { justifyContent: 'center', paddingHorizontal: Matrics.ms(12), borderBottomWidth: 2 },
  name: { fontFamily: typography.fontFamily.GoogleSans.Medium, fontSize: typography.fontSizes.fs14 },
});
