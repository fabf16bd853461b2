import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { IMAGES, Matrics, typography } from '../../../theme';
import { Icon } from '../../../theme/controls/Icon';
import { Text } from '../../../theme/controls/Text';
import { Touchable } from '../../../theme/controls/Touchable';
import { useLook } from '../../../theme/useLook';

/** One kind of report. Its title opens and closes it. */
export function ReportSection({ title, children }: { title: string; children: ReactNode }) {
  const { theme, accent } = useLook();
  const [isOpen, setOpen] = useState(false);
  return (
    <View style={[styles.section, { borderTopColor: theme.overlay_dark_1 }]}>
      <Touchable aria-expanded={isOpen} onPress={() => setOpen(!isOpen)} style={styles.title}>
        <Text style={[styles.name, { color: theme.fontColor }]}>{title}</Text>
        <Icon source={IMAGES.DOWN_ARROW} size={Matrics.ms(18)} tint={accent} style={isOpen && styles.turned} />
      </Touchable>
      {isOpen && <View style={styles.content}>{children}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  // The line above the first section lies outside of the card.
  section: { marginTop: -1, borderTopWidth: 1 },
  title: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: Matrics.ms(52) },
  name: { flexShrink: 1, fontFamily: typography.fontFamily.GoogleSans.SemiBold, fontSize: typography.fontSizes.fs14 },
  turned: { transform: [{ rotate: '180deg' }] },
  content: { gap: Matrics.ms(16), paddingBottom: Matrics.ms(18) },
});
