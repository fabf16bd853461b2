import { StyleSheet } from 'react-native';
import { COLORS, typography } from '../../../theme';
import { Text } from '../../../theme/controls/Text';
import { useLook } from '../../../theme/useLook';
import { rowLabel } from './rowLabel';

/** Says what a row of a form is about. Those that are typed into or chosen from bring a caption of their own. */
export function RowCaption({ title, isRequired = false }: { title: string; isRequired?: boolean }) {
  const { theme } = useLook();
  return (
    <Text style={[rowLabel, { color: theme.cardTitles }]}>
      {title}
      {isRequired && <Text style={styles.star}>*</Text>}
    </Text>
  );
}

const styles = StyleSheet.create({ star: { fontSize: typography.fontSizes.fs14, color: COLORS.RED_COLOR } });
