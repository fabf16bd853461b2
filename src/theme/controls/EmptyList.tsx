/*
 * Fills the place of a list without rows: with an error text it hands over to `Trouble`, otherwise
 * it centres a plain message.
 */
import { StyleSheet, View } from 'react-native';
import { COLORS } from '../colors';
import { Matrics } from '../metrics';
import { typography } from '../typography';
import { Text } from './Text';
import { Trouble } from './Trouble';

type EmptyListProps = {
  message?: string;
  /** Why the list could not be loaded. */
  trouble?: string;
  /**
   * Used only along with `trouble`; the plain message offers no way to retry.
   */
  retry?: () => void;
};

/** What a list shows that has nothing to show. */
export function EmptyList({ message = 'Data not found', trouble, retry }: EmptyListProps) {
  // An empty string counts as no trouble and leads to the message.
  if (trouble) return <Trouble text={trouble} retry={retry} />;
  return (
    <View style={styles.box}>
      <Text style={styles.message}>{message}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center', width: '100%', height: Matrics.screenHeight / 2, padding: Matrics.ms(20) },
  message: { textAlign: 'center', color: COLORS.GRAY_0, fontSize: typography.fontSizes.fs12 },
});
