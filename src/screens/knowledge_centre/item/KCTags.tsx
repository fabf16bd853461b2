/*
 * Draws the names of an item's tags as outlined labels that wrap onto further lines, in shades
 * that follow the look.
 */
import { StyleSheet, View } from 'react-native';
import { overlayWhite } from '../../../core/utils/colours';
import { Matrics, typography } from '../../../theme';
import { Text } from '../../../theme/controls/Text';
import { useLook } from '../../../theme/useLook';

/** What an item is about. */
export function KCTags({ data = [] }: { data?: readonly { Name: string }[] | null }) {
  const { dark, brand } = useLook();
  // The default covers undefined only, so null is caught here. An empty list draws no view either,
  // since an empty row would still take up a gap in the page.
  if (!data?.length) return null;
  const borderColor = dark ? overlayWhite(brand, 0.3) : brand;
  // On dark, text and border take different shares of white; otherwise both are the plain brand
  // colour.
  const color = dark ? overlayWhite(brand, 0.75) : brand;
  return (
    <View style={styles.tags}>
      {data.map(({ Name }) => (
        <Text key={Name} style={[styles.tag, { borderColor, color }]}>
          {Name}
        </Text>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: Matrics.ms(8) },
  tag: {
    paddingHorizontal: Matrics.ms(10),
    paddingVertical: Matrics.ms(4),
    borderWidth: 1,
    borderRadius: Matrics.ms(12),
    fontSize: typography.fontSizes.fs11,
  },
});
