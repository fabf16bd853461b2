import { StyleSheet } from 'react-native';
import { typography } from '../typography';
import { useLook } from '../useLook';
import { Text } from './Text';

/** "Folio : 410101/22" */
export function NamedValue({ name, value }: { name: string; value?: string | null }) {
  const { theme, accent } = useLook();
  return (
    <Text style={[styles.text, { color: theme.percentageText }]}>
      {`${name.trim()} : `}
      <Text style={[styles.text, { color: accent }]}>{value}</Text>
    </Text>
  );
}

const styles = StyleSheet.create({
  text: { fontFamily: typography.fontFamily.GoogleSans.Bold, fontSize: typography.fontSizes.fs12 },
});
