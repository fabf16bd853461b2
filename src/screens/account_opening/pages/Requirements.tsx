import { ScrollView, StyleSheet, View } from 'react-native';
import { pop } from '../../../core/navigation/Navigation';
import { i18Key, useTranslation } from '../../../i18n';
import { COLORS, IMAGES, Matrics, typography } from '../../../theme';
import { CustomButton } from '../../../theme/controls/CustomButton';
import { DefaultHeader } from '../../../theme/controls/DefaultHeader';
import { Icon } from '../../../theme/controls/Icon';
import { RootView } from '../../../theme/controls/RootView';
import { Text } from '../../../theme/controls/Text';
import { useLook } from '../../../theme/useLook';

/** What a client needs at hand to open an account. Nothing leads here, and nothing on it leads on. */
export function Requirements() {
  const { t } = useTranslation();
  const { theme, brand } = useLook();
  const color = { color: theme.fontColor };
  return (
    <RootView>
      <DefaultHeader handleBack={() => pop()} isRightIcon={IMAGES.HELP} rightLabel="Help" />
      <ScrollView contentContainerStyle={styles.page}>
        <Text role="heading" style={[styles.title, color]}>
          {t(i18Key.REQUIREMENTS_FOR_ONBOARDING)}
        </Text>
        <Text style={color}>{t(i18Key.ONBOARDING_STMT)}</Text>
        <Icon source={IMAGES.ONBOARDING} style={styles.picture} />
        <View style={styles.row}>
          <Icon source={IMAGES.LOCK} size={Matrics.ms(20)} />
          <Text style={color}>Your data is 100% safe and secure</Text>
        </View>
        <Icon source={IMAGES.DOTTEDLINE} style={styles.line} />
        <View style={styles.row}>
          <Text style={[styles.question, { backgroundColor: brand }]}>?</Text>
          <Text style={[styles.help, color]}>Need Help</Text>
          <Icon source={IMAGES.BLUENEXTARROW} size={Matrics.ms(16)} />
        </View>
        <CustomButton label="Continue" />
      </ScrollView>
    </RootView>
  );
}

const { fontFamily, fontSizes } = typography;
const CIRCLE = Matrics.ms(22);
const styles = StyleSheet.create({
  page: { gap: Matrics.ms(18), padding: Matrics.ms(24) },
  title: { fontFamily: fontFamily.GoogleSans.Bold, fontSize: fontSizes.fs20 },
  picture: { alignSelf: 'center', width: '100%', height: Matrics.screenHeight / 2 },
  row: { flexDirection: 'row', alignItems: 'center', gap: Matrics.ms(10) },
  line: { width: '100%', height: 2 },
  question: {
    width: CIRCLE,
    height: CIRCLE,
    borderRadius: CIRCLE / 2,
    textAlign: 'center',
    lineHeight: CIRCLE,
    color: COLORS.WHITE,
    overflow: 'hidden',
  },
  help: { flex: 1 },
});
