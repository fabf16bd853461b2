import dayjs from 'dayjs';
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import type { FamilyMember } from '../../core/api/families/portfolioRecords';
import type { Outcome } from '../../core/store/calls';
import { currentState } from '../../core/store/current';
import { recordOf, rowsOf } from '../../core/store/fields';
import { useDispatch, useSelector } from '../../core/store/hooks';
import { useAsk } from '../../core/store/useAsk';
import { useWaits } from '../../core/store/useWaits';
import { dayText } from '../../core/utils/dayText';
import { Storage } from '../../core/utils/Storage';
import { session } from '../../session/slice';
import { blacklist } from '../../state/blacklist/slice';
import { home } from '../../state/home/slice';
import { CONST } from '../../theme';
import { productCards, totals } from './products';
import { about, segmentRequest } from './requests';
import { startRequests } from './startRequests';

/** Milliseconds from a failure to its message. */
const ERROR_DELAY = 500;

/** What the home tab shows lives in the store. This decides when it is asked anew, and knows what is still awaited. */
export function useDashboardData(showPopup: (hasPopup: boolean) => void) {
  const dispatch = useDispatch();
  const ask = useAsk();
  const { waits, start, end } = useWaits<'family' | 'portfolio' | 'products' | 'profile' | 'accounts'>();
  const [refreshing, setRefreshing] = useState(false);
  const [failed, setFailed] = useState(false);
  const segment = useRef(0);
  const members = useSelector(({ Auth }) => Auth.selectedMembers);
  const reopened = useSelector(({ Home }) => Boolean(Home.isMfcNotification));
  const hasFamily = useSelector(({ Home }) => Array.isArray(Home.familyListData));
  const hasProfile = useSelector(({ Home }) => recordOf(Home.clientProfileInfo) !== undefined);
  const hasFigures = useSelector(({ Home }) => Home.dashboardAmounts !== undefined);

  /** The maintenance alert speaks for itself, and a session that has ended needs no message any more. */
  const tellFailure = ({ reason, message }: Extract<Outcome<unknown>, { ok: false }>) => {
    if (!reason && message !== 401) setTimeout(() => setFailed(true), ERROR_DELAY);
  };

  async function loadFamily() {
    const { headId, siteId } = about();
    start('family');
    const family = await ask(home.getFamilyRequest({ clientId: headId, siteId }));
    if (!family.ok) tellFailure(family);
    else if (currentState().Auth.selectFamilyByDefault) selectAll(rowsOf(family.value));
    else load();
    end('family');
  }

  /** The change of members then loads the rest. Who is in no family sees what is his own. */
  function selectAll(family: FamilyMember[]) {
    const isFamily = family.length > 0;
    dispatch(session.setSelectedMembers(isFamily ? family.map(({ ID }) => ID) : [Number(about().headId)]));
    dispatch(session.updateFamilyHeader(isFamily));
    dispatch(session.setSelectFamilyByDefault(!isFamily));
  }

  /** Everything but the family's list, side by side. */
  function load() {
    const { userId, headId, clientId, siteId } = about();
    dispatch(home.getClientMasterDetailRequest({ clientId: headId, siteId }));
    void loadAccounts();
    void loadPortfolio();
    void loadProfile();
    dispatch(home.getPoliciesCountRequest({ clientId, siteId }));
    dispatch(
      home.getCASImportFileLogRequest({ displayStart: 0, displayLength: 1, sortCol: 'AddDate', sortDir: 'desc', siteId, clientId: userId }),
    );
    dispatch(home.getBRBPdataRequest());
    dispatch(home.getSitePropertiesRequest());
    showSegment(segment.current, true);
    dispatch(home.getMaxProductRateDateRequest());
  }

  async function loadAccounts() {
    const { userId, siteId } = about();
    start('accounts');
    await ask(home.getClientUCCListRequest({ clientId: userId, siteId }));
    end('accounts');
  }

  /** An answer without a total changes nothing: the figures on show are of the same members. */
  async function loadPortfolio() {
    const { clientId, siteId } = about();
    const isOnView = () => clientId === about().clientId;
    start('portfolio');
    start('products');
    const types = ask(home.getProductsRequest({ params: { siteId } })); // at the same time: the cards come with the totals
    const answer = await ask(home.getClientPortfolioRequest({ clientId, siteId, productType: '', transDate: dayText() }));
    const portfolio = (answer.ok && answer.value) || {};
    const amounts = totals(portfolio.GrandTotal);
    if (!answer.ok) tellFailure(answer);
    if (amounts && isOnView()) dispatch(home.setDashboardAmounts(amounts));
    end('portfolio');

    const site = amounts && (await types);
    if (site && isOnView()) dispatch(home.setProducts(productCards(portfolio, site.ok ? rowsOf(site.value) : undefined)));
    end('products');
  }

  async function loadProfile() {
    const { userId, siteId } = about();
    start('profile');
    const profile = await ask(home.getClientProfileInfoRequest({ clientId: userId, siteId }));
    const email = profile.ok && profile.value.ClientProfileDetail?.PrimaryEmailId;
    if (email) Storage.setItem(CONST.STORAGE.PRIMARY_EMAIL, email).catch(() => {});
    end('profile');
  }

  /** Loads a part of My Investments when it is needed: a part that is there is only asked again by `force`. */
  const showSegment = useCallback(
    (index: number, force = false) => {
      segment.current = index;
      const request = segmentRequest(index, force);
      if (request) dispatch(request);
    },
    [dispatch],
  );

  function refresh() {
    setRefreshing(true);
    if (hasFamily) load();
    else void loadFamily();
  }

  const reload = useEffectEvent(() => {
    if (!reopened) return;
    void loadFamily();
    dispatch(home.setIsMfcNotifiaction(false));
  });
  useEffect(() => reload(), [reopened]);

  /** By itself the dashboard loads once a day. What the last load left unfinished is no reason to wait until tomorrow. */
  const open = useEffectEvent(() => {
    startRequests(showPopup);
    const loaded = currentState().Home.dashboardAPICallDate;
    const isLoaded = hasFamily && hasProfile && hasFigures;
    if (isLoaded && loaded && dayjs(loaded).isSame(dayjs(), 'day')) return showSegment(segment.current);
    void loadFamily();
    dispatch(home.setDashboardAPICallDate(new Date().toISOString()));
  });
  useEffect(() => open(), []);

  const shownMembers = useRef(members);
  const changeMembers = useEffectEvent(() => {
    if (shownMembers.current === members) return;
    shownMembers.current = members;
    if (!currentState().Auth.isLogined) return;
    dispatch(blacklist.resetMyInvestment());
    load();
  });
  useEffect(() => changeMembers(), [members]);

  const idle = waits.length === 0;
  useEffect(() => {
    if (idle) setRefreshing(false);
  }, [idle]);

  const isWaiting = (name: (typeof waits)[number]) => waits.includes(name);
  return {
    refreshing,
    refresh,
    showSegment,
    waitsForPortfolio: isWaiting('portfolio'),
    waitsForProfile: isWaiting('profile'),
    waitsForAccounts: isWaiting('accounts'),
    loading: isWaiting('family') || isWaiting('portfolio') || (isWaiting('profile') && !hasProfile),
    failed,
    forgetFailure: () => setFailed(false),
  };
}
