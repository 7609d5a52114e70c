/*
 * Draws the shop's front page: the header, the page of merchandised sections, and the popup and
 * sheets that belong to it. `Home` runs the routines of a visit and holds the assistant back until
 * they allow it. `Page` loads the sections and, once they have settled, keeps the first list in
 * the store and reports the first page. The tracking bars wait for that page to be shown, and the
 * tracking banner decides how the top of the page is shaped.
 */
import { getComponentFromRegistry, reportFirstPage, type ScreenProps, useIsFirstPageShown } from 'kad-engine';
import { theme } from 'kad-ui-library';
import { createElement, useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { OrderService } from '../../customer/orders/OrderService';
import { MerchandisedScreenBanner } from '../../shop/catalogue/merchandising';
import { lacksFirstProducts } from '../../shop/catalogue/pageSections';
import { deliveryState, useDeliveryActions } from '../../store';
import { ScreenContainer } from '../../ui/ScreenContainer';
import { useNewOffersPerVisit } from '../paying/flow/payAgainOffer';
import { MainHeader } from '../tracking/header/MainHeader';
import { TrackingBanner, useHasTrackingEntries, useIsBannerOnPage } from '../tracking/header/TrackingBanner';
import { useCapacityRibbon } from './landing/CapacityRibbon';
import { HomeSheets } from './landing/HomeSheets';
import { InactiveAccountPopup } from './landing/InactiveAccountPopup';
import { useAssistant } from './landing/useAssistant';
import { useForegroundRoutine } from './landing/useForegroundRoutine';
import { useHomeRouteParams } from './landing/useHomeRouteParams';
import { useHomeVisit } from './landing/useHomeVisit';
import { AppScreenView } from './pages/AppScreenView';
import { findFirstList } from './pages/useFilledRails';
import { usePagesScreen } from './pages/usePagesScreen';
import { useInAppPopups } from './pop-ups/inAppPopups';

const { charcoalbase, skyLight } = theme.colors;

/** The shop's front page, and the place where most flows end. */
export function Home({ route, navigation, onLogout }: ScreenProps<'kad-module-rushko-Home'>) {
  const { sheets, closeSheet } = useHomeRouteParams(route.params, navigation.setParams);
  useHomeVisit();
  useNewOffersPerVisit(route.params?.failed);
  const arePopupsKnown = useInAppPopups();
  const isRedirected = useForegroundRoutine();
  // Both conditions have to hold: with the popups known but a redirect under way, `isSettled` is
  // still false.
  useAssistant({ isSettled: arePopupsKnown && !isRedirected });

  return (
    <ScreenContainer
      screenShowsAppBottomNav
      backgroundColour={charcoalbase}
      topColour={charcoalbase}
      renderHeaderComponent={() => <Header />}
    >
      <Page />
      <InactiveAccountPopup onLogout={onLogout} />
      <HomeSheets sheets={sheets} onClose={closeSheet} />
    </ScreenContainer>
  );
}

/**
 * Being a component of its own, it can use hooks, and a change of the ribbon redraws the header
 * without redrawing the whole of `Home`.
 */
function Header() {
  const renderRibbon = useCapacityRibbon();
  const reloadOrders = () => OrderService.getOrderGroupsAndCommitToStore('kad-module-rushko-Home');
  return <MainHeader onRefresh={reloadOrders} capacityRibbonContent={renderRibbon} />;
}

function Page() {
  const page = usePagesScreen({ banner: MerchandisedScreenBanner.Rushko });
  const { updateFirstList } = useDeliveryActions().lastVisit;
  const isBannerOnPage = useIsBannerOnPage();
  // Entries to track aren't enough: the banner must also have its place on the page and not
  // elsewhere.
  const startsWithBanner = useHasTrackingEntries() && isBannerOnPage;
  // A failed load counts as settled too, otherwise the first page would never be reported after an
  // error. Sections that still lack their first products do not count.
  const isSettled = page.failed || (!!page.sections && !lacksFirstProducts(page.sections));
  // An effect event reads the latest sections and store when it is called, so neither has to be a
  // dependency that would run the effect again. After a failure there may be no sections, hence
  // the empty list.
  const keepFirstList = useEffectEvent(() => {
    const firstList = findFirstList(page.sections ?? []);
    // A launch begins without the way of delivery that the customer filters by.
    if (firstList && !deliveryState().catalogue.serviceOptions?.length) updateFirstList(firstList);
  });
  // Runs when `isSettled` changes. If the page unmounts or becomes unsettled before the timer
  // fires, the cleanup cancels the report.
  useEffect(() => {
    if (!isSettled) return;
    keepFirstList();
    // The cards are drawn first: their row measures itself before it knows how many fit.
    const timer = setTimeout(reportFirstPage);
    return () => clearTimeout(timer);
  }, [isSettled]);

  const isFirstPageShown = useIsFirstPageShown();
  const ScriptTrackingBars = getComponentFromRegistry('module-curavo-ScriptTrackingBars');
  // The container is there before the first page is shown and has a minimum height, so its room is
  // already reserved when the bars mount. If the registry has no such component, there is no
  // container either.
  const bars = ScriptTrackingBars && (
    <View style={styles.bars}>{isFirstPageShown && createElement(ScriptTrackingBars)}</View>
  );
  const header = startsWithBanner ? (
    <>
      <View style={styles.banner}>
        <TrackingBanner />
        <View style={[styles.edgeBelowBanner, styles.curve]} />
      </View>
      {bars}
    </>
  ) : (
    bars
  );
  // The rounded edge is drawn once: by the page itself, or below the banner if the page starts
  // with one. The top padding is 0 with a banner and 4 with bars alone; with neither, the falsy
  // `bars` is passed on.
  return (
    <View style={[styles.page, !startsWithBanner && styles.curve]}>
      <AppScreenView {...page} header={header} contentPaddingTop={startsWithBanner ? 0 : bars && ROOM_ABOVE_BARS} />
    </View>
  );
}

/**
 * Together with the bars' minimum height of `theme.padding - 4` this makes one full
 * `theme.padding`. It has to stay above `styles`, which reads it as the module loads.
 */
const ROOM_ABOVE_BARS = 4;

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: skyLight },
  curve: { borderTopLeftRadius: 30, borderTopRightRadius: 30 },
  // It continues the header, so that the page's rounded edge comes after it.
  banner: { backgroundColor: charcoalbase },
  edgeBelowBanner: { height: theme.padding, backgroundColor: skyLight },
  // Without a script to track, the first section keeps its usual distance from the rounded edge.
  bars: { minHeight: theme.padding - ROOM_ABOVE_BARS },
});
