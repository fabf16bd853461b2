/*
 * Asks after the KYC that startKyc began, in the same two ways: at the exchange if the site has
 * IsKYCThroughNSC, otherwise at the provider of the video. A failed request is handed back as it
 * is, so that the caller can tell "not done" from "not known": saveAndAsk in usePanStep moves on
 * after the first, but stays if a failure has a reason.
 */
import type { Outcome } from '../../../core/store/calls';
import { currentState } from '../../../core/store/current';
import { recordOf } from '../../../core/store/fields';
import type { Ask } from '../../../core/store/useAsk';
import { loginUser, siteRecord } from '../../../session/selectors';
import { session } from '../../../session/slice';

/** Until the client has been through the video. */
const NOT_YET = 'draft';

/** How the KYC stands that the client may have done outside the app meanwhile. */
export async function kycReport(ask: Ask, panCard: string): Promise<Outcome<boolean>> {
  const state = currentState();
  const site = siteRecord(state);
  if (site?.IsKYCThroughNSC) {
    const userId = loginUser(state)?.UserId;
    const status = await ask(
      session.checkNSEKYCStatusRequest({
        panCard,
        siteTransactionId: site.SiteTransactionId,
        siteMemberId: userId,
        clientId: userId,
        siteId: site.SiteId,
      }),
    );
    // Done means a StatusCode of 1; an answer without one is a plain no, not a failure.
    return status.ok ? { ok: true, value: status.value?.StatusCode === 1 } : status;
  }

  const opened = recordOf(state.Auth.onBoardingUrl)?.Response;
  const pulled = await ask(
    session.pullOnboardingsRequest({
      ChannelId: opened?.channelId,
      AccessToken: recordOf(state.Auth.channelLoginata)?.Response?.id,
      OnboardingId: opened?.id,
    }),
  );
  return pulled.ok ? { ok: true, value: pulled.value?.Response?.ClientMasterDto?.VideoKYCStatus !== NOT_YET } : pulled;
}
