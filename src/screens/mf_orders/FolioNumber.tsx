import { StyleSheet } from 'react-native';
import { i18Key, useTranslation } from '../../i18n';
import { typography } from '../../theme';
import { Text } from '../../theme/controls/Text';
import { useLook } from '../../theme/useLook';

/** The one folio that an order can go into. */
export function FolioNumber({ folioNumber = '' }: { folioNumber?: string }) {
  const { theme, accent } = useLook();
  const { t } = useTranslation();
  if (!folioNumber) return null;
  return (
    <Text style={[styles.text, { color: theme.sectorAmtPercentage }]}>
      {`${t(i18Key.FOLIO_TEXT)} : `}
      <Text style={[styles.text, { color: accent }]}>{folioNumber}</Text>
    </Text>
  );
}

const styles = StyleSheet.create({
  text: { fontFamily: typography.fontFamily.GoogleSans.Bold, fontSize: typography.fontSizes.fs12 },
});
