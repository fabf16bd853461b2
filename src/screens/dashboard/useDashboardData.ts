import { useIsFocused } from '@react-navigation/native';
import dayjs from 'dayjs';
import { useEffect, useEffectEvent, useRef } from 'react';
import { AppState } from 'react-native';
import type { FamilyMember } from '../../core/api/families/portfolioRecords';
import type { ClientProfile } from '../../core/api/families/profileRecords';
import type { Outcome } from '../../core/store/calls';
import { currentState, dispatch } from '../../core/store/current';
import { recordOf, rowsOf } from '../../core/store/fields';
import { useSelector } from '../../core/store/hooks';
import { useWaits } from '../../core/store/useWaits';
import { Storage } from '../../core/utils/Storage';
import { session } from '../../session/slice';
import { blacklist } from '../../state/blacklist/slice';
import { home, type HomeState } from '../../state/home/slice';
import { CONST } from '../../theme';
import { loadFigures, loadSegment, tellFailure } from './figures';
import { about, lastImport } from './requests';

/** What other screens need to know of the client and his site: without his accounts, say, nothing can be bought or opened. */
const FACTS = ['clientMasterData', 'SiteProperties', 'clientProfileInfo', 'clientUccList'] as const;

/**
 * Decides when the home tab's data are asked anew, and knows what is still awaited; the data themselves live in the store.
 * They are loaded once a day, for another choice of members, after a push message was opened, and when the client pulls.
 */
export function useDashboardData() {
  const isInView = useIsFocused();
  const members = useSelector(({ Auth }) => Auth.selectedMembers);
  const wasNotified = useSelector(({ Home }) => Boolean(Home.isMfcNotification));
  const hasProfile = useSelector(({ Home }) => recordOf(Home.clientProfileInfo) !== undefined);
  const { waits, during } = useWaits<'family' | 'figures' | 'profile' | 'accounts' | 'refresh'>();
  const hasFailed = useSelector(({ Blacklist }) => Boolean(Blacklist.hasFailed));
  /** Not when null came in its place: a head then sees his own money alone. An empty list tells that there is none. */
  const isFamilyKnown = useRef(true);

  /** The family's list comes first: all of it is selected once, and the change of members then loads the rest. */
  async function loadAll() {
    const { headId, siteId } = about();
    dispatch(home.setDashboardAPICallDate(new Date().toISOString()));
    const family = await during('family', dispatch(home.getFamilyRequest({ clientId: headId, siteId })));
    if (family.ok) isFamilyKnown.current = Array.isArray(family.value);
    if (!family.ok) tellFailure(family);
    else if (!currentState().Auth.selectFamilyByDefault || !selectAll(rowsOf(currentState().Home.familyListData))) await load();
  }

  /** Everything but the family's list, side by side. */
  async function load() {
    const { clientId, siteId } = about();
    dispatch(home.getPoliciesCountRequest({ clientId, siteId }));
    dispatch(lastImport());
    await Promise.all([during('figures', loadFigures()), ...FACTS.map(loadFact)]);
  }

  function loadFact(fact: (typeof FACTS)[number]) {
    const { userId: clientId, headId, siteId } = about();
    switch (fact) {
      case 'clientMasterData':
        return void dispatch(home.getClientMasterDetailRequest({ clientId: headId, siteId }));
      case 'SiteProperties':
        return void dispatch(home.getSitePropertiesRequest());
      case 'clientProfileInfo':
        return during('profile', dispatch(home.getClientProfileInfoRequest({ clientId, siteId }))).then(keepAddress);
      case 'clientUccList':
        return during('accounts', dispatch(home.getClientUCCListRequest({ clientId, siteId })));
    }
  }

  /** A family that did not come may come now. */
  const refresh = () => during('refresh', isFamilyKnown.current && isThere('familyListData') ? load() : loadAll());

  const open = useEffectEvent(() => void (isFromToday() && isWhole() ? loadSegment() : loadAll()));
  /** Phones keep an app alive for days. */
  const wake = useEffectEvent(() => {
    if (!isFromToday()) void loadAll();
  });
  useEffect(() => {
    open();
    const subscription = AppState.addEventListener('change', state => void (state === 'active' && wake()));
    return () => subscription.remove();
  }, []);

  const answerPush = useEffectEvent(() => {
    if (!wasNotified) return;
    void loadAll();
    dispatch(home.setIsMfcNotifiaction(false));
  });
  useEffect(() => answerPush(), [wasNotified]);

  const before = useRef({ members, isInView });
  const changeMembers = useEffectEvent(() => {
    if (before.current.members === members) return;
    before.current.members = members;
    if (!currentState().Auth.isLogined) return;
    dispatch(blacklist.resetMyInvestment());
    void load();
  });
  useEffect(() => changeMembers(), [members]);

  /** Coming back to the tab loads only what could not be had before. */
  const comeBack = useEffectEvent(() => {
    const isBack = isInView && !before.current.isInView;
    before.current.isInView = isInView;
    if (!isBack || waits.length > 0) return;
    if (!isThere('familyListData')) void loadAll();
    else if (!isThere('dashboardAmounts')) void load();
    else FACTS.filter(fact => !isThere(fact)).forEach(loadFact);
  });
  useEffect(() => comeBack(), [isInView]);

  const waitsFor = (name: (typeof waits)[number]) => waits.includes(name);
  return {
    refreshing: waitsFor('refresh'),
    refresh,
    waitsForFigures: waitsFor('figures'),
    waitsForProfile: waitsFor('profile'),
    waitsForAccounts: waitsFor('accounts'),
    loading: waitsFor('family') || waitsFor('figures') || (waitsFor('profile') && !hasProfile),
    /** The client learns of it when he looks at the dashboard. */
    failed: hasFailed && isInView,
    forgetFailure: () => void dispatch(blacklist.setHasFailed(false)),
  };
}

const isFromToday = () => dayjs(currentState().Home.dashboardAPICallDate ?? null).isSame(dayjs(), 'day');

/** The app may have been closed before all answers were there. */
const isWhole = () => (['familyListData', 'dashboardAmounts', ...FACTS] as const).every(isThere);
const isThere = (field: keyof HomeState) => recordOf<object>(currentState().Home[field] as object) !== undefined;

/** Who is in no family sees what is his own. Gives whether others were on view before. */
function selectAll(family: FamilyMember[]) {
  const isFamily = family.length > 0;
  const members = isFamily ? family.map(({ ID }) => ID) : [Number(about().headId)];
  const areOthers = members.join() !== currentState().Auth.selectedMembers.join();
  if (areOthers) dispatch(session.setSelectedMembers(members));
  dispatch(session.updateFamilyHeader(isFamily));
  dispatch(session.setSelectFamilyByDefault(!isFamily));
  return areOthers;
}

function keepAddress(profile: Outcome<ClientProfile>) {
  const email = profile.ok && profile.value.ClientProfileDetail?.PrimaryEmailId;
  if (email) Storage.setItem(CONST.STORAGE.PRIMARY_EMAIL, email).catch(() => {});
}
