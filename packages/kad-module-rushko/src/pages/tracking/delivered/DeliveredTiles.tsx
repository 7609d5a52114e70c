import { StackActions, useNavigation } from '@react-navigation/native';
import type { Order } from 'kad-contracts/orders';
import { isMoreThanMinutesAgo, openLinkIfAllowed, type Route, useStoreState } from 'kad-engine';
import { settings } from 'kad-platform/settings';
import { theme } from 'kad-ui-library';
import { Platform, StyleSheet, View } from 'react-native';
import { AnalyticsEventTypes } from '../../../analytics/constants';
import { BagPicture, HelpPicture, RateAndTipPicture, RateBadgePicture } from '../../../icons/deliveredPictures';
import { serviceOptionId } from '../../../serviceOptions';
import { FeatureFlagKey } from '../../../session/flags';
import { selectUserFeatureFlag } from '../../../session/selectors';
import { handlePeekabooEventTracking } from '../../../shop/catalogue/screenEvents';
import { deliveryState } from '../../../store';
import { OrderTrackingDeliveredActionItem as Tile } from './OrderTrackingDeliveredActionItem';

const RATE_AND_TIP_MINUTES = 120;

/** Undefined in browsers, which have no app store. */
const STORE_PAGE = Platform.select({
  ios: `https://apps.apple.com/app/id${settings.attributionAppId}`,
  android: `https://play.google.com/store/apps/details?id=${settings.bundleId}`,
});

export function DeliveredTiles({ order }: { order: Order }) {
  const navigation = useNavigation();
  const hidesRateUs = useStoreState(selectUserFeatureFlag(FeatureFlagKey.HideRateUsOnAppStoreButton));
  const replaceWith = ({ name, params }: Route) => navigation.dispatch(StackActions.replace(name, params));

  const getHelp = () => {
    trackDeliveredEvent(AnalyticsEventTypes.PEEKABOO_HELP);
    replaceWith({ name: 'kad-module-rushko-HelpMe' });
  };
  const viewBag = () => {
    trackDeliveredEvent(AnalyticsEventTypes.PEEKABOO_BAG);
    replaceWith({ name: 'kad-module-rushko-ViewProducts', params: { order } });
  };
  const rateAndTip = () => {
    trackDeliveredEvent(AnalyticsEventTypes.PEEKABOO_RATE);
    // The time may have run out while the screen was open.
    if (isTooLateToRate(order)) return;
    const params = { orderId: order.id, orderGroupId: order.orderGroupId ?? '', showDriverTipModal: true };
    replaceWith({ name: 'kad-module-rushko-OrderDetail', params });
  };

  return (
    <View style={styles.tiles}>
      <Tile title="Help with my order" testID="help-with-order-button" Icon={<HelpPicture />} onPress={getHelp} />
      <Tile
        title="What's in my bag?"
        testID="whats-in-my-bag-button"
        Icon={<BagPicture isSixtyMinute={order.serviceOptionId === serviceOptionId.SixtyMinute} />}
        onPress={viewBag}
      />
      <Tile
        title="Rate and tip your driver"
        testID="rate-and-tip-button"
        Icon={<RateAndTipPicture />}
        disabled={isTooLateToRate(order)}
        onPress={rateAndTip}
      />
      {!hidesRateUs && (
        <Tile
          title="Rate us on the App Store"
          Icon={<RateBadgePicture />}
          onPress={() => openLinkIfAllowed(STORE_PAGE)}
        />
      )}
    </View>
  );
}

function isTooLateToRate({ orderDelivery }: Order) {
  const time = orderDelivery?.timeDelivered;
  return !!time && !!isMoreThanMinutesAgo(new Date(time), RATE_AND_TIP_MINUTES);
}

export function trackDeliveredEvent(event: AnalyticsEventTypes) {
  const { user } = deliveryState().user;
  handlePeekabooEventTracking(event, { UUID: user?.uuid, ExternalMemberID: user?.externalMemberId });
}

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: theme.margin },
});
