/*
 * Decides whether a product can be bought and which text its button carries.
 */
import { ButtonOptions } from '../../../customer/cart/constants';
import type { Product } from '../../../shop/catalogue/product';

/** A shelf may hold what the customer's stores no longer sell. */
export const canBeBought = ({ isStockAvailable, outOfStock, ranged }: Product) =>
  !!isStockAvailable && !outOfStock && ranged !== false;

export function getQuantityButtonText(
  basketQuantity: number,
  newQuantity: number,
  { isDigitalServiceOption = false, isAmendOrder = false } = {},
): ButtonOptions {
  if (isDigitalServiceOption) return ButtonOptions.BuyNow;
  // This must precede the comparison, or 0 against 0 would read as already in the basket.
  if (basketQuantity === 0) return isAmendOrder ? ButtonOptions.AddAmendOrder : ButtonOptions.Add;
  if (newQuantity === basketQuantity) return isAmendOrder ? ButtonOptions.InOrder : ButtonOptions.InBasket;
  // With 2 in the basket, picking 2 gives `InBasket`, 0 gives `RemoveProduct` and 3 gives
  // `ChangeQty`.
  return newQuantity === 0 ? ButtonOptions.RemoveProduct : ButtonOptions.ChangeQty;
}
