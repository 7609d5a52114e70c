/*
 * Works out the delivery fee, the price of one item and what a deal takes off a line. Nothing is
 * stored here: discount picks the deal and checks the customer's cards, then hands the sum to
 * amountOff.
 */
import type { WeightRange } from 'kad-contracts/catalogue';
import type { ServiceOption } from 'kad-contracts/common';
import { deals } from '../catalogue/deals';
import type { Deal, Product } from '../catalogue/product';
import { currentPrice } from '../catalogue/productItem';
import type { Customer } from '../customer/customer';

/** Whole cents. */
export const deliveryFee = (option: ServiceOption) => (option === 'sixty-min-delivery' ? 3500 : 6000);

/** Whole cents for one item; a weighed one costs what its heaviest weight costs, cut to the cent. */
export function itemPrice(product: Product, range?: WeightRange | null): number {
  const weight = (range ?? product.weights?.[0])?.maximumValue;
  // The price counts per 1000 units of weight: at 8999 cents a maximum of 1500 gives 13498.5, cut
  // to 13498.
  return product.weights && weight ? Math.trunc((currentPrice(product) * weight) / 1000) : currentPrice(product);
}

/** What the product's deal takes off this many items. */
export function discount(product: Product, customer: Customer, price: number, quantity: number) {
  const deal = [...deals.values()].find(({ id }) => product.dealIds.includes(id));
  if (!deal || (deal.memberType.code !== 'all' && !customer.cards.some(({ active }) => active))) return undefined;
  // A fixed price above the normal one would come out negative; it is held at zero and then counts
  // as no deal.
  const amount = Math.max(0, Math.round(amountOff(deal, price, quantity)));
  return amount ? { deal, amount } : undefined;
}

function amountOff({ discountType, discountValue }: Deal, price: number, quantity: number): number {
  switch (discountType.code) {
    case 'percentage':
      return (price * quantity * discountValue) / 100;
    case 'amount':
      return discountValue * 100 * quantity;
    case 'fixed_discount':
      return (price - discountValue * 100) * quantity;
    case 'other':
      // Only full pairs count: 5 items at 3000 cents with a discountValue of 50 make two pairs at
      // 5000 instead of 6000, so 2000 comes off.
      return Math.floor(quantity / 2) * (price * 2 - discountValue * 100);
  }
}
