import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useBackButton } from '../../../core/navigation/useBackButton';
import { pageAddress } from '../../../core/platform/appAddress';
import { WebView } from '../../../core/platform/WebView';
import { useSelector } from '../../../core/store/hooks';
import { Validator } from '../../../core/utils/Validator';
import { siteRecord } from '../../../session/selectors';
import { DefaultHeader } from '../../../theme/controls/DefaultHeader';
import { Loader } from '../../../theme/controls/Loader';
import { RootView } from '../../../theme/controls/RootView';
import type { OrderPaymentParams } from '../openPages';
import { PaymentOutcome } from './PaymentOutcome';
import { paymentResult } from './paymentResult';
import { usePayment } from './usePayment';

/** The exchange's own payment page, and how the payment went. */
export function OrderPayment({ route: { params } }: { route: { params: OrderPaymentParams } }) {
  const portal = useSelector(state => siteRecord(state)?.ClientLoginUrl);
  const paymentPage = pageAddress(params.paymentLink);
  const hasPage = Validator.isValidUrl(paymentPage);
  const [isLoaded, setLoaded] = useState(false);
  const { result, hear, leave, leaving } = usePayment(params);
  useBackButton(leave);

  return (
    <RootView loading={leaving}>
      <DefaultHeader handleBack={leave} />
      {result === undefined ? (
        <View style={styles.page}>
          <WebView
            isPrivate
            source={{ uri: hasPage ? paymentPage : 'about:blank' }}
            onNavigate={({ url }) => hear(paymentResult(url, portal))}
            onLoadEnd={() => setLoaded(true)}
          />
          <Loader visible={hasPage && !isLoaded} />
        </View>
      ) : (
        <PaymentOutcome result={result} onPress={leave} />
      )}
    </RootView>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
