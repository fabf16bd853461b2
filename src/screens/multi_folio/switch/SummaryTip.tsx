/*
 * Draws a title with a pressable sign and, once it is pressed, a layer with columns of estimated
 * figures. The press measures the row on the screen, and the measured rectangle serves both as the
 * anchor and as the open state: the layer is shown while it is set, and closing clears it. The
 * figures are read through the figure function at render, so an open tip follows the estimate from
 * loading to its values.
 */
import { useRef, useState, type ComponentRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { i18Key, useTranslation } from '../../../i18n';
import { COLORS, IMAGES, Matrics, typography } from '../../../theme';
import { AnchoredLayer, type Anchor } from '../../../theme/controls/AnchoredLayer';
import { IconButton } from '../../../theme/controls/IconButton';
import { Text } from '../../../theme/controls/Text';
import { useLook } from '../../../theme/useLook';
import type { Figure } from '../useSummary';

type SummaryTipProps = { figure: Figure; disabled: boolean };

/** What the switch would bring and cost, above the sign that is pressed for it. */
export function SummaryTip({ figure, disabled }: SummaryTipProps) {
  const { theme } = useLook();
  const { t } = useTranslation();
  const sign = useRef<ComponentRef<typeof View>>(null);
  const [anchor, setAnchor] = useState<Anchor>();
  // The measurement arrives in a callback, so the layer opens once the position is known. It is
  // taken anew at a press because scrolling may have moved the row since the last one.
  const open = () => sign.current?.measureInWindow((x, y, width, height) => setAnchor({ x, y, width, height }));

  const title = t(i18Key.TENTATIVE_SUMMARY);
  const text = [styles.text, { color: theme.fontColor }];
  const terms = `${t(i18Key.LT_LABEL)} / ${t(i18Key.ST_LABEL)}`;
  // The first two columns have no terms. Their middle text is still rendered, empty, so that every
  // column spreads three texts over its height. In a Pair the colour goes with the place, in the
  // order of terms, and not with the sign of the figure.
  const columns = [
    { title: t(i18Key.SWITCH_ACCOUNT), value: figure('Amount') },
    { title: t(i18Key.EXIT_LOAD), value: figure('ExitLoad') },
    {
      title: <Pair green={t(i18Key.GAIN_LABEL)} red={t(i18Key.LOSS_LABEL)} />,
      terms,
      value: <Pair green={figure('GainLT')} red={figure('LossST')} />,
    },
    { title: t(i18Key.TAX_LABEL), terms, value: <Pair green={figure('TaxLT')} red={figure('TaxST')} /> },
  ];

  // Android may flatten a view that only does layout, and then there is nothing to measure;
  // collapsable={false} keeps it. The tip's bottom is below plus the row's height, for instance
  // 300 + 20 = 320, which lifts it by one row.
  return (
    <View ref={sign} collapsable={false} style={styles.line}>
      <Text style={text}>{title}</Text>
      <IconButton label={title} source={IMAGES.DANGER} disabled={disabled} onPress={open} />
      {anchor && (
        <AnchoredLayer anchor={anchor} label={title} onClose={() => setAnchor(undefined)}>
          {({ below }) => (
            <View style={[styles.tip, { bottom: below + anchor.height, backgroundColor: theme.backgroundColor }]}>
              {columns.map((column, index) => (
                <View key={index} style={styles.column}>
                  <Text style={[text, styles.title]}>{column.title}</Text>
                  <Text style={text}>{column.terms}</Text>
                  <Text style={text}>{column.value}</Text>
                </View>
              ))}
            </View>
          )}
        </AnchoredLayer>
      )}
    </View>
  );
}

const Pair = ({ green, red }: { green: string; red: string }) => (
  <>
    <Text style={[styles.text, styles.green]}>{green}</Text>
    {' / '}
    <Text style={[styles.text, styles.red]}>{red}</Text>
  </>
);

const { fontFamily, fontSizes } = typography;
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: Matrics.ms(12) },
  tip: {
    position: 'absolute',
    left: Matrics.ms(16),
    right: Matrics.ms(16),
    flexDirection: 'row',
    gap: Matrics.ms(6),
    padding: Matrics.ms(12),
    borderRadius: Matrics.ms(8),
    boxShadow: `0 4px 16px ${COLORS.OVERLAY_DARK_20}`,
  },
  column: { flex: 1, justifyContent: 'space-between', gap: Matrics.ms(4) },
  title: { fontFamily: fontFamily.GoogleSans.Medium },
  text: { fontSize: fontSizes.fs11 },
  green: { color: COLORS.GREEN },
  red: { color: COLORS.RED_COLOR },
});
