import { useNavigation } from '@react-navigation/native';
import { afterFirstPage, captureException, getStore, isMoreThanMinutesAgo, useStoreState } from 'kad-engine';
import { useEffect, useEffectEvent, useState } from 'react';
import { goToReturnTrackingScreenWhenDriverDeparts } from '../../../customer/returns/driverMap';
import { FeatureFlagKey } from '../../../session/flags';
import { isUserFeatureFlagEnabled } from '../../../session/selectors';
import { loadFirstSlots } from '../../../shop/slots/DeliverySlotService';
import { deliveryActions, deliveryState } from '../../../store';
import {
  goToLiveShoppingScreenIfAnyOrderIsInProgress,
  goToTrackingScreenWhenDriverDeparts,
} from '../../tracking/liveScreens';
import { showDeliveredOrder, useDeliveredOrderCheck } from './deliveredOrder';
import { syncPushPermission } from './notifications';

const NEW_VISIT_AFTER_MINUTES = 5;

/** Runs at the start and at each return to the app. True until its first run has ended, and when the last one left Home. */
export function useForegroundRoutine(): boolean {
  const navigation = useNavigation();
  const appStatus = useStoreState(({ appInfo }) => appInfo.appStatus);
  const [isRedirected, setIsRedirected] = useState(true);
  useDeliveredOrderCheck();

  const resume = useEffectEvent(() => {
    startAfresh();
    const redirect = navigation.isFocused() ? openWhatIsUnderWay() : Promise.resolve(false);
    redirect.then(setIsRedirected, (error) => {
      captureException(error);
      setIsRedirected(false);
    });
  });
  useEffect(() => {
    syncPushPermission();
    if (appStatus === 'active') resume();
  }, [appStatus]);

  return isRedirected;
}

function startAfresh() {
  const { app, catalogue, multiCart } = deliveryActions();
  app.updateCapacityRibbonShown(false);
  // Now, not when the calls below have answered: by then the customer may have chosen a pill.
  catalogue.clearUserSelectedServiceOptions();

  if (!isUserFeatureFlagEnabled(FeatureFlagKey.EnableSlotDisplayV2)) loadFirstSlots();
  const wentInactiveAt = getStore()?.getState().appInfo.timestamps.wentInactiveAt;
  if (wentInactiveAt && isMoreThanMinutesAgo(wentInactiveAt, NEW_VISIT_AFTER_MINUTES)) {
    multiCart.updateHasCreatedMultipleCartsBefore(false);
  }
}

const untilFirstPage = () => new Promise<void>((resolve) => afterFirstPage(resolve));

async function openWhatIsUnderWay() {
  const returnCode = deliveryState().creditAndReturns.returnTrackingStatus.currentStatus?.statusCode;
  const opened = [
    goToLiveShoppingScreenIfAnyOrderIsInProgress(),
    goToTrackingScreenWhenDriverDeparts(),
    goToReturnTrackingScreenWhenDriverDeparts(returnCode),
    await untilFirstPage().then(showDeliveredOrder),
  ];
  return opened.includes(true);
}
