import { useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { navigate } from '../../core/navigation/Navigation';
import { preload } from '../../core/navigation/preload';
import { i18Key, useTranslation } from '../../i18n';
import { DefaultHeader } from '../../theme/controls/DefaultHeader';
import { Icon } from '../../theme/controls/Icon';
import { RootView } from '../../theme/controls/RootView';
import { SoftShadow } from '../../theme/controls/SoftShadow';
import { Text } from '../../theme/controls/Text';
import { Touchable } from '../../theme/controls/Touchable';
import { IMAGES } from '../../theme/images';
import { Matrics } from '../../theme/metrics';
import { typography } from '../../theme/typography';
import { useLook } from '../../theme/useLook';
import { CALCULATORS, type CalculatorName } from './calculators';

/** The list of calculators. */
export function CalculatorType() {
  const { theme, brand } = useLook();
  const { t } = useTranslation();
  useEffect(() => void preload('Calculator'), []);

  return (
    <RootView>
      <DefaultHeader label={t(i18Key.CALCULATOR)} isBackHide />
      <ScrollView contentContainerStyle={styles.list}>
        {Object.entries(CALCULATORS).map(([type, { title, image }]) => (
          <SoftShadow key={type} style={{ backgroundColor: theme.loaderCard }}>
            <Touchable onPress={() => navigate('Calculator', { title: t(title), type: type as CalculatorName })} style={styles.row}>
              <Icon source={image} size={Matrics.ms(28)} tint={brand} />
              <Text style={[styles.title, { color: theme.fontColor }]}>{t(title)}</Text>
              <Icon source={IMAGES.RIGHT_ARROW} size={Matrics.ms(14)} tint={brand} />
            </Touchable>
          </SoftShadow>
        ))}
      </ScrollView>
    </RootView>
  );
}

const styles = StyleSheet.create({
  list: { gap: Matrics.ms(12), padding: Matrics.ms(14) },
  row: { flexDirection: 'row', alignItems: 'center', gap: Matrics.ms(12), padding: Matrics.ms(14) },
  title: { flex: 1, fontSize: typography.fontSizes.fs14, fontFamily: typography.fontFamily.GoogleSans.Medium },
});
