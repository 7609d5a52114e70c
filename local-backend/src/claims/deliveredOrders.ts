/*
 * Lists delivered orders for the credit screens, and narrows a list of orders down to a product
 * search. Both order routes build their answers through claimableGroup, which takes the usual
 * group answer and swaps its items for ones that say whether they can be credited or arrive
 * damaged. The search route works on the groups sent in the body and reads no stored orders.
 */
import type { CreditedProductsResponse } from 'kad-contracts/catalogue';
import type { DeliveredOrderGroupsResponse } from 'kad-contracts/claims';
import type { OrderGroup, OrderItem } from 'kad-contracts/orders';
import * as v from 'valibot';
import { search } from '../catalogue/lists/search';
import { productWithId } from '../catalogue/products';
import { get, post } from '../core/route';
import { text } from '../core/schemas';
import { groupAnswer, withProduct } from '../orders/answers';
import {
  calledOrder,
  type GroupContext,
  orderGroupsOf,
  type StoredOrder,
  type StoredOrderItem,
} from '../orders/orderGroups';
import { isDelivered } from '../orders/statuses';
import { arrivesDamaged, claimWindowEnd, isEligibleForCredit } from './credits';

export const deliveredOrderRoutes = [
  get('/orders/api/v3/orders/request-credit-delivered-orders').answers<DeliveredOrderGroupsResponse>(
    ({ shop, customer, headers }) => {
      // The history gets the deliveries that carry a credit, those that never came among them.
      const isHistory = headers.originscreen === 'RequestCreditHistoryScreen';
      // For the history a copy of the group gets the shorter list, so the stored group keeps all
      // its orders. Groups left without orders are dropped before the sort, as claimWindowEnd
      // needs at least one. The sort puts the latest window first, and it works on the new array
      // that map and filter made.
      const groups = orderGroupsOf(shop, customer)
        .map((group) => (isHistory ? { ...group, orders: group.orders.filter(hasCredit) } : group))
        .filter(({ orders }) => orders.some(isHistory ? hasCredit : isDelivered))
        .sort((one, other) => claimWindowEnd(other) - claimWindowEnd(one));
      return { deliveredOrderGroupSummaries: groups.map((group) => claimableGroup({ shop, customer, group })) };
    },
  ),

  post('/orders/api/v3/orders/order-groups-info', {
    body: v.object({ orderIds: v.pipe(v.array(text), v.nonEmpty()) }),
  }).answers<DeliveredOrderGroupsResponse>(({ shop, customer, body }) => ({
    deliveredOrderGroupSummaries: body.orderIds.map((id) =>
      claimableGroup(calledOrder({ shop, customer, params: { id } })),
    ),
  })),

  post('/catalogue/api/v3/products/credit-request', {
    body: v.object({
      filter: text,
      orderGroups: v.array(
        v.object({ orderGroupId: text, orders: v.array(v.object({ orderId: text, productIds: v.array(text) })) }),
      ),
    }),
  }).answers<CreditedProductsResponse>(({ body: { filter, orderGroups } }) => {
    const found = new Set(search(filter, true).byName.map(({ id }) => id));
    // One match keeps the whole group, including its orders and products that do not match.
    const holdsOne = ({ productIds }: { productIds: string[] }) => productIds.some((id) => found.has(id));
    return { orderGroups: orderGroups.filter(({ orders }) => orders.some(holdsOne)) };
  }),
];

/**
 * True from the moment a missing delivery is reported, because the refunds are written then and
 * paid later.
 */
const hasCredit = ({ orderItems }: StoredOrder) => orderItems.some(({ refundInfo }) => refundInfo);

function claimableGroup(context: GroupContext): OrderGroup {
  const { id, reference, orders = [] } = groupAnswer(context);
  // Pairs answered and stored orders by position, so groupAnswer has to keep the order and number
  // of context.group.orders. That holds for the history too, where both sides start from the same
  // shortened group.
  const itemsAt = (index: number) => context.group.orders[index]?.orderItems.map(claimableItem);
  return { id, reference, orders: orders.map((order, index) => ({ ...order, orderItems: itemsAt(index) })) };
}

function claimableItem(item: StoredOrderItem): OrderItem {
  // Without a product in the catalogue the credit details are left undefined, and the item itself
  // is still listed.
  const product = productWithId(item.productId);
  return {
    ...withProduct(item),
    requestCreditProductInfo: product && {
      id: product.id,
      displayName: product.name,
      imageId: product.imageId,
      eligibleForCredit: isEligibleForCredit(item),
      itemDamaged: arrivesDamaged(item),
    },
  };
}
