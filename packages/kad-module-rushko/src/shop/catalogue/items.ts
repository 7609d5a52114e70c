import type { LineItem, OrderItem } from 'kad-contracts/orders';
import { getFormattedAmount } from 'kad-engine';
import { DEFAULT_PRICE_FACTOR } from '../../constants';
import { findProductById, type Product } from './product';

/** What events say of the lines of a cart and the items of an order. Lines without a known product are left out. */

export function getLineItemsProductIds(lines?: LineItem[] | null): string[] {
  return (lines ?? []).flatMap(({ productId }) => productId || []);
}

export function getOrderItemsProductIds(items?: OrderItem[] | null): string[] {
  return (items ?? []).flatMap(({ productId }) => productId || []);
}

export function getOrderItemsProductName(items?: OrderItem[] | null): string[] {
  return (items ?? []).flatMap(({ productMinInfo }) => productMinInfo?.name || []);
}

export function getOrderItemsQuantity(items?: OrderItem[] | null): number {
  return (items ?? []).reduce((sum, { quantity }) => sum + Number(quantity ?? 0), 0);
}

export function getPricesAndNamesOfItemsPurchased(lines?: LineItem[] | null, products?: Product[] | null) {
  return (lines ?? []).flatMap((line) => {
    const displayName = findProductById(products, line)?.displayName;
    return displayName ? { displayName, price: getFormattedAmount(line.price / DEFAULT_PRICE_FACTOR) } : [];
  });
}

export function getCategoryAndNamesOfItemsPurchased(lines?: LineItem[] | null, products?: Product[] | null) {
  return (lines ?? []).flatMap((line) => {
    const { displayName, categoryIds } = findProductById(products, line) ?? {};
    return displayName && categoryIds ? { displayName, categoryIDs: categoryIds } : [];
  });
}
