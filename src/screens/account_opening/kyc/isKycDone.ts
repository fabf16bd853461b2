import { currentState } from '../../../core/store/current';
import type { Ask } from '../../../core/store/useAsk';
import { loginUser } from '../../../session/selectors';
import { session } from '../../../session/slice';
import { seal, unseal } from './sealed';

const DONE = 1;

const question = (panCard: string) => ({ FirstPan: panCard, SecPan: '', ThirdPan: '', TaxStatus: '01', IsNewVersion: 'FTM' });

/** Asks the provider of video KYC whether a client is compliant already. Whatever goes wrong means that he is not known to be. */
export async function isKycDone(ask: Ask, panCard: string) {
  const access = await ask(session.checkVideoKYCAcessTokenRequest());
  if (!access.ok || !access.value?.response) return false;
  const accessToken: string = unseal(access.value.response)?.access_token ?? '';
  const token = loginUser(currentState())?.IsVideoKyc ? await seal(question(panCard)) : '';

  const checked = await ask(session.checkVideoKYCRequest({ token, accessToken }));
  const said = checked.ok && checked.value?.response ? unseal(checked.value.response) : undefined;
  return said?.Code === DONE && said.Response?.STATUS === DONE;
}
