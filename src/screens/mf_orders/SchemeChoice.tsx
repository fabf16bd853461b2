import { StyleSheet, View } from 'react-native';
import { i18Key, useTranslation } from '../../i18n';
import { IMAGES, Matrics, typography } from '../../theme';
import { Icon } from '../../theme/controls/Icon';
import { Text } from '../../theme/controls/Text';
import { Touchable } from '../../theme/controls/Touchable';
import { useLook } from '../../theme/useLook';
import { SCHEME_OPTIONS, type SchemeOption } from './schemeOptions';

type SchemeChoiceProps = { chosen: SchemeOption; onChoose: (option: SchemeOption) => void };

/** What the client wants to become of a scheme's earnings. */
export function SchemeChoice({ chosen, onChoose }: SchemeChoiceProps) {
  const { theme, accent } = useLook();
  const { t } = useTranslation();
  return (
    <View role="radiogroup" aria-label={t(i18Key.SCHEME_TITLE)}>
      <Text style={[styles.text, { color: theme.mfInvestLabel }]}>{`${t(i18Key.SCHEME_TITLE)}:`}</Text>
      <View style={styles.options}>
        {SCHEME_OPTIONS.map(option => {
          const isChosen = option === chosen;
          return (
            <Touchable key={option.label} role="radio" aria-checked={isChosen} onPress={() => onChoose(option)} style={styles.option}>
              <Icon source={isChosen ? IMAGES.CHECKED : IMAGES.UN_CHECKED} tint={isChosen ? accent : theme.mfInvestLabel} />
              <Text style={[styles.optionText, { color: isChosen ? accent : theme.mfInvestLabel }]}>{t(option.label)}</Text>
            </Touchable>
          );
        })}
      </View>
    </View>
  );
}

const { fontSizes, fontFamily } = typography;
const styles = StyleSheet.create({
  text: { fontFamily: fontFamily.GoogleSans.Medium, fontSize: fontSizes.fs12 },
  options: { flexDirection: 'row', flexWrap: 'wrap', marginTop: Matrics.ms(4) },
  option: { flexDirection: 'row', alignItems: 'center', gap: Matrics.ms(8), width: '50%', paddingVertical: Matrics.ms(8) },
  optionText: { flexShrink: 1, fontSize: fontSizes.fs12 },
});
