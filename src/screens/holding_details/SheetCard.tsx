import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { Matrics, typography } from '../../theme';
import { SoftShadow } from '../../theme/controls/SoftShadow';
import { Text } from '../../theme/controls/Text';
import { useLook } from '../../theme/useLook';

/** One subject of the sheet. While it is awaited, it shows so in the place of what it will show. */
export function SheetCard({ title, waiting = false, children }: { title: string; waiting?: boolean; children?: ReactNode }) {
  const { theme } = useLook();
  return (
    <SoftShadow style={[styles.card, { backgroundColor: theme.backgroundColor }]}>
      <Text role="heading" style={[styles.title, { color: theme.investmentTitle }]}>
        {title}
      </Text>
      {waiting ? <Awaited /> : children}
    </SoftShadow>
  );
}

export function Awaited() {
  const { brand } = useLook();
  return <ActivityIndicator color={brand} style={styles.awaited} />;
}

const styles = StyleSheet.create({
  card: { gap: Matrics.ms(10), padding: Matrics.ms(14) },
  title: { fontFamily: typography.fontFamily.GoogleSans.Medium, fontSize: typography.fontSizes.fs15 },
  awaited: { padding: Matrics.ms(40) },
});
