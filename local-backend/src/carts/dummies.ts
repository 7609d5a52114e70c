import type { StoreContext } from 'kad-contracts/catalogue';
import { refuse } from '../core/reply';
import type { Shop } from '../core/shop';
import type { Customer } from '../customer/customer';
import { addCart, type Cart, cartOf, isOpen, openCartsOf, replaceLines } from './cart';
import { serveFrom } from './lines';

/** Copies of the carts, priced by other stores. They take the place of the customer's earlier ones. */
export function makeDummies(shop: Shop, customer: Customer, carts: Cart[], contexts: StoreContext[]): Cart[] {
  const kept = shop.state.carts;
  kept.carts = kept.carts.filter(({ isDummy, userId }) => !isDummy || userId !== customer.identifier);
  return carts.map(({ userId, serviceOptionId, lineItems, tvLicenceVerified }) => {
    const dummy = addCart(shop, { userId, serviceOptionId, lineItems, tvLicenceVerified, isDummy: true });
    serveFrom(dummy, contexts);
    return dummy;
  });
}

/** Each dummy's lines and stores go to the target of the same delivery. Gives the carts that the answer holds. */
export function transferDummies(shop: Shop, customer: Customer, dummies: Cart[], targets: Cart[], addressId?: string) {
  const isBasket = targets.every(isOpen);
  for (const { isDummy, serviceOptionId, lineItems, storeIds } of dummies) {
    if (!isDummy) refuse(400, 'fromCartIds: Only dummy carts can be transferred');
    const target = isBasket
      ? cartOf(shop, customer, serviceOptionId)
      : (targets.find((cart) => cart.serviceOptionId === serviceOptionId) ??
        refuse(400, `toCartIds: No cart is for ${serviceOptionId}`));
    replaceLines(shop, target, lineItems);
    target.storeIds = storeIds;
    if (target.order) target.movedToAddressId = addressId;
  }
  return isBasket ? openCartsOf(shop, customer) : targets;
}
