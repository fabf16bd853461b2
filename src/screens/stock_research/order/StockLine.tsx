import { StyleSheet } from 'react-native';
import { formatValue } from '../../../core/utils/numbers';
import { CONST, typography } from '../../../theme';
import { SchemeTitle } from '../../../theme/controls/SchemeTitle';
import { Text } from '../../../theme/controls/Text';
import { useLook } from '../../../theme/useLook';
import type { Stock } from './stockOrder';

/** Which stock it is, and its rate when the client came. */
export function StockLine({ stock }: { stock: Stock }) {
  const { theme } = useLook();
  return (
    <SchemeTitle name={stock.Name ?? ''}>
      <Text style={[styles.rate, { color: theme.fontColor }]}>{stock.Rate == null ? '0' : CONST.RUPEE + formatValue(stock.Rate)}</Text>
    </SchemeTitle>
  );
}

const styles = StyleSheet.create({
  rate: { fontFamily: typography.fontFamily.GoogleSans.Bold, fontSize: typography.fontSizes.fs14 },
});
