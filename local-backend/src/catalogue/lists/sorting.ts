/*
 * Sorts a product list by name or by a number. The number is measured once for each product before
 * sorting, so comparing two products does not work out offers or search the orders again.
 */
import { orderGroupsOf } from '../../orders/orderGroups';
import { dealFor, offEach } from '../deals';
import type { Product } from '../product';
import { offerFor, type Shopper } from '../productItem';
import type { Sorting } from './request';

/** Ties keep their order, so no product moves between the pages of a list. */
export function sorted(shopper: Shopper, list: Product[], { field, direction }: Sorting): Product[] {
  if (field === 'name') return list.toSorted((one, other) => one.name.localeCompare(other.name) * (direction ?? 1));
  const measure = measureFor(shopper, field);
  // Without a direction the cheapest comes first, but the best sold, most ordered or latest
  // bought.
  const sign = direction ?? (field === 'price' ? 1 : -1);
  return list
    .map((product) => ({ product, value: measure(product) }))
    .sort((one, other) => (one.value - other.value) * sign)
    .map(({ product }) => product);
}

function measureFor(shopper: Shopper, field: Sorting['field']): (product: Product) => number {
  if (field === 'globalRateOfSale') return ({ sold }) => sold;
  if (field === 'price') return (product) => shownPrice(shopper, product);

  // Fetched once and shared by all the measurements.
  const orders = orderGroupsOf(shopper.shop, shopper.customer).flatMap((group) => group.orders);
  return ({ id }) => {
    const holding = orders.filter(({ orderItems }) => orderItems.some(({ productId }) => productId === id));
    if (field === 'orderCount') return holding.length;
    // A product never ordered measures 0, so it comes last by default.
    return Math.max(0, ...holding.map(({ orderDate }) => new Date(orderDate).getTime()));
  };
}

/** As it stands on the card: with the deal, and for weighed products that of the smallest weight. */
function shownPrice(shopper: Shopper, product: Product): number {
  const { price } = offerFor(shopper, product);
  const deal = dealFor(shopper.customer, product);
  const weight = product.weights?.[0]?.maximumValue ?? 1000;
  // At 8000 per 1000, 10% off and a smallest weight of 500, this gives 7200 * 500 / 1000 = 3600.
  // Without weights the 1000 cancels out.
  return ((price - (deal ? offEach(deal, price) : 0)) * weight) / 1000;
}
