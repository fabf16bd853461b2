import { StyleSheet } from 'react-native';
import { i18Key, useTranslation } from '../../../i18n';
import { COLORS, IMAGES, Matrics, typography } from '../../../theme';
import { Icon } from '../../../theme/controls/Icon';
import { Text } from '../../../theme/controls/Text';

/** Something has to be sorted out before the client can invest. */
export function Oops() {
  const { t } = useTranslation();
  return (
    <>
      <Icon source={IMAGES.OOPS} size={Matrics.ms(170)} />
      <Text role="heading" style={styles.title}>
        {t(i18Key.OOPS)}
      </Text>
    </>
  );
}

const { fontFamily, fontSizes } = typography;
const styles = StyleSheet.create({ title: { color: COLORS.ORANGE_1, fontFamily: fontFamily.GoogleSans.Bold, fontSize: fontSizes.fs26 } });
