import { StyleSheet, View } from 'react-native';
import { BarChart } from '../charts/BarChart';
import { Gauge } from '../charts/Gauge';
import { Legend } from '../charts/Legend';
import { LineChart } from '../charts/LineChart';
import { PieChart } from '../charts/PieChart';
import { useChartColors } from '../charts/useChartColors';
import { COLORS } from '../colors';
import { AnimatedProgressBar } from '../controls/AnimatedProgressBar';
import { Cell } from '../controls/Cell';
import { CellRow } from '../controls/CellRow';
import { Emoji } from '../controls/Emoji';
import { FolioChip } from '../controls/FolioChip';
import { PriceChange } from '../controls/PriceChange';
import { SchemeTitle } from '../controls/SchemeTitle';
import { SORT_ARROW_DIRECTION, SortArrow } from '../controls/SortArrow';
import { IMAGES } from '../images';
import { Matrics } from '../metrics';
import { Row } from './Row';
import { Section } from './Section';

const YEARS = ['2021', '2022', '2023', '2024', '2025', '2026'];
const INVESTED = [100, 200, 300, 400, 500, 600];
const VALUE = [104, 190, 345, 470, 560, 742];
const plot = { label: 'Value by year', labels: YEARS, width: Matrics.screenWidth - Matrics.ms(32), height: Matrics.ms(180) };

/** What shows numbers. A finger, the mouse or the arrow keys ask a chart for its values. */
export function Figures() {
  const [first, second, third] = useChartColors();
  const entries = [
    { text: 'Invested', color: first },
    { text: 'Value', color: second },
  ];
  return (
    <>
      <Section name="PriceChange, SortArrow, Emoji">
        <Row>
          <PriceChange change={1.2} text="₹ 1,204.50 (1.2%)" />
          <PriceChange change={-0.4} text="₹ 32.10 (-0.4%)" />
        </Row>
        <Row>
          <SortArrow />
          <SortArrow inactive={false} />
          <SortArrow inactive={false} direction={SORT_ARROW_DIRECTION.DOWN} />
          <Emoji icon={IMAGES.EMOJI_HEART} />
          <Emoji icon={IMAGES.SHARE_BOLD} scale={1.5} />
        </Row>
      </Section>
      <Section name="SchemeTitle, FolioChip, CellRow, Cell">
        <SchemeTitle name="Alpha Bluechip Fund - Direct Plan - Growth">
          <FolioChip copies folio="410101/22" />
        </SchemeTitle>
        <CellRow>
          <Cell label="Invested" value="₹1,20,000" />
          <Cell label="Current" value="₹1,54,378" />
          <Cell label="XIRR" value="16.27%" />
        </CellRow>
      </Section>
      <Section name="AnimatedProgressBar">
        <AnimatedProgressBar progress={62.5} barColor={first} height={Matrics.ms(16)} fontSize={Matrics.ms(10)} />
      </Section>
      <Section name="LineChart, Legend">
        <LineChart
          {...plot}
          series={[
            { values: INVESTED, color: first },
            { values: VALUE, color: second, shade: [0.4, 0] },
          ]}
          tip={point => [{ text: YEARS[point] }, { text: `₹ ${VALUE[point]}`, square: second }]}
        />
        <Legend entries={entries} />
      </Section>
      <Section name="BarChart">
        <BarChart {...plot} bars={VALUE.map((value, year) => [INVESTED[year], value - INVESTED[year]])} partColors={[first, second]} />
      </Section>
      <Section name="PieChart, Gauge">
        <View style={styles.round}>
          <PieChart
            size={Matrics.ms(110)}
            hole={0.6}
            slices={[50, 30, 20].map((value, index) => ({ value, color: [first, second, third][index] }))}
          />
          <Gauge
            value={4}
            min={1}
            max={6}
            bands={[COLORS.GREEN, COLORS.ORANGE, COLORS.RED_COLOR]}
            size={Matrics.ms(150)}
            caption="Moderately high"
          />
        </View>
      </Section>
    </>
  );
}

const styles = StyleSheet.create({ round: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-around' } });
