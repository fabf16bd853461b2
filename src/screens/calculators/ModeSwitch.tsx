import { StyleSheet, View } from 'react-native';
import { i18Key, useTranslation } from '../../i18n';
import { COLORS } from '../../theme/colors';
import { Text } from '../../theme/controls/Text';
import { Touchable } from '../../theme/controls/Touchable';
import { Matrics } from '../../theme/metrics';
import { typography } from '../../theme/typography';
import { useLook } from '../../theme/useLook';

const MODES = [
  { isSip: true, name: i18Key.SIP },
  { isSip: false, name: i18Key.LUMPSUM },
];

/** An amount every month, or all of it at once. */
export function ModeSwitch({ isSip, onChoose }: { isSip: boolean; onChoose: (isSip: boolean) => void }) {
  const { theme, brand } = useLook();
  const { t } = useTranslation();
  return (
    <View role="tablist" style={[styles.modes, { backgroundColor: theme.loaderCard }]}>
      {MODES.map(mode => {
        const chosen = mode.isSip === isSip;
        return (
          <Touchable
            key={mode.name}
            role="tab"
            aria-selected={chosen}
            onPress={() => onChoose(mode.isSip)}
            style={[styles.mode, chosen && { backgroundColor: brand }]}>
            <Text style={[styles.name, { color: chosen ? COLORS.WHITE : theme.cardTitles }]}>{t(mode.name)}</Text>
          </Touchable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  modes: { flexDirection: 'row', borderRadius: Matrics.ms(8), overflow: 'hidden' },
  mode: { flex: 1, alignItems: 'center', justifyContent: 'center', minHeight: Matrics.ms(40) },
  name: { fontSize: typography.fontSizes.fs13, fontFamily: typography.fontFamily.GoogleSans.Medium },
});
