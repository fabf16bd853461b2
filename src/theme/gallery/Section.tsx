import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS } from '../colors';
import { Text } from '../controls/Text';
import { Matrics } from '../metrics';
import { typography } from '../typography';

/** One control in its states, under the name of its file. */
export const Section = ({ name, children }: { name: string; children: ReactNode }) => (
  <View style={styles.section}>
    <Text role="heading" style={styles.name}>
      {name}
    </Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  section: { gap: Matrics.ms(14) },
  name: { fontFamily: typography.fontFamily.GoogleSans.Bold, fontSize: typography.fontSizes.fs16, color: COLORS.GRAY_4 },
});
