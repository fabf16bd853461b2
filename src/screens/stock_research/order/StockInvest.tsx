import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { navigate, pop } from '../../../core/navigation/Navigation';
import { rowsOf } from '../../../core/store/fields';
import { useSelector } from '../../../core/store/hooks';
import { useLookUp } from '../../../core/store/useLookUp';
import { formatValue } from '../../../core/utils/numbers';
import { i18Key, useTranslation } from '../../../i18n';
import { clientIdOnView, siteId as siteIdOf } from '../../../session/selectors';
import { invest } from '../../../state/invest/slice';
import { COLORS, CONST, Matrics, typography } from '../../../theme';
import { CellRow } from '../../../theme/controls/CellRow';
import { DefaultHeader } from '../../../theme/controls/DefaultHeader';
import { RootView } from '../../../theme/controls/RootView';
import { Text } from '../../../theme/controls/Text';
import { Trouble } from '../../../theme/controls/Trouble';
import { useLook } from '../../../theme/useLook';
import { OrderButtons } from '../OrderButtons';
import { StockLine } from './StockLine';
import { sharePortfolio, type Stock, type StockOrderParams } from './stockOrder';

const FIGURES = [
  { name: 'Low', label: i18Key.DAYS_LOW },
  { name: 'High', label: i18Key.DAYS_HIGH },
  { name: 'PreClose', label: i18Key.PREV_CLOSE },
] as const;

/** What a stock costs today, and the way to buy it. */
export function StockInvest({ route }: { route: { params: { stockInfo: Stock } } }) {
  const { stockInfo } = route.params;
  const { t } = useTranslation();
  const [clientId] = useState(useSelector(clientIdOnView) ?? '');
  const siteId = useSelector(siteIdOf) ?? '';
  const live = useLookUp(invest.getLiveProductRateRequest({ productId: stockInfo.ID }));
  const goals = useLookUp(invest.getGoalDetailOfClientRequest({ clientId, siteId }));
  const rates = live.answer?.RateDetails ?? {};

  const buy = () => {
    const order: StockOrderParams = {
      stockInfo,
      rateInfo: rates,
      orderType: 'BUY',
      buySaleType: 'Buy',
      selectedPortfolioId: sharePortfolio(rowsOf(goals.answer)),
    };
    navigate('BuyStock', order);
  };

  return (
    <RootView loading={live.loading}>
      <DefaultHeader handleBack={() => pop()} />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
        <StockLine stock={stockInfo} />
        <CellRow>
          {FIGURES.map(({ name, label }) => (
            <Figure key={name} label={t(label)} price={rates[name]} />
          ))}
        </CellRow>
        {live.trouble && <Trouble text={live.trouble} retry={live.retry} />}
      </ScrollView>
      <OrderButtons
        orders={[
          { label: t(i18Key.BUY), color: COLORS.GREEN_3, onPress: buy },
          { label: t(i18Key.SELL), color: COLORS.RED_2 },
        ]}
      />
    </RootView>
  );
}

function Figure({ label, price }: { label: string; price?: number | null }) {
  const { theme } = useLook();
  return (
    <View style={styles.figure}>
      <Text numberOfLines={1} adjustsFontSizeToFit style={[styles.price, { color: theme.fontColor }]}>
        {price ? CONST.RUPEE + formatValue(price) : '0'}
      </Text>
      <Text style={[styles.label, { color: theme.investmentOptions }]}>{label}</Text>
    </View>
  );
}

const { fontFamily, fontSizes } = typography;
const styles = StyleSheet.create({
  page: { gap: Matrics.ms(24), padding: Matrics.ms(16) },
  figure: { alignItems: 'center', gap: Matrics.ms(4) },
  price: { fontFamily: fontFamily.GoogleSans.Bold, fontSize: fontSizes.fs15 },
  label: { textAlign: 'center', fontSize: fontSizes.fs11 },
});
