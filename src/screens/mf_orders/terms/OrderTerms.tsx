import { useEffect, useEffectEvent, useState } from 'react';
import { pop } from '../../../core/navigation/Navigation';
import { WebView } from '../../../core/platform/WebView';
import { currentState } from '../../../core/store/current';
import { useLoad } from '../../../core/store/useLoad';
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
  const { load, waitsFor, trouble } = useLoad<'terms'>();
  const [terms, setTerms] = useState<string>();

  async function fetch() {
    const params = { SiteId: siteIdOf(currentState()) ?? '', LoginType: CONST.LOGIN_TYPE };
    const answer = await load('terms', invest.getTradeOrderTermsNConditionRequest({ params }));
    if (answer.ok) setTerms(String(answer.value ?? ''));
  }
  const open = useEffectEvent(fetch);
  useEffect(() => void open(), []);

  return (
    <RootView loading={waitsFor !== undefined}>
      <DefaultHeader label={t(i18Key.TERMS_CONDITION)} handleBack={() => pop()} />
      {terms === undefined && trouble && <Trouble text={trouble} retry={fetch} />}
      {terms !== undefined && <WebView source={{ html: termsPage(terms) }} />}
    </RootView>
  );
}
