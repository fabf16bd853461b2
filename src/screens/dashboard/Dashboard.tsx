/*
 * Puts the home screen together and decides what may show at which moment. Figures, products and
 * banners are read from the store, while hooks run the requests and hand back flags, handlers and
 * sheet props. The waits of three of these hooks are merged into one flag, which drives the
 * loading state, holds back the error message and, once it has been quiet for a while, releases
 * the banners and the preloading of the drill-down. The children get their data and handlers as
 * props, and the modals stand beside the scrolling part, not in it.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Fence } from '../../core/navigation/Fence';
import { Navigation } from '../../core/navigation/Navigation';
import { recordOf, rowsOf } from '../../core/store/fields';
import { useSelector } from '../../core/store/hooks';
import { ADS_MODAL_HEIGHT_POSITION } from '../../core/utils/knowledgeCentre';
import { i18Key, useTranslation } from '../../i18n';
import { loginUser, siteRecord } from '../../session/selectors';
import { IMAGES, Matrics } from '../../theme';
import { ReadOnlyModal } from '../../theme/controls/ReadOnlyModal';
import { RefreshScroll } from '../../theme/controls/RefreshScroll';
import { RootView } from '../../theme/controls/RootView';
import { useLook } from '../../theme/useLook';
import { AdsModal } from './ads/AdsModal';
import { FixedBanner } from './ads/FixedBanner';
import { DashboardMenu } from './DashboardMenu';
import { MFDataImportModal } from './mf_central/MFDataImportModal';
import { useStatementImport } from './mf_central/useStatementImport';
import { dashboardScrolled } from './my_investment/dashboardScroll';
import { MyInvestment } from './my_investment/MyInvestment';
import { preloadDrillDown } from './my_investment/MyInvestmentBottomSheet';
import { OverallPortfolioModal } from './OverallPortfolioModal';
import { placeholderOf } from './placeholderOf';
import { RenderDashboardAmounts } from './RenderDashboardAmounts';
import { RenderDashboardHeader } from './RenderDashboardHeader';
import { useDashboardData } from './useDashboardData';
import { useForcedPasswordReset } from './useForcedPasswordReset';
import { useLandingPage } from './useLandingPage';
import { useOpenAccount } from '../account_opening/useOpenAccount';
import { usePortfolioSplit } from './usePortfolioSplit';
import { useStartRequests } from './useStartRequests';

/**
 * Stands outside the component, so the header gets the same function on every render.
 */
const openProfile = () => Navigation.navigate('MyProfile');

/** Milliseconds without a wait after which the figures are there. */
const QUIET = 100;

/** The first thing a family sees: what it owns, what it has gained, and the way into everything else. */
export function Dashboard() {
  const { theme } = useLook();
  const { t } = useTranslation();
  const site = useSelector(siteRecord);
  const amounts = useSelector(({ Home }) => Home.dashboardAmounts);
  /** Sooner it would jump when the products come above it. */
  const showsInvestments = useSelector(({ Home }) => Home.dashboardAmounts !== undefined || Home.products.length > 0);
  const tradingAccounts = useSelector(({ Home }) => Home.clientUccList);
  // Takes the first row as it comes, without sorting. With no rows it is undefined, and the import
  // button then shows no date.
  const lastImport = useSelector(({ Home }) => rowsOf(Home.casImportFileLogData).at(0)?.AddDate);
  const canImport = useSelector(state => Boolean(loginUser(state)?.MFCentral_Enabled));
  // May be undefined, hence the `banners?.` below; the popup's height falls back to that of
  // 'Large'.
  const banners = useSelector(({ Home }) => recordOf(Home.adsBannerInfo));
  const greeting = useStartRequests();
  const data = useDashboardData();
  // Its loading flag is left out of `waiting` below: the portfolio sheet shows a spinner of its
  // own, and the screen behind it needn't be covered.
  const split = usePortfolioSplit();
  const account = useOpenAccount();
  // The handler is taken out because the import button and all three banners share it. What
  // remains holds the wait and the props of the import sheet.
  const { onPressImportMF, ...statement } = useStatementImport();
  // A new request that should cover the screen and delay the banners has to be added here.
  const waiting = data.loading || account.waiting || statement.waiting;
  // Unlike `waiting`, this doesn't go back: a later refresh or import leaves banners that are
  // already on screen where they are.
  const hasFigures = useHasSettled(waiting);
  useLandingPage(data.refreshing);
  useForcedPasswordReset();

  // During a pull to refresh the scroll view shows the progress, so the loading state of the whole
  // screen is kept off. The failure message waits until nothing is running, and stays until
  // forgetFailure is called. The separator gets a margin of its own only where no middle banner
  // stands above it.
  return (
    <RootView loading={waiting && !data.refreshing}>
      <RenderDashboardHeader appData={site} onUserImagePress={openProfile} />
      <RefreshScroll
        refreshing={data.refreshing}
        onRefresh={data.refresh}
        onScroll={dashboardScrolled}
        scrollEventThrottle={16}
        nestedScrollEnabled
        showsVerticalScrollIndicator={false}>
        <RenderDashboardAmounts
          appData={site}
          dashboardAmounts={amounts}
          isHolding={data.waitsForFigures}
          onPressAmountArrow={split.open}
          onNavigateTo={() => Navigation.navigate('Analysis')}
          clientUccList={tradingAccounts}
          isUccListLoading={data.waitsForAccounts}
          handleOpenAccount={account.openAccount}
          isShowImportMfHolding={canImport}
          isDisabledImportMfHolding={data.waitsForProfile}
          handleImportMFHolding={onPressImportMF}
          lastImportedMFHolding={lastImport}
        />
        <FixedBanner data={banners?.fixed.Top} isHeld={!hasFigures} onPressMFC={onPressImportMF} />
        <DashboardMenu />
        <FixedBanner data={banners?.fixed.Middle} isHeld={!hasFigures} onPressMFC={onPressImportMF} />
        <View style={[styles.separator, !banners?.fixed.Middle && styles.apart, { backgroundColor: theme.borderColor }]} />
        {showsInvestments && <MyInvestment bannerData={hasFigures ? banners?.fixed.Bottom : null} onPressMFC={onPressImportMF} />}
      </RefreshScroll>
      <ReadOnlyModal
        visible={data.failed && !waiting}
        theme={theme}
        image={IMAGES.DELETE_ICON}
        message={t(i18Key.ERROR_MSG)}
        isShowBtn
        btnText="OK"
        onPressOk={data.forgetFailure}
      />
      <MFDataImportModal {...statement.sheet} />
      <OverallPortfolioModal
        isVisible={split.isVisible}
        loading={split.loading}
        list={split.list}
        retry={split.retry}
        totalAmount={amounts?.MarketValue}
        placeholder={placeholderOf(amounts)}
        onPressClose={split.close}
      />
      <Fence isDecoration>
        <AdsModal
          isVisible={greeting.hasPopup}
          data={banners?.popup}
          modalheight={ADS_MODAL_HEIGHT_POSITION[banners?.popup?.Size ?? 'Large']}
          onClose={greeting.closePopup}
        />
      </Fence>
    </RootView>
  );
}

/** True once the first wait is over, and from then on: the figures come before everything that is heavy to load. */
function useHasSettled(waiting: boolean) {
  // Starts as false even if nothing is waiting on the first render, so the banners are held for at
  // least the QUIET time.
  const [settled, setSettled] = useState(false);
  useEffect(() => {
    // Once settled there is nothing left to time, and later waits start no timer.
    if (settled || waiting) return;
    // Requests may follow one another with a short gap. If a wait ends and the next begins 60 ms
    // later, the cleanup stops the timer; when that one ends, the full 100 ms are counted anew.
    const timer = setTimeout(() => {
      setSettled(true);
      // Started only now so that it doesn't compete with the requests for the figures. A failure
      // is swallowed because nobody has asked for a sheet yet.
      preloadDrillDown().catch(() => {}); // opening a sheet tries again
    }, QUIET);
    // Runs on unmount too, so leaving the screen early neither sets state nor starts the preload.
    return () => clearTimeout(timer);
  }, [settled, waiting]);
  return settled;
}

const styles = StyleSheet.create({
  separator: { height: 1 },
  apart: { marginTop: Matrics.ms(10) },
});
