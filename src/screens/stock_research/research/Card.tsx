import type { ReactNode } from 'react';
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { COLORS, Matrics, typography } from '../../../theme';
import { Icon } from '../../../theme/controls/Icon';
import { SoftShadow } from '../../../theme/controls/SoftShadow';
import { Text } from '../../../theme/controls/Text';

/** One subject of the research on a stock. */
export function Card({ title, picture, children }: { title: string; picture?: ImageSourcePropType; children?: ReactNode }) {
  return (
    <SoftShadow style={styles.card}>
      <View style={styles.head}>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        {picture !== undefined && <Icon source={picture} />}
      </View>
      {children}
    </SoftShadow>
  );
}

const styles = StyleSheet.create({
  card: { gap: Matrics.ms(12), padding: Matrics.ms(14), backgroundColor: COLORS.WHITE },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: Matrics.ms(10) },
  title: {
    flexShrink: 1,
    color: COLORS.MATEBLACK,
    fontFamily: typography.fontFamily.GoogleSans.SemiBold,
    fontSize: typography.fontSizes.fs14,
  },
});
