import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { i18Key, useTranslation } from '../../../i18n';
import { COLORS, Matrics, typography } from '../../../theme';
import { Text } from '../../../theme/controls/Text';
import { useLook } from '../../../theme/useLook';
import { shortDateTime } from './dateTime';

type RiskProfileDetailsHeaderProps = {
  title: ReactNode;
  CreatedAt?: string | null;
  ExpiresOn?: string | null;
  topWrapperStyles?: StyleProp<ViewStyle>;
  dateTextStyle?: StyleProp<TextStyle>;
};

/** What the risk profile comes from, and how long it counts, in the site's colour. */
export function RiskProfileDetailsHeader({ title, CreatedAt, ExpiresOn, topWrapperStyles, dateTextStyle }: RiskProfileDetailsHeaderProps) {
  const { t } = useTranslation();
  const { brand } = useLook();
  const date = [styles.date, dateTextStyle];
  return (
    <View style={[styles.block, { backgroundColor: brand }, topWrapperStyles]}>
      {typeof title === 'object' ? (
        title
      ) : (
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
      )}
      <Text style={date}>{`${t(i18Key.CREATED_ON)}: ${shortDateTime(CreatedAt)}`}</Text>
      <Text style={date}>{`${t(i18Key.EXPIRY_ON)}: ${shortDateTime(ExpiresOn)}`}</Text>
    </View>
  );
}

const { fontFamily, fontSizes } = typography;
const styles = StyleSheet.create({
  block: { gap: Matrics.ms(4), padding: Matrics.ms(18) },
  title: { color: COLORS.WHITE, fontFamily: fontFamily.GoogleSans.Bold, fontSize: fontSizes.fs18 },
  date: { color: COLORS.WHITE, fontSize: fontSizes.fs13 },
});
