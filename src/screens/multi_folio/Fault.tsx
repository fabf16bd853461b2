import { StyleSheet } from 'react-native';
import { COLORS, typography } from '../../theme';
import { Text } from '../../theme/controls/Text';

/** What is wrong with the field above, if anything. */
export const Fault = ({ text }: { text?: string }) => (text ? <Text style={styles.fault}>{text}</Text> : null);

const styles = StyleSheet.create({ fault: { color: COLORS.RED_COLOR, fontSize: typography.fontSizes.fs11 } });
