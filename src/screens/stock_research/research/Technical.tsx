import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { i18Key, useTranslation } from '../../../i18n';
import { COLORS, IMAGES, Matrics, typography } from '../../../theme';
import { Gauge } from '../../../theme/charts/Gauge';
import { Icon } from '../../../theme/controls/Icon';
import { SoftShadow } from '../../../theme/controls/SoftShadow';
import { Text } from '../../../theme/controls/Text';
import { Touchable } from '../../../theme/controls/Touchable';
import { useLook } from '../../../theme/useLook';
import { Card } from './Card';
import { Carousel } from './Carousel';
import { FigureTable } from './FigureTable';
import { DEPTH, PERFORMANCE } from './samples';

/** From the low end of the dial. */
const SPEEDS = [
  { name: 'Too Slow', color: COLORS.LABEL_1, band: '#35A34C' },
  { name: 'Very Slow', color: COLORS.LABEL_1, band: '#21DC98' },
  { name: 'Slow', color: COLORS.LABEL_1, band: '#FEC217' },
  { name: 'Normal', color: '#FE8C6A', band: '#f2cf1f' },
  { name: 'Fast', color: '#14eb6e', band: '#DC3D2A' },
];
const BANDS = SPEEDS.map(({ band }) => band);
const MOST = 100;
const HALVES = [1, 1];

/** Where the price is heading, and what is bid and offered for the stock. */
export function Technical() {
  const { t } = useTranslation();
  return (
    <>
      <Card title={t(i18Key.TECHNICAL_SUMMARY)}>
        <Text style={styles.text}>as on 01/01/2024 12:19:23</Text>
        <Carousel
          cards={Array.from({ length: 5 }, (_, index) => (
            <Summary key={index} value={MOST} />
          ))}
        />
        <Hideable label="Hide Details">
          <FigureTable widths={[7, 3]} rows={PERFORMANCE} />
        </Hideable>
      </Card>
      <Card title={t(i18Key.MARKET_ORDER_DEPTH)}>
        <Text style={[styles.text, styles.rest]}>Remaining</Text>
        <View style={styles.depth}>
          <View style={styles.side}>
            <FigureTable widths={HALVES} titles={['QTY', 'BIO']} rows={DEPTH} color={COLORS.GREEN_2} />
          </View>
          <View style={styles.side}>
            <FigureTable widths={HALVES} titles={['OFFER', 'QTY']} rows={DEPTH} color={COLORS.RED_2} />
          </View>
        </View>
        <Hideable label="Hide Market Depth">
          <FigureTable widths={[7, 3]} rows={PERFORMANCE} />
        </Hideable>
      </Card>
    </>
  );
}

function Summary({ value }: { value: number }) {
  const { name, color } = SPEEDS[Math.round((value / MOST) * (SPEEDS.length - 1))];
  return (
    <SoftShadow style={styles.summary}>
      <Text style={styles.text}>Summary</Text>
      <Gauge value={value} min={0} max={MOST} bands={BANDS} size={140} caption={name} captionColor={color} />
    </SoftShadow>
  );
}

/** Its label stays the same when the content is hidden; the arrow tells. */
function Hideable({ label, children }: { label: string; children: ReactNode }) {
  const { brand } = useLook();
  const [isHidden, setHidden] = useState(false);
  return (
    <>
      {!isHidden && children}
      <Touchable aria-expanded={!isHidden} onPress={() => setHidden(!isHidden)} style={styles.toggle}>
        <Text style={[styles.label, { color: brand }]}>{label}</Text>
        <Icon source={IMAGES.DOWN_ARROW} size={Matrics.ms(12)} tint={brand} style={isHidden && styles.turned} />
      </Touchable>
    </>
  );
}

const { fontFamily, fontSizes } = typography;
const styles = StyleSheet.create({
  text: { color: COLORS.GRAY_5, fontSize: fontSizes.fs11 },
  rest: { paddingBottom: Matrics.ms(8), borderBottomWidth: 1, borderBottomColor: COLORS.GRAPH_1 },
  depth: { flexDirection: 'row', gap: Matrics.ms(16) },
  side: { flex: 1 },
  summary: { alignItems: 'center', gap: Matrics.ms(8), padding: Matrics.ms(12), backgroundColor: COLORS.WHITE },
  toggle: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: Matrics.ms(6), paddingVertical: Matrics.ms(4) },
  label: { fontFamily: fontFamily.GoogleSans.Medium, fontSize: fontSizes.fs12 },
  turned: { transform: [{ rotate: '180deg' }] },
});
