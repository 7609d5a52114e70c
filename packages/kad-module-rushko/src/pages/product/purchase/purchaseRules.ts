import { ButtonOptions } from '../../../customer/cart/constants';
import type { Product } from '../../../shop/catalogue/product';

export const isInStock = ({ isStockAvailable, outOfStock }: Product) => !!isStockAvailable && !outOfStock;

export function getQuantityButtonText(
  basketQuantity: number,
  newQuantity: number,
  { isDigitalServiceOption = false, isAmendOrder = false } = {},
): ButtonOptions {
  if (isDigitalServiceOption) return ButtonOptions.BuyNow;
  if (basketQuantity === 0) return isAmendOrder ? ButtonOptions.AddAmendOrder : ButtonOptions.Add;
  if (newQuantity === basketQuantity) return isAmendOrder ? ButtonOptions.InOrder : ButtonOptions.InBasket;
  return newQuantity === 0 ? ButtonOptions.RemoveProduct : ButtonOptions.ChangeQty;
}
