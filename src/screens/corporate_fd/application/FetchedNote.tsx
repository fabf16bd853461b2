/*
 * Shows one translated line in a muted theme colour. It takes no props and doesn't look at the
 * loading state, so it stands there before the details arrive too.
 */
import { StyleSheet } from 'react-native';
import { i18Key, useTranslation } from '../../../i18n';
import { typography } from '../../../theme';
import { Text } from '../../../theme/controls/Text';
import { useLook } from '../../../theme/useLook';

/** Tells where the filled-in details come from. */
export function FetchedNote() {
  const { theme } = useLook();
  const { t } = useTranslation();
  return <Text style={[styles.note, { color: theme.cardTitles }]}>{t(i18Key.WE_FETCHED_KYC_DETAILS)}</Text>;
}

const styles = StyleSheet.create({ note: { fontSize: typography.fontSizes.fs12 } });
