/*
 * Shows a risk level on a gauge, with its name as the caption and a sentence below. The scale is
 * built from `riskMeterNameList`, which gives both the number of levels and the colour of each
 * band.
 */
import { StyleSheet } from 'react-native';
import { riskMeterNameList } from '../../../core/utils/tables';
import { Matrics, typography } from '../../../theme';
import { Gauge } from '../../../theme/charts/Gauge';
import { SoftShadow } from '../../../theme/controls/SoftShadow';
import { Text } from '../../../theme/controls/Text';
import { useLook } from '../../../theme/useLook';
import type { riskOf } from './risk';

type RiskometerProps = {
  title: string;
  /**
   * What `riskOf` returns, without the empty case, so the caller has to check for that first.
   */
  risk: NonNullable<ReturnType<typeof riskOf>>;
  size: number;
  /** What the level means. */
  sentence: string;
};

/** How risky a fund is, from low to high. */
export function Riskometer({ title, risk, size, sentence }: RiskometerProps) {
  const { theme } = useLook();
  return (
    <SoftShadow style={[styles.card, { backgroundColor: theme.backgroundCard }]}>
      <Text role="heading" style={[styles.title, { color: theme.fontColor }]}>
        {title}
      </Text>
      <Gauge value={risk.level} min={1} max={riskMeterNameList.length} bands={BANDS} size={size} caption={risk.name} />
      <Text style={[styles.sentence, { color: theme.investmentOptions }]}>{sentence}</Text>
    </SoftShadow>
  );
}

/**
 * One colour per entry, in the order of the list. Levels count from 1 up to its length, so six
 * entries would make a scale from 1 to 6.
 */
const BANDS = riskMeterNameList.map(({ activeBarColor }) => activeBarColor);
const { fontFamily, fontSizes } = typography;
const styles = StyleSheet.create({
  card: { gap: Matrics.ms(12), padding: Matrics.ms(14) },
  title: { fontFamily: fontFamily.GoogleSans.Bold, fontSize: fontSizes.fs16 },
  sentence: { textAlign: 'center', fontSize: fontSizes.fs13 },
});
