/*
 * Sends the client to the page where he does his KYC, and records at the back end that he was
 * sent. The site decides the way: IsKYCThroughNSC leads to the exchange, anything else to the
 * provider of the video. Either way the link comes from the back end first, is then opened outside
 * the app, and goes into the record. A request that fails before there is a link is told to the
 * client and ends the attempt. How the KYC went is not learned here; kycReport asks for that
 * later.
 */
import { openLink } from '../../../core/platform/links';
import { settings } from '../../../core/settings';
import { currentState, dispatch } from '../../../core/store/current';
import { recordOf } from '../../../core/store/fields';
import { tellTrouble } from '../../../core/store/trouble';
import type { Ask } from '../../../core/store/useAsk';
import { loginUser, siteRecord } from '../../../session/selectors';
import { session } from '../../../session/slice';
import { CONST } from '../../../theme/constants';
import { Popup } from '../../../theme/Popup';

/**
 * Reads the store at the moment of the call, so each start works with the user, site and contact
 * details as they are then.
 */
function client() {
  const state = currentState();
  const prospect = recordOf(state.Auth.prospectData)?.prospect;
  return { user: loginUser(state), site: siteRecord(state), email: prospect?.Email, phone: prospect?.Phone };
}

/** Begins the KYC of a client, which he does on the page of the exchange or of the provider, outside the app. */
export const startKyc = (ask: Ask, panCard: string) =>
  client().site?.IsKYCThroughNSC ? startAtExchange(ask, panCard) : startOnVideo(ask, panCard);

async function startAtExchange(ask: Ask, panCard: string) {
  const { user, site, email, phone } = client();
  const registered = await ask(
    session.sendNSEKYCRegistrationRequest({
      Pan: panCard,
      ClientCallBackUrl: CONST.BASE_URL.PROD,
      SiteTransactionId: site?.SiteTransactionId,
      SiteMemberId: user?.UserId,
      SiteId: CONST.MAIN_SITE_ID,
      ExchangeId: site?.ExchangeId,
      investoremail: email,
      InvestorMobileNo: phone,
    }),
  );
  if (!registered.ok) return tellTrouble(registered);
  const link: string | undefined = registered.value?.Result?.EKycLink;
  if (!link) return;

  Popup.success(registered.value.Message);
  // Opening is not waited for, so the record below is sent even when the page can't be opened.
  openLink(link).catch(() => Popup.error('Unable to open page'));
  // Waiting here keeps the caller's run going until the record is answered, and lets a failure be
  // told. The video way sends its record without waiting.
  tellTrouble(
    await dispatch(
      session.addVideoNSEKYCRequest({
        ClientId: user?.UserId,
        FirstApp_PanNo: panCard,
        FirstApp_Status: 'Success',
        FirstApp_AutoLoginURL: link,
        FirstApp_MobileAutoLoginURL: link,
        CreatedDate: new Date().toISOString(),
      }),
    ),
  );
}

/** The provider wants a new name each time. Numbers are added up, as it has always got them. */
const channelUser = (userId: number | string | undefined) => `${(userId as number) + Date.now()}${settings.kycUserSuffix}`;

async function startOnVideo(ask: Ask, panCard: string) {
  const { user, email, phone } = client();
  // The login must come first: its answer holds the userId and id that the next request sends as
  // ChannelId and AccessToken.
  const channel = await ask(session.channelLoginRequest());
  if (!channel.ok) return tellTrouble(channel);
  const opened = await ask(
    session.getOnBoardingUrlRequest({
      ChannelId: channel.value?.Response?.userId,
      AccessToken: channel.value?.Response?.id,
      Email: email,
      UserName: channelUser(user?.UserId),
      Phone: phone,
      Name: user?.Name,
    }),
  );
  if (!opened.ok) return tellTrouble(opened);
  // The empty object stands in for a missing answer, so that taking it apart can't throw and the
  // check of the link below ends the attempt.
  const { id, autoLoginUrL, mobileAutoLoginUrl } = opened.value?.Response?.createdObj ?? {};
  if (!autoLoginUrL) return;

  openLink(autoLoginUrL).catch(() => Popup.error('Unable to process video KYC'));
  void dispatch(
    session.addVideoKYCRequest({
      ClientId: user?.UserId,
      FirstApp_ContactDocument: '',
      FirstApp_Video: '',
      FirstApp_PanNo: panCard,
      FirstApp_UserName: id,
      FirstApp_Status: 'Success',
      FirstApp_AutoLoginURL: autoLoginUrL,
      FirstApp_MobileAutoLoginURL: mobileAutoLoginUrl,
      CreatedDate: new Date().toISOString(),
    }),
  );
}
