import { useEffect, useState } from 'react';
import { navigate } from '../../../core/navigation/Navigation';
import { preload } from '../../../core/navigation/preload';
import { currentState, dispatch } from '../../../core/store/current';
import { useSelector } from '../../../core/store/hooks';
import { useAsk } from '../../../core/store/useAsk';
import { EXCHANGE_IDS } from '../../../core/utils/status';
import { Validator } from '../../../core/utils/Validator';
import { loginUser, siteRecord } from '../../../session/selectors';
import { session } from '../../../session/slice';
import { CONST } from '../../../theme/constants';
import { openEndPage } from '../ends/openEndPage';
import { answered, type Answers } from '../record';
import { useOneAtATime } from '../useOneAtATime';
import type { Redirect } from './DigiLockerModal';
import { isKycDone } from './isKycDone';
import { kycReport } from './kycReport';
import { startKyc } from './startKyc';
import { useDigiLocker } from './useDigiLocker';

/** Milliseconds that the screen takes to come up. */
const ARRIVAL = 500;

/** The client's PAN and his KYC, which decide how he goes on. */
export function usePanStep() {
  const ask = useAsk();
  const site = useSelector(siteRecord);
  const [panCard] = useState<string>(() => currentState().Auth.clientMasterData?.ClientMasterDto?.PANNO ?? '');
  const isValid = Validator.validatePan(panCard.trim());
  const isBSE = site?.ExchangeId === EXCHANGE_IDS.BSE;
  const isNSE = site?.ExchangeId === EXCHANGE_IDS.NSE;

  const [tradeCode, setTradeCode] = useState('');
  const [asksTradeCode, setAsksTradeCode] = useState(false);
  /** Absent until the provider has been asked. */
  const [isCompliant, setIsCompliant] = useState<boolean>();
  const [checking, setChecking] = useState(isValid);
  const { waiting, run } = useOneAtATime();
  const digiLocker = useDigiLocker(saveAndAsk);

  useEffect(() => {
    preload('BasicInfo');
    if (isBSE) fetchTradeCode();
    if (!isValid) return;
    const timer = setTimeout(async () => {
      setIsCompliant(await isKycDone(ask, panCard));
      setChecking(false);
    }, ARRIVAL);
    return () => clearTimeout(timer);
  }, []);

  async function fetchTradeCode() {
    const offered = await ask(session.getTradeCodeForClientRequest({ siteId: site?.SiteId }));
    if (offered.ok && offered.value?.data) setTradeCode(String(offered.value.data));
    else setAsksTradeCode(true);
  }

  /** The steps' forms begin anew here: those of an earlier attempt must not get into this one. */
  const startForms = () => dispatch(session.setOnboardingData({ panCard, tradeCode }));

  /** The PAN's account at NSE, if it has one. */
  async function findAccount() {
    const found = await ask(
      session.getNSEFatchIINDetailsRequest({
        params: {
          siteId: site?.SiteId,
          siteTransactionId: site?.SiteTransactionId,
          fhpan: panCard,
          clientId: loginUser(currentState())?.UserId,
          UTMCode: null,
          UTMReferralCode: currentState().Auth.referralCode || null,
        },
      }),
    );
    return found.ok && found.value?.StatusCode === 1 ? (found.value.Data ?? {}) : undefined;
  }

  async function saveAndAsk(answers: Answers = {}) {
    const client = { ...answers.client, PANNO: panCard };
    ask(session.insertMakerClientMasterRequest(answered(currentState().Auth.clientMasterData, { ...answers, client })));
    const report = await kycReport(ask, panCard);
    if (report.ok && report.value) setIsCompliant(true);
    if (report.ok || !report.reason) navigate('BasicInfo');
  }

  async function goOn(withDigiLocker: boolean) {
    startForms();
    const account = isNSE ? await findAccount() : undefined;
    if (account) openEndPage(CONST.MAIN_SITE_ID, { isIINAlready: true, tradeCode: account.TradeCode, isActive: account.IsActive });
    else if (withDigiLocker) await digiLocker.start();
    else await saveAndAsk();
  }

  return {
    panCard,
    isValid,
    isNSE,
    hasDigiLocker: site?.IsDigiLockerEnable === true,
    tradeCode,
    setTradeCode,
    asksTradeCode,
    isCompliant,
    checking,
    waiting: waiting && !digiLocker.fetching,
    canGoOn: isValid && (!isBSE || tradeCode.trim() !== ''),
    goOn: (withDigiLocker: boolean) => run(() => goOn(withDigiLocker)),
    startKyc: () => run(() => startKyc(ask, panCard)),
    digiLocker: {
      ...digiLocker,
      start: () =>
        run(async () => {
          startForms();
          await digiLocker.start();
        }),
      consented: (redirect: Redirect) => run(() => digiLocker.consented(redirect)),
    },
    portal: site?.ClientLoginUrl ?? '',
  };
}
