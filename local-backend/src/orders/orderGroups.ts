import type { Order, OrderGroup, OrderItem, OrderTotal } from 'kad-contracts/orders';
import { refuse } from '../core/reply';
import type { Shop } from '../core/shop';
import type { Stored } from '../core/stored';
import type { Customer } from '../customer/customer';

export type StoredOrderItem = Stored<OrderItem, 'productId' | 'quantity' | 'orderItemPrice'>;

export interface StoredOrder extends Stored<Order, 'orderGroupId' | 'serviceOptionId' | 'orderDate' | 'status'> {
  orderItems: StoredOrderItem[];
  total: Required<OrderTotal>;
}

export interface StoredOrderGroup extends Stored<OrderGroup, 'userId' | 'reference' | 'createdOn' | 'address'> {
  orders: StoredOrder[];
}

/** Newest first. */
export const orderGroupsOf = ({ state }: Shop, { identifier }: Customer) =>
  state.orders.groups.filter(({ userId }) => userId === identifier);

export const orderWithId = (shop: Shop, customer: Customer, id: string) =>
  orderGroupsOf(shop, customer)
    .flatMap(({ orders }) => orders)
    .find((order) => order.id === id) ?? refuse(404, 'Order not found');
