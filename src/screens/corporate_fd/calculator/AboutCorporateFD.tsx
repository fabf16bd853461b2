import { StyleSheet } from 'react-native';
import { ABOUT_CORPORATE_FD } from '../../../core/utils/finance';
import { typography } from '../../../theme';
import { Text } from '../../../theme/controls/Text';
import { useLook } from '../../../theme/useLook';
import { Card } from '../parts/Card';
import { FDFeatures } from '../parts/FDFeatures';

/** What a corporate deposit is, for those who meet it for the first time. */
export function AboutCorporateFD() {
  const { theme } = useLook();
  return (
    <Card>
      <Text style={[styles.text, { color: theme.amtTextStyles }]}>{ABOUT_CORPORATE_FD}</Text>
      <FDFeatures />
    </Card>
  );
}

const styles = StyleSheet.create({ text: { textAlign: 'justify', fontSize: typography.fontSizes.fs12 } });
