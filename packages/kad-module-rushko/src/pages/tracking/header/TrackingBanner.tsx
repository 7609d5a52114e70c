import { useNavigation } from '@react-navigation/native';
import { safeNavigate } from 'kad-engine';
import { CustomText, Fonts, PullToRefresh, TouchRoom, theme } from 'kad-ui-library';
import { useEffect } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity, useWindowDimensions, View } from 'react-native';
import { selectPendingOrders } from '../../../customer/orders/selectors';
import { getActiveReturnTrackingStatus } from '../../../customer/returns/activeReturn';
import { goToReturnTrackingScreenWhenDriverDeparts } from '../../../customer/returns/driverMap';
import { type DeliveryState, useDelivery } from '../../../store';
import { goToLiveShoppingScreenIfAnyOrderIsInProgress, goToTrackingScreenWhenDriverDeparts } from '../liveScreens';
import { OrderTrackingBannerContent } from './OrderTrackingBannerContent';
import { toTrackingEntry } from './trackingEntries';

const { colors } = theme;

const MAX_ORDERS = 2;
const REFRESH_INDICATOR_MS = 1000;

/** On a short phone the banner would leave no room for the goods: there it scrolls away with the page. */
export const useIsBannerOnPage = () => useWindowDimensions().height < 700;

const useTrackingEntries = () =>
  useDelivery(selectEntries, (one, other) => JSON.stringify(one) === JSON.stringify(other));

export const useHasTrackingEntries = () => useTrackingEntries().length > 0;

/** The orders and the return under way. It opens their live screens, also while another page covers it. */
export function TrackingBanner({ onRefresh }: { onRefresh?: () => void }) {
  const navigation = useNavigation();
  const entries = useTrackingEntries();
  const orders = entries.filter(({ isReturn }) => !isReturn);
  const activeReturn = entries.find(({ isReturn }) => isReturn);
  const returnCode = activeReturn?.code;

  useEffect(() => {
    if (!entries.length) return;
    goToLiveShoppingScreenIfAnyOrderIsInProgress();
    goToTrackingScreenWhenDriverDeparts();
  }, [entries]);

  useEffect(() => {
    if (returnCode && navigation.isFocused()) goToReturnTrackingScreenWhenDriverDeparts(returnCode);
  }, [returnCode, navigation]);

  if (!entries.length) return null;
  const refresh = () => {
    onRefresh?.();
    return new Promise((resolve) => setTimeout(resolve, REFRESH_INDICATOR_MS));
  };

  return (
    <ScrollView
      refreshControl={onRefresh && <PullToRefresh onRefresh={refresh} />}
      style={styles.banner}
      contentContainerStyle={styles.content}
    >
      {orders.length > 0 && <Title value="order tracking" moreCount={entries.length - MAX_ORDERS} />}
      {orders.slice(0, MAX_ORDERS).map((order, index) => (
        <OrderTrackingBannerContent key={order.id} order={order} index={index} />
      ))}
      {activeReturn && <Title value="return tracking" />}
      {activeReturn && <OrderTrackingBannerContent key={activeReturn.id} order={activeReturn} index={0} />}
    </ScrollView>
  );
}

function selectEntries(delivery: DeliveryState) {
  const activeReturn = getActiveReturnTrackingStatus(delivery.creditAndReturns.returnTrackingStatus);
  return [...(activeReturn ? [activeReturn] : []), ...selectPendingOrders(delivery)].map(toTrackingEntry);
}

function Title({ value, moreCount = 0 }: { value: string; moreCount?: number }) {
  const look = { fontSize: 14, fontFamily: Fonts.OpenSansBold700 };
  return (
    <View style={styles.title}>
      <CustomText
        {...look}
        value={value}
        accessibilityRole="header"
        fontColor={colors.white}
        textTransform="uppercase"
      />
      {moreCount > 0 && (
        <TouchableOpacity accessibilityRole="button" onPress={() => safeNavigate('kad-module-rushko-MyOrders')}>
          <TouchRoom />
          <CustomText {...look} value={`View ${moreCount} more`} fontColor={colors.brindleTeal} />
        </TouchableOpacity>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  banner: { flexGrow: 0 },
  content: { gap: 8, paddingHorizontal: theme.margin, paddingBottom: theme.margin },
  title: { flexDirection: 'row', justifyContent: 'space-between' },
});
