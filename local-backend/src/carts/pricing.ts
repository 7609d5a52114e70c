/*
 * Works out what a cart costs at the moment of asking; nothing is written back to the stored cart.
 * Each stored line is first given its product, price and stock status, then the deals are written
 * into the lines that can be supplied, and the totals are summed from those same lines. Every call
 * builds its lines anew, so discounts from an earlier call are not counted again.
 */
import type { WeightRange } from 'kad-contracts/catalogue';
import type { DeliveryCart, LineItem } from 'kad-contracts/orders';
import { offerAt, priceAt } from '../catalogue/offer';
import type { Product } from '../catalogue/product';
import { minimalProduct } from '../catalogue/productItem';
import { productWithId } from '../catalogue/products';
import type { Shop } from '../core/shop';
import type { Stored } from '../core/stored';
import { sumOf } from '../core/sumOf';
import type { Customer } from '../customer/customer';
import type { Cart, CartLine } from './cart';
import { deliveryOf } from './delivery';
import { applyDeals, type DealLine, discountOf } from './discounts';

export type PricedCart = Stored<DeliveryCart, 'lineItems' | 'lineItemTotals' | 'cartSavings'>;

const MOST_ITEMS_ON_A_BIKE = 60;

/** In cents: from this total on, members of the paid loyalty tier pay no delivery fee. */
export const FREE_DELIVERY_FROM = 35_000;

/** Whole cents for one item; a weighed one costs what its heaviest weight costs, cut to the cent. */
export function itemPrice(shop: Shop, product: Product, range?: WeightRange | null, storeId?: string): number {
  const price = priceAt(shop, product, storeId);
  // Without a range the product's first weight counts, the one that newLine also picks.
  const weight = (range ?? product.weights?.[0])?.maximumValue;
  // The price of a weighed product is per 1000 units of weight: at 17999 and a heaviest weight of
  // 1500 the result is 26998.5, cut to 26998. A missing or zero weight leaves the price as it is.
  return product.weights && weight ? Math.trunc((price * weight) / 1000) : price;
}

/** The cart at today's prices, stock and slots. Lines that cannot be supplied count for nothing. */
export function pricedCart(shop: Shop, customer: Customer, cart: Cart): PricedCart {
  // A line whose product is no longer found drops out here, while one that is merely out of stock
  // stays in the answer.
  const lines = cart.lineItems.flatMap((line) => pricedLine(shop, line) ?? []);
  const supplied = lines.filter(({ line }) => line.status === 'available');
  // This has to run before the totals, because it writes the discounts into the line objects.
  // Those objects are shared with the full list above, so deliveryOf gets them with their
  // discounts.
  applyDeals(customer, supplied);

  // Two items at 2299 with a discount of 460 give 4598, 460 and 4138 after discounts.
  const productTotal = sumOf(supplied, ({ line }) => line.price * line.quantity);
  const discountTotal = sumOf(supplied, ({ line }) => discountOf(line));
  const { id, userId, cartVersion, updatedOn, serviceOptionId, tvLicenceVerified = false } = cart;
  return {
    id,
    userId,
    cartVersion,
    updatedOn,
    serviceOptionId,
    ...deliveryOf(
      shop,
      cart,
      lines.map(({ line }) => line),
    ),
    replacementPreferenceId: '',
    paymentCard: null,
    stores: [],
    lineItemTotals: { productTotal, discountTotal, cartTotalAfterDiscounts: productTotal - discountTotal },
    cartSavings: { productSavings: discountTotal, discountCodesSavings: 0, totalSavings: discountTotal },
    maximumCartSize: serviceOptionId === 'sixty-min-delivery' ? MOST_ITEMS_ON_A_BIKE : 0,
    tvLicenceRequired: supplied.some(({ product }) => product.needsTvLicence),
    tvLicenceVerified,
  };
}

function pricedLine(shop: Shop, line: CartLine): DealLine | undefined {
  const product = productWithId(line.productId);
  if (!product) return undefined;
  const { isRanged, isInStock, isDeliverable } = offerAt(shop, product, line.storeId);
  const isStockAvailable = isRanged && isInStock;
  return {
    product,
    line: {
      ...line,
      product: null,
      productMinInfo: { ...minimalProduct(product), isStockAvailable },
      price: itemPrice(shop, product, line.selectedWeightRange, line.storeId),
      priceFactor: 100,
      status: statusOf(isRanged, isInStock),
      ranged: isRanged,
      isStockAvailable,
      availableForDelivery: isDeliverable,
      isUnavailableForDelivery: !isDeliverable,
      hasAlcohol: product.hasAlcohol,
      requiresOver18: product.particulars.requiresOver18 ?? product.hasAlcohol,
      ...(product.particulars.isMedicalAidClaimable && { pharmacyInfo: { claimable: true } }),
      triggeredDiscounts: [],
      missedDiscounts: [],
    },
  };
}

/**
 * Not being ranged goes before stock: such a line is never called out of stock.
 */
function statusOf(isRanged: boolean, isInStock: boolean): LineItem['status'] {
  if (!isRanged) return 'not-ranged';
  return isInStock ? 'available' : 'out-of-stock';
}
