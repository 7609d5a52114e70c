/*
 * Finds out when a cart can be delivered and on what terms, and words the warnings about it.
 * `deliveryOf` judges one cart with its priced lines, in a fixed order: a booked slot or an empty
 * cart, then no slots left, then a delay by the liquor store, then a general delay.
 * `checkoutStatusOf` later sums up several such carts in one status.
 */
import type { CheckoutStatus, DeliveryCart, LineItem } from 'kad-contracts/orders';
import { firstSlot } from '../capacity/slots';
import { termsInRands, termsOf } from '../capacity/terms';
import { isLiquorStore } from '../catalogue/stores';
import type { Shop } from '../core/shop';
import type { Cart } from './cart';
import { storesOf } from './lines';

type Delivery = CheckoutStatus & Pick<DeliveryCart, 'slot' | 'minimumOrderValue'> & { lineItems: LineItem[] };

const warning = (title: string, message: string) => ({ type: 'rushko' as const, title, message });

/** What the customer hears of these carts together: a refusal before a delay. */
export function checkoutStatusOf(carts: DeliveryCart[]): CheckoutStatus {
  // The first cart that cannot be checked out decides for all of them, with its own warning.
  const refused = carts.find(({ allowCheckout }) => !allowCheckout);
  if (refused) return { allowCheckout: false, deliveryDelayed: false, warning: refused.warning };
  const delayed = carts.filter(({ deliveryDelayed }) => deliveryDelayed);
  const slots = delayed.map(({ slot }) => slot?.displayName).join(' and ');
  return {
    allowCheckout: true,
    deliveryDelayed: delayed.length > 0,
    warning:
      delayed.length > 1
        ? warning('Your deliveries are delayed', `Your earliest deliveries are ${slots}.`)
        : (delayed[0]?.warning ?? null),
  };
}

/**
 * Only a cart that belongs to an order can have a booked slot; for the others this is undefined.
 */
const bookedSlotOf = (shop: Shop, { order }: Cart) =>
  order && shop.state.orders.groups.flatMap(({ orders }) => orders).find(({ id }) => id === order.id)?.slot;

/** When and on what terms the cart can come, and which of its lines hold it up. */
export function deliveryOf(shop: Shop, cart: Cart, lineItems: LineItem[]): Delivery {
  const option = cart.serviceOptionId;
  const lineStoreIds = lineItems.flatMap(({ storeId }) => storeId ?? []);
  // The cart's own stores are added so that an empty cart has a minimum too. Liquor stores are
  // left out, so that they don't affect the terms.
  const grocerIds = [...lineStoreIds, ...storesOf(cart).map(({ storeId }) => storeId)].filter(
    (id) => !isLiquorStore(id),
  );
  const terms = termsInRands(shop, option, grocerIds);
  const booked = bookedSlotOf(shop, cart);
  // When the delivery is full, `firstSlot` gives an empty record, and the slot then holds the
  // terms but no `startTime`.
  const slot = { ...(booked ?? firstSlot(shop, option, lineStoreIds)), ...terms };
  const onTime = {
    lineItems,
    slot,
    minimumOrderValue: terms.minimumOrderValue,
    allowCheckout: true,
    deliveryDelayed: false,
  };
  // A slot that is already booked stays as it is, whatever the capacity is now, and an empty cart
  // has nothing to delay.
  if (booked || !lineItems.length) return onTime;

  if (!slot.startTime) {
    const message = 'All slots for this delivery are taken. Your basket is saved, so please try again a little later.';
    return { ...onTime, allowCheckout: false, warning: warning('No delivery slots available', message) };
  }

  // The same question without the liquor store. For an open shop at 14:20 without other delays,
  // this gives "60 MIN", while the wine waits for the slot at 17:00.
  const earlier = firstSlot(shop, option, grocerIds);
  const isLiquor = ({ storeId }: LineItem) => isLiquorStore(storeId);
  // A cart of liquor alone gets no such advice, since taking those lines out would leave nothing
  // to deliver. Van slots have no liquor lead, so their two names are equal and this is passed
  // over.
  if (lineItems.some(isLiquor) && !lineItems.every(isLiquor) && earlier.displayName !== slot.displayName) {
    const message = `Our liquor store can deliver from ${slot.displayName}. Without its products, your delivery could arrive at **${earlier.displayName}**.`;
    const delaying = { deliveryDelayed: true, warning: `This product delays your delivery to ${slot.displayName}.` };
    return {
      ...onTime,
      lineItems: lineItems.map((line) => (isLiquor(line) ? { ...line, ...delaying } : line)),
      deliveryDelayed: true,
      warning: warning('Your delivery is delayed', message),
    };
  }

  // The delay is set for the way of delivery and not for a store, so no store ids are needed here.
  if (!termsOf(shop, option).delayMinutes) return onTime;
  const message = `We are busier than usual. Your earliest delivery is ${slot.displayName}.`;
  return { ...onTime, deliveryDelayed: true, warning: warning('Your delivery is delayed', message) };
}
