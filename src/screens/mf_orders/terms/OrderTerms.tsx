import { pop } from '../../../core/navigation/Navigation';
import { WebView } from '../../../core/platform/WebView';
import { useSelector } from '../../../core/store/hooks';
import { useLookUp } from '../../../core/store/useLookUp';
import { i18Key, useTranslation } from '../../../i18n';
import { siteId as siteIdOf } from '../../../session/selectors';
import { invest } from '../../../state/invest/slice';
import { CONST } from '../../../theme/constants';
import { DefaultHeader } from '../../../theme/controls/DefaultHeader';
import { RootView } from '../../../theme/controls/RootView';
import { Trouble } from '../../../theme/controls/Trouble';
import { termsPage } from './termsPage';

/** What a client agrees to with an order, in the distributor's words. */
export function OrderTerms() {
  const { t } = useTranslation();
  const params = { SiteId: useSelector(siteIdOf) ?? '', LoginType: CONST.LOGIN_TYPE };
  const { answer, loading, trouble, retry } = useLookUp(invest.getTradeOrderTermsNConditionRequest({ params }));

  return (
    <RootView loading={loading}>
      <DefaultHeader label={t(i18Key.TERMS_CONDITION)} handleBack={() => pop()} />
      {trouble && <Trouble text={trouble} retry={retry} />}
      {!loading && !trouble && <WebView source={{ html: termsPage(String(answer ?? '')) }} />}
    </RootView>
  );
}
