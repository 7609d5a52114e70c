/*
 * Shows the products of an order, with a button to close the page and, when allowed, one to edit
 * them. The order from the route is overlaid with the store's copy, so fresh fields win while the
 * order is running and the route's copy remains when the store has none. That merged order feeds
 * the list, the permission to edit and the edit page alike.
 */
import type { Order } from 'kad-contracts/orders';
import { type ScreenProps, safeNavigate, useSendOnce, useStoreState } from 'kad-engine';
import { Button } from 'kad-ui-library';
import { initiateAmendment } from '../../../customer/orders/amendment/hold';
import { DisplayOptions } from '../../../customer/orders/constants';
import { useOrderById } from '../../../customer/orders/selectors';
import { goBackOrHome } from '../../../navigation/resets';
import { FeatureFlagKey } from '../../../session/flags';
import { selectUserFeatureFlag } from '../../../session/selectors';
import { getOrderItemsQuantity } from '../../../shop/catalogue/items';
import { HeaderWithHeading, HeaderWithHeadingTheme } from '../../../ui/HeaderWithHeading';
import { DeliveryCard } from '../DeliveryCard';
import { DeliveryPillComponent } from '../DeliveryPillComponent';
import { ProductsPage } from '../ProductsPage';
import { ViewProductsOrderItem } from './ViewProductsOrderItem';

export function ViewProducts({ route: { params }, navigation }: ScreenProps<'kad-module-rushko-ViewProducts'>) {
  // The store holds only running orders.
  const order = { ...params.order, ...useOrderById(params.order.id) };
  const offersEditing = !!useStoreState(selectUserFeatureFlag(FeatureFlagKey.ShowOrderAmendmentEditProductsButton));
  // Both the feature flag and the order itself must allow editing; `OnlyShow` leaves just the
  // Close button.
  const mayEdit = offersEditing && order.displayOptions?.viewAndEditProducts === DisplayOptions.ShowAndEdit;

  // The edit page opens only after `initiateAmendment` has answered. On "closed" the customer
  // stays on this page.
  const { send: edit } = useSendOnce(async () => {
    if ((await initiateAmendment(order)) !== 'closed') safeNavigate('kad-module-rushko-EditProducts', { order });
  });

  // Close takes the `negative` look only when it stands beside the edit button.
  const footer = (
    <>
      {mayEdit && (
        <Button
          variant="primary"
          title="Edit Products"
          testID="edit-products-confirm-changes-btn"
          onPress={() => edit()}
        />
      )}
      <Button
        variant="primary"
        negative={mayEdit}
        title="Close"
        testID="close-btn"
        onPress={() => goBackOrHome(navigation)}
      />
    </>
  );
  return (
    <ProductsPage
      header={<HeaderWithHeading heading="View Products" fontSize={28} headerTheme={HeaderWithHeadingTheme.Light} />}
      footer={footer}
    >
      <ViewProductsOrderSection order={order} />
    </ProductsPage>
  );
}

/**
 * Lines that were replaced in full are left out: a quantity of 2 with 2 replaced disappears, with
 * 1 replaced it stays. The item count is still taken from the whole list, and each row gets the
 * whole order, because a replacement looks up the line it stands for there.
 */
function ViewProductsOrderSection({ order }: { order: Order }) {
  const items = order.orderItems ?? [];
  return (
    <DeliveryCard
      badge={
        <DeliveryPillComponent
          serviceOption={order.serviceOptionId}
          legacySlot={order.deliverySlot}
          label={order.slot?.displayName}
        />
      }
      itemCount={getOrderItemsQuantity(items)}
      subTotalCents={order.total?.productCosts}
    >
      {items
        .filter(({ quantity, replaced }) => quantity !== replaced)
        .map((item) => (
          <ViewProductsOrderItem key={item.id} order={order} item={item} />
        ))}
    </DeliveryCard>
  );
}
