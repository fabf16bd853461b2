import { StyleSheet, View } from 'react-native';
import { COLORS, CONST, IMAGES, Matrics, typography } from '../../../theme';
import { LineChart } from '../../../theme/charts/LineChart';
import { Icon } from '../../../theme/controls/Icon';
import { PriceChange } from '../../../theme/controls/PriceChange';
import { Text } from '../../../theme/controls/Text';
import { useLook } from '../../../theme/useLook';
import { SampleCard } from './SampleCard';

const NAME = 'BLUEPEAK STEEL';
/** A quarter of an hour apart. */
const PRICES = [30575.25, 32545.25, 30510.25, 33215.25];

/** A stock with its course today. Only `TodayPLPer` is the entry's own yet. */
export function StockItem({ item }: { item?: { TodayPLPer?: number | string } }) {
  const { theme } = useLook();
  return (
    <SampleCard style={styles.card}>
      <View style={styles.company}>
        <Icon source={IMAGES.HDFC} size={Matrics.ms(30)} />
        <Text numberOfLines={1} style={[styles.name, { color: theme.investmentTitle }]}>
          {NAME}
        </Text>
      </View>
      <View style={styles.course}>
        <LineChart
          bare
          label={NAME}
          width={Matrics.ms(100)}
          height={Matrics.ms(50)}
          padding={PADDING}
          labels={LABELS}
          series={SERIES}
          tip={point => [{ text: CONST.RUPEE + PRICES[point] }]}
        />
      </View>
      <View style={styles.price}>
        <Text style={[styles.amount, { color: theme.fontColor }]}>{`${CONST.RUPEE}1822.33`}</Text>
        <PriceChange change={item?.TodayPLPer} text="0.09" />
      </View>
    </SampleCard>
  );
}

const LABELS = PRICES.map(String);
const SERIES = [{ values: PRICES, color: COLORS.PROFIT_COLOR, thickness: CONST.LINE_GRAPH_WIDTH }];
const PADDING = { top: 4, bottom: 4 };

const { fontFamily, fontSizes } = typography;
const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center' },
  company: { flex: 3, gap: Matrics.ms(6) },
  name: { fontFamily: fontFamily.GoogleSans.Medium, fontSize: fontSizes.fs10 },
  course: { flex: 4, alignItems: 'center' },
  price: { flex: 3, alignItems: 'flex-end', gap: Matrics.ms(4) },
  amount: { fontFamily: fontFamily.GoogleSans.Bold, fontSize: fontSizes.fs13 },
});
