import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { goHome, pop } from '../../../core/navigation/Navigation';
import { useBackButton } from '../../../core/navigation/useBackButton';
import { WebView } from '../../../core/platform/WebView';
import type { WebViewHandle } from '../../../core/platform/WebViewProps';
import { useAsk } from '../../../core/store/useAsk';
import { useHeldRun } from '../../../core/store/useHeldRun';
import { Validator } from '../../../core/utils/Validator';
import { DefaultHeader } from '../../../theme/controls/DefaultHeader';
import { Loader } from '../../../theme/controls/Loader';
import { RootView } from '../../../theme/controls/RootView';
import { openDepositOrder } from './openDepositOrder';
import type { CFDPaymentParams } from './paymentPage';
import { PaymentStatusPopup } from './PaymentStatusPopup';
import { usePaymentStatus } from './usePaymentStatus';

/** The issuer's own payment page. How the payment went is asked of the back end, not read from the page. */
export function CFDPaymentScreen({ route: { params } }: { route: { params: CFDPaymentParams } }) {
  const ask = useAsk();
  const page = useRef<WebViewHandle>(null);
  const [isLoaded, setLoaded] = useState(false);
  const [canGoBack, setCanGoBack] = useState(false);
  const { run, isRunning: isLeaving } = useHeldRun();
  const end = usePaymentStatus(params.transactionNO);
  useBackButton(() => page.current?.goBack(), canGoBack && !end);

  function leave() {
    if (end?.result !== 'paid' && end?.result !== 'failed') return goHome();
    return void run(() => openDepositOrder(ask, params));
  }

  return (
    <RootView loading={isLeaving}>
      <DefaultHeader label={params.title} handleBack={() => pop()} />
      <View style={styles.page}>
        <WebView
          ref={page}
          isPrivate
          source={{ uri: Validator.isValidUrl(params.uri) ? params.uri : 'about:blank' }}
          onNavigate={state => setCanGoBack(state.canGoBack)}
          onLoadEnd={() => setLoaded(true)}
        />
        <Loader visible={!isLoaded} />
      </View>
      {end && !isLeaving && <PaymentStatusPopup {...end} email={params.email} onPressOK={leave} />}
    </RootView>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
