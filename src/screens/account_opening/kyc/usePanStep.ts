import { useEffect, useRef, useState } from 'react';
import { navigate } from '../../../core/navigation/Navigation';
import { preload } from '../../../core/navigation/preload';
import { currentState, dispatch } from '../../../core/store/current';
import { useSelector } from '../../../core/store/hooks';
import { useAsk } from '../../../core/store/useAsk';
import { useHeldRun } from '../../../core/store/useHeldRun';
import { EXCHANGE_IDS } from '../../../core/utils/status';
import { Validator } from '../../../core/utils/Validator';
import { i18Key, useTranslation } from '../../../i18n';
import { loginUser, siteRecord } from '../../../session/selectors';
import { session } from '../../../session/slice';
import { CONST } from '../../../theme/constants';
import { Popup } from '../../../theme/Popup';
import { openEndPage } from '../ends/openEndPage';
import { answered, isPanAlone, type Answers } from '../record';
import type { Redirect } from './DigiLockerModal';
import { isKycDone } from './isKycDone';
import { kycReport } from './kycReport';
import { startKyc } from './startKyc';
import { useDigiLocker } from './useDigiLocker';

/** Milliseconds that the screen takes to come up. */
const ARRIVAL = 500;

/** The client's PAN and his KYC, which decide how he goes on. */
export function usePanStep() {
  const { t } = useTranslation();
  const ask = useAsk();
  const site = useSelector(siteRecord);
  const [panCard] = useState<string>(() => currentState().Auth.clientMasterData?.ClientMasterDto?.PANNO ?? '');
  const isValid = Validator.validatePan(panCard.trim());
  const isBSE = site?.ExchangeId === EXCHANGE_IDS.BSE;
  const isNSE = site?.ExchangeId === EXCHANGE_IDS.NSE;

  const [tradeCode, setTradeCode] = useState('');
  const [asksTradeCode, setAsksTradeCode] = useState(false);
  /** The code that the site offers, perhaps still on its way. */
  const offered = useRef<Promise<string>>(undefined);
  /** Absent until the provider has been asked. */
  const [isCompliant, setIsCompliant] = useState<boolean>();
  const [checking, setChecking] = useState(isValid);
  const { isRunning, run } = useHeldRun();
  const digiLocker = useDigiLocker(saveAndAsk);

  useEffect(() => {
    preload('BasicInfo');
    if (isBSE) offered.current = fetchTradeCode();
    if (!isValid) return;
    const timer = setTimeout(async () => {
      setIsCompliant(await isKycDone(ask, panCard));
      setChecking(false);
    }, ARRIVAL);
    return () => clearTimeout(timer);
  }, []);

  async function fetchTradeCode() {
    const found = await ask(session.getTradeCodeForClientRequest({ siteId: site?.SiteId }));
    const code = found.ok && found.value?.data ? String(found.value.data) : '';
    setTradeCode(code);
    setAsksTradeCode(!code);
    return code;
  }

  /**
   * The steps' forms begin anew here: those of an earlier attempt must not get into this one. Only what the client has said of his
   * taxes is remembered. Not without the code by which BSE will know him: he waits for the site's, or gives his own. Without a valid
   * PAN he is never asked for one.
   */
  async function startForms() {
    const code = tradeCode.trim() || (await offered.current) || '';
    if (isBSE && isValid && !code) {
      Popup.error(`${t(i18Key.VALIDATIONS.ENTER_VALID)} ${t(i18Key.UCC)}`);
      return false;
    }
    const before = currentState().Auth.onboardingData;
    dispatch(session.setOnboardingData({ panCard, tradeCode: code, ...(before?.panCard === panCard && { fatca: before.fatca }) }));
    return true;
  }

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
    const record = answered(currentState().Auth.clientMasterData, { ...answers, client });
    // His PAN alone is no news to the back end, and would take the place of what it may have of him.
    if (!isPanAlone(record)) void dispatch(session.insertMakerClientMasterRequest(record));
    const report = await kycReport(ask, panCard);
    if (report.ok && report.value) setIsCompliant(true);
    if (report.ok || !report.reason) navigate('BasicInfo');
  }

  async function goOn(withDigiLocker: boolean) {
    if (!(await startForms())) return;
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
    waiting: isRunning && !digiLocker.fetching,
    canGoOn: isValid && (!isBSE || tradeCode.trim() !== ''),
    goOn: (withDigiLocker: boolean) => run(() => goOn(withDigiLocker)),
    startKyc: () => run(() => startKyc(ask, panCard)),
    digiLocker: {
      ...digiLocker,
      start: () =>
        run(async () => {
          if (await startForms()) await digiLocker.start();
        }),
      consented: (redirect: Redirect) => run(() => digiLocker.consented(redirect)),
    },
    portal: site?.ClientLoginUrl ?? '',
  };
}
