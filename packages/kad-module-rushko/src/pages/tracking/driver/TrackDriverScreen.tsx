import { type ScreenProps, safeNavigate, useLoad } from 'kad-engine';
import { Skeleton, SkeletonBlock, theme } from 'kad-ui-library';
import { StyleSheet } from 'react-native';
import { fetchOrderStatuses } from '../../../customer/orders/api';
import { useGroupPolling } from '../../../customer/orders/loading/useGroupPolling';
import { getOrderDeliveryEta } from '../../../customer/orders/rules/times';
import { selectOrderById, useOrderById } from '../../../customer/orders/selectors';
import { canShowDriverEta, isCompletedOrderStatus } from '../../../customer/orders/status';
import { useDelivery } from '../../../store';
import { determineOrderOriginCoordinates } from '../../addresses/map/route';
import { LiveScreenFrame } from '../LiveScreenFrame';
import { useLeaveWhen } from '../useLeaveWhen';
import { TrackDriverHeader } from './TrackDriverHeader';
import { TrackDriverMapSection } from './TrackDriverMapSection';

export function TrackDriverScreen({ route }: ScreenProps<'kad-module-rushko-TrackDriverScreen'>) {
  const { orderId } = route.params;
  const orderGroupId = useDelivery((delivery) => selectOrderById(orderId)(delivery)?.orderGroupId ?? '');
  const openDetails = () =>
    safeNavigate('kad-module-rushko-OrderDetail', { orderId, orderGroupId, allowAddressChange: false });

  return (
    <LiveScreenFrame onOpenDetails={openDetails}>
      {/* The screen may be handed another order, whose driver starts with a map of their own. */}
      <Delivery key={orderId} orderId={orderId} />
    </LiveScreenFrame>
  );
}

/** Renders for each position of the driver, which the frame around it does not. */
function Delivery({ orderId }: { orderId: string }) {
  const order = useOrderById(orderId);
  const code = order?.status?.code;
  const isOver = !order || isCompletedOrderStatus(code);
  const { data } = useLoad(['driver message', orderId, code], () => fetchOrderStatuses(orderId), { enabled: !isOver });
  useLeaveWhen(isOver);
  // The driver's position opens this screen, also while the order that names the driver cannot be loaded.
  const driver = order?.orderDelivery?.driver;
  useGroupPolling(driver ? undefined : order?.orderGroupId);
  if (!order) return null;

  const eta = getOrderDeliveryEta(order, true);
  return (
    <>
      <TrackDriverHeader
        trackingStatus={order.status?.orderStatus}
        customerFacingStatusMessage={data?.orderTrackingItem?.currentState?.customerFacingStatusMessage}
        eta={eta && `ETA ${eta}`}
        canShowEta={canShowDriverEta(code)}
        serviceOption={order.serviceOptionId}
      />
      {driver ? (
        <TrackDriverMapSection
          driver={driver}
          origin={determineOrderOriginCoordinates(order)}
          destination={order.address?.coordinates}
          serviceOption={order.serviceOptionId}
          order={order}
        />
      ) : (
        <Skeleton style={styles.waiting}>
          <SkeletonBlock height={260} radius={15} />
        </Skeleton>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  waiting: { marginHorizontal: theme.margin },
});
