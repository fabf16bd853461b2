import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';
import { useSelector } from '../../core/store/hooks';
import { overlayWhite } from '../../core/utils/colours';
import { writeDay } from '../../core/utils/days';
import { i18Key, useTranslation } from '../../i18n';
import { COLORS, Matrics, typography } from '../../theme';
import { Text } from '../../theme/controls/Text';
import { useLook } from '../../theme/useLook';

type UpdatedDateProps = {
  /** Else the date of the latest prices. */
  date?: string | null;
  style?: StyleProp<TextStyle>;
  /** 2 is the short form on a patch of its own. */
  type?: number;
};

/** The day whose prices the values on a screen are made of. Until the back end has named one, there is no such line. */
export function UpdatedDate({ date, style, type = 1 }: UpdatedDateProps) {
  const { theme, dark, brand } = useLook();
  const { t } = useTranslation();
  const latest = useSelector(({ Home }) => Home.maxProductRateDate);
  if (!latest) return null;

  const text = writeDay(date ?? latest, type === 2 ? 'DD MMM’YY' : 'DD-MM-YYYY') || 'N/A';
  if (type !== 2)
    return <Text style={[styles.line, { color: theme.fontColor }, style]}>{`${t(i18Key.VALUATION_UPDATE_DATE)} : ${text}`}</Text>;
  return (
    <View style={[styles.patch, { backgroundColor: dark ? theme.blockBg : overlayWhite(brand, 0.85) }]}>
      <Text style={[styles.short, { color: dark ? theme.cardTitles : COLORS.DARK_GRAY }, style]}>{`Updated on ${text}`}</Text>
    </View>
  );
}

const { Medium } = typography.fontFamily.GoogleSans;
const styles = StyleSheet.create({
  line: { marginVertical: Matrics.ms(4), fontFamily: Medium, fontSize: typography.fontSizes.fs12 },
  patch: { alignSelf: 'center', borderRadius: Matrics.ms(12), paddingHorizontal: Matrics.ms(12), paddingVertical: Matrics.ms(4) },
  short: { fontFamily: Medium, fontSize: typography.fontSizes.fs14 },
});
