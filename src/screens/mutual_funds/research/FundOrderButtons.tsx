import { StyleSheet, View } from 'react-native';
import { recordOf } from '../../../core/store/fields';
import { useSelector } from '../../../core/store/hooks';
import { Matrics } from '../../../theme';
import type { BuyMFInfo } from '../../mf_orders/openOrder';
import { OrderRow } from '../OrderRow';
import type { FundResearch } from './fundResearch';
import type { MfInvestDetailsParams } from './MfInvestDetails';

/** The first order for a scheme: once or every month. Only for clients who may trade, and who can read what they buy. */
export function FundOrderButtons({ params, research }: { params: MfInvestDetailsParams; research: FundResearch }) {
  const mayTrade = useSelector(({ Home }) => recordOf(Home.clientProfileInfo)?.ClientProfileDetail?.IsTradeAllow);
  if (!mayTrade || !research.scheme.name) return null;
  return (
    <View style={styles.foot}>
      <OrderRow orders={['BUY', 'SIP']} refused={research.scheme.allowsSip ? [] : ['SIP']} info={infoOfFund(params, research)} />
    </View>
  );
}

/** What the order screen is told of a scheme that the client may not hold yet. */
const infoOfFund = ({ MfInfo, ...params }: MfInvestDetailsParams, { scheme, fund }: FundResearch): BuyMFInfo => ({
  ID: MfInfo?.value,
  Name: scheme.name,
  folioNumber: '',
  RiskId: fund?.riskMeter,
  scriptImage: scheme.logoCode ?? null,
  AmcId: scheme.houseId,
  exchangeId: params.exchangeId ?? undefined,
  selectedUccId: params.selectedUccId,
  CurrentUnits: MfInfo?.CurrentUnits ?? 0,
  CurrentValue: MfInfo?.CurrentValue ?? 0,
  dividentReinvestment: params.dividentReinvestment,
  existingPortFolio: params.selectedPortfolioId,
});

const styles = StyleSheet.create({ foot: { padding: Matrics.ms(14) } });
