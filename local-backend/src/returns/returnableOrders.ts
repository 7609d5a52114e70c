/*
 * Shows a customer which delivered products can go back, and by what route. One handler pages
 * through order groups with a summary of each, and the other opens a single group and sorts the
 * lines of each delivered order into kinds. Both read lines through deliveredLinesOf, so they
 * agree on what counts as delivered. The windows and the verdict on a product come from the
 * eligibility module, and this code adds the grouping, the copy and the deadline.
 */
import type {
  Eligibility,
  ReturnableOrderGroup,
  ReturnableOrderGroupsResponse,
  ReturnOrderGroupDetails,
} from 'kad-contracts/returns';
import * as v from 'valibot';
import { productWithId } from '../catalogue/products';
import { get, post } from '../core/route';
import { queryInteger, storeContexts } from '../core/schemas';
import type { Shop } from '../core/shop';
import { sumOf } from '../core/sumOf';
import { paidForProducts } from '../orders/answers';
import { calledGroup, orderGroupsOf, type StoredOrder, type StoredOrderGroup } from '../orders/orderGroups';
import { holdsProduct } from '../orders/orderRoutes';
import { isDelivered } from '../orders/statuses';
import {
  COLLECTION_WINDOW_MS,
  CREDIT_WINDOW_MS,
  deliveredAt,
  type EligibilityKind,
  eligibilityOf,
  isSpokenFor,
  MIN_RETURN_VALUE,
  offersCollection,
  paidPerUnit,
} from './eligibility';
import { collectionReasonsFor, creditReasons } from './reasons';

const RETURNS = '/orders/api/v1/returns';
const PAGE_SIZE = 10;

/**
 * The order here is the order of the sections in an answer. A kind without lastsMs has no window,
 * which makes its lines unselectable in eligibilitiesOf.
 */
const kinds: { kind: EligibilityKind | 'settled'; eligibilityCopy: string; lastsMs?: number }[] = [
  { kind: 'collection', eligibilityCopy: 'Eligible for a return collection', lastsMs: COLLECTION_WINDOW_MS },
  { kind: 'credit', eligibilityCopy: 'Eligible for a credit request', lastsMs: CREDIT_WINDOW_MS },
  { kind: 'store', eligibilityCopy: 'Products to be returned to store' },
  { kind: 'none', eligibilityCopy: 'Non-returnable products' },
  { kind: 'settled', eligibilityCopy: 'Already returned or credited' },
];

const televisionNotice = {
  header: 'Returning a television?',
  body: 'Please pack it upright in its box, with the feet, the remote control and the power cable.',
};

/**
 * The handlers use const functions that are declared further down. That works because they run on
 * a request, after the module has loaded, so none of those functions may be called while this list
 * is being built.
 */
export const returnableOrderRoutes = [
  get([`${RETURNS}/order-groups`, `${RETURNS}/order-groups/search`], {
    query: v.object({ page: v.optional(queryInteger(), '0'), searchTerm: v.optional(v.string(), '') }),
  }).answers<ReturnableOrderGroupsResponse>(({ shop, customer, query: { page, searchTerm } }) => {
    // The spread makes a new group around the filtered orders, so the stored group keeps its
    // undelivered ones. Search, sorting and totals then see delivered orders only.
    const groups = orderGroupsOf(shop, customer)
      .map((group) => ({ ...group, orders: group.orders.filter(isDelivered) }))
      .filter((group) => holdsProduct(group, searchTerm))
      .toSorted((one, other) => lastDeliveryOf(other) - lastDeliveryOf(one));
    // Pages count from 0 here, unlike the list of return groups. Page 0 ends at 10 and page 1
    // takes index 10 to 19; with exactly 20 groups page 1 has no next page, as 20 < 20 is false.
    const end = (page + 1) * PAGE_SIZE;
    const orderGroups = groups.slice(end - PAGE_SIZE, end).map(summaryOf);
    return { orderGroups, hasNextPage: end < groups.length, priceFactor: 100 };
  }),

  post(`${RETURNS}/order-group/:id`, { body: v.object({ storeContexts }) }).answers<ReturnOrderGroupDetails>((call) => {
    const { shop, group } = calledGroup(call);
    // Orders that are still under way are left out, and the rest appear in the reverse of their
    // stored order. Both calls return new arrays, so the group itself is not turned round.
    const orders = group.orders.filter(isDelivered).toReversed();
    // One delivered television in any order of the group is enough for the pop-up, and
    // needsTvLicence is what marks it.
    const hasTelevision = orders.flatMap(deliveredLinesOf).some(({ product }) => product.needsTvLicence);
    return {
      orderGroupId: group.id,
      minReturnValue: MIN_RETURN_VALUE,
      priceFactor: 100,
      refundMethods: ['wallet', 'original-method'],
      popup: hasTelevision ? televisionNotice : undefined,
      orders: orders.map((order) => ({
        orderId: order.id,
        serviceOptionId: order.serviceOptionId,
        deliveredTime: new Date(deliveredAt(order)).toISOString(),
        eligibilities: eligibilitiesOf(shop, order, offersCollection(call.body.storeContexts)),
        returnCollectionReasons: collectionReasonsFor(shop, order),
      })),
    };
  }),
];

/** What was in the bags. */
export const deliveredLinesOf = ({ orderItems }: StoredOrder) =>
  orderItems.flatMap((item) => {
    const product = productWithId(item.productId);
    // A line drops out when its product is not found in the catalogue or when no unit of it was
    // resolved. Returning an empty list lets flatMap filter and pair in one pass.
    return product && item.resolved > 0 ? { item, product } : [];
  });

/**
 * Needs at least one order: Math.max of nothing is -Infinity, and toISOString in summaryOf throws
 * on such a date.
 */
const lastDeliveryOf = ({ orders }: StoredOrderGroup) => Math.max(...orders.map(deliveredAt));

/**
 * Expects a group that holds delivered orders only. Units and pictures are counted differently:
 * two chairs and one bag of rice give an itemCount of 3 but two imageIds.
 */
function summaryOf(group: StoredOrderGroup): ReturnableOrderGroup {
  const lines = group.orders.flatMap(deliveredLinesOf);
  return {
    orderGroupId: group.id,
    orderGroupReference: group.reference,
    deliveredTime: new Date(lastDeliveryOf(group)).toISOString(),
    itemCount: sumOf(lines, ({ item }) => item.resolved),
    totalPrice: sumOf(group.orders, paidForProducts),
    imageIds: lines.map(({ product }) => product.imageId),
    serviceOptionIds: group.orders.map(({ serviceOptionId }) => serviceOptionId),
  };
}

/**
 * Gives each line exactly one kind, then collects the lines kind by kind. Being spoken for comes
 * before the product's own eligibility, so an item in a running return moves to 'settled' and is
 * not offered a second time.
 */
function eligibilitiesOf(shop: Shop, order: StoredOrder, canCollect: boolean): Eligibility[] {
  const lines = deliveredLinesOf(order).map((line) => ({
    ...line,
    kindOfLine: isSpokenFor(shop, line.item) ? 'settled' : eligibilityOf(line.product, canCollect),
  }));
  return kinds.flatMap(({ kind, eligibilityCopy, lastsMs }) => {
    // The window runs from the delivery of this order, not of the group, and its last millisecond
    // still counts. Without a window the limit is 0, which the clock has long passed, so
    // selectable comes out false.
    const validUntil = lastsMs ? deliveredAt(order) + lastsMs : 0;
    const orderItems = lines
      .filter(({ kindOfLine }) => kindOfLine === kind)
      .map(({ item, product }) => ({
        orderItemId: item.id,
        productId: product.id,
        name: product.name,
        imageId: product.imageId,
        quantity: item.resolved,
        pricePerItem: paidPerUnit(item),
        storeId: item.storeId,
        selectable: shop.now() <= validUntil,
        creditRequestReasons: kind === 'credit' ? creditReasons : undefined,
      }));
    // A kind without lines leaves no empty section behind.
    return orderItems.length > 0 ? { eligibilityCopy, validUntil, orderItems } : [];
  });
}
