import { StyleSheet, View } from 'react-native';
import { i18Key, useTranslation } from '../../../i18n';
import { COLORS, Matrics, typography } from '../../../theme';
import type { Segments } from '../../../theme/controls/SegmentView';
import { Text } from '../../../theme/controls/Text';
import { Touchable } from '../../../theme/controls/Touchable';

type MFInvestSegmentsProps<Name extends string> = {
  /** Else the ways to invest in a fund. */
  segments?: Segments<Name>;
  selected: Name;
  onSelect: (name: Name) => void;
};

const WAYS = [
  { name: 'SIP', label: i18Key.START_SIP },
  { name: 'ONETIME', label: i18Key.ONE_TIME },
  { name: 'JOURNEY', label: i18Key.RECOMMENDED_JOURNEY },
];

/** A strip of views of which one is selected. */
export function MFInvestSegments<Name extends string>({ segments, selected, onSelect }: MFInvestSegmentsProps<Name>) {
  const { t } = useTranslation();
  const shown = segments ?? (WAYS.map(({ name, label }) => ({ name, label: t(label) })) as Segments<string> as Segments<Name>);
  return (
    <View role="tablist" style={styles.strip}>
      {shown.map(({ name, label }) => (
        <Touchable
          key={name}
          role="tab"
          aria-selected={name === selected}
          onPress={() => onSelect(name)}
          style={[styles.segment, name === selected && styles.selected]}>
          <Text numberOfLines={1} style={styles.label}>
            {label}
          </Text>
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { flexDirection: 'row', padding: Matrics.ms(3), borderRadius: Matrics.ms(10), backgroundColor: COLORS.SEGMENT_COLOR },
  segment: { flex: 1, alignItems: 'center', paddingVertical: Matrics.ms(8), paddingHorizontal: Matrics.ms(4), borderRadius: Matrics.ms(8) },
  selected: { backgroundColor: COLORS.WHITE },
  label: { color: COLORS.GRAY_5, fontFamily: typography.fontFamily.GoogleSans.Bold, fontSize: typography.fontSizes.fs12 },
});
