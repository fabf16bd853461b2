import { StyleSheet, View } from 'react-native';
import type { TentativeSummary } from '../../core/api/families/orders';
import type { HoldingRow } from '../../core/api/families/portfolioRecords';
import { i18Key, useTranslation } from '../../i18n';
import { Matrics } from '../../theme';
import { HoldingCard } from './HoldingCard';
import { RedeemComponent } from './RedeemComponent';
import { RedeemToday } from './RedeemToday';

/** The details of a stock: its amounts, and what selling it today would bring. */
export function StockDetailSheet({ holding, sale }: { holding: HoldingRow; sale?: TentativeSummary }) {
  const { t } = useTranslation();
  return (
    <View style={styles.sheet}>
      <HoldingCard holding={holding} gainLabel={i18Key.TOTAL_GAIN} />
      <RedeemToday>
        <RedeemComponent label={t(i18Key.GAIN_TAXES)} data={sale} />
      </RedeemToday>
    </View>
  );
}

const styles = StyleSheet.create({ sheet: { gap: Matrics.ms(16), padding: Matrics.ms(14) } });
