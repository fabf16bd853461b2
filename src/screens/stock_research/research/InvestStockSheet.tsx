import { use, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { i18Key, useTranslation } from '../../../i18n';
import { COLORS, Matrics } from '../../../theme';
import { FundLogo } from '../../../theme/controls/FundLogo';
import { Colors } from '../../../theme/palettes';
import { ThemeContext } from '../../../theme/ThemeContext';
import { useLook } from '../../../theme/useLook';
import { DetailSheet } from '../../holding_details/DetailSheet';
import { StockOrderItem } from '../../holding_details/StockOrderItem';
import { TRANSACTION_LAYOUTS } from '../../holdings/transactionLayouts';
import { OrderButtons } from '../OrderButtons';
import { Fundamentals } from './Fundamentals';
import { StockOverviewSheet } from './StockOverviewSheet';
import { Technical } from './Technical';

const TABS = { overview: i18Key.OVERVIEW, fundamentals: i18Key.FUNDAMENTALS, technical: i18Key.TECHNICAL, orders: i18Key.ORDERS };
type Tab = keyof typeof TABS;

/** Research on a stock, to lie over the foot of its page. It is light in the dark look too. */
export function InvestStockSheet({ data }: { data: { Code?: string | null } }) {
  const { brand } = useLook();
  const { t } = useTranslation();
  const look = use(ThemeContext);
  const [tab, setTab] = useState<Tab>('overview');
  const tabs = (Object.keys(TABS) as Tab[]).map(name => ({ name, label: t(TABS[name]) }));
  const orders =
    tab === 'orders'
      ? [i18Key.REDEEM, i18Key.INVEST_MORE, i18Key.SWITCH].map(label => ({ label: t(label), color: brand }))
      : [
          { label: t(i18Key.BUY), color: COLORS.GREEN_3 },
          { label: t(i18Key.SELL), color: COLORS.RED_2 },
          { label: t(i18Key.SIP), color: brand },
        ];

  return (
    <ThemeContext value={{ ...look, theme: Colors.light, dark: false }}>
      <DetailSheet tabs={tabs} selected={tab} onSelect={setTab} footer={<OrderButtons orders={orders} />}>
        {tab === 'orders' ? (
          <StockOrderItem {...ORDERS} layout={TRANSACTION_LAYOUTS.share}>
            <View style={styles.logo}>
              <FundLogo code={data.Code} size={Matrics.ms(34)} />
            </View>
          </StockOrderItem>
        ) : (
          <View style={styles.content}>
            {tab === 'overview' && <StockOverviewSheet />}
            {tab === 'fundamentals' && <Fundamentals />}
            {tab === 'technical' && <Technical />}
          </View>
        )}
      </DetailSheet>
    </ThemeContext>
  );
}

const nothing = () => undefined;
const ORDERS = {
  rows: Array.from({ length: 5 }, () => ({})),
  trouble: undefined,
  loading: false,
  load: nothing,
  period: undefined,
  setPeriod: nothing,
};

const styles = StyleSheet.create({
  content: { gap: Matrics.ms(14), padding: Matrics.ms(14) },
  logo: { alignSelf: 'flex-start', padding: Matrics.ms(14) },
});
