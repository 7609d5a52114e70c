import type { LineItem, TriggeredDiscount } from 'kad-contracts/orders';
import { type Deal, dealFor, isEntitled, offEach, spendDeals } from '../catalogue/deals';
import type { Product } from '../catalogue/product';
import { sumOf } from '../core/sumOf';
import type { Customer } from '../customer/customer';

// All amounts are whole cents.

export interface DealLine {
  product: Product;
  line: LineItem & { triggeredDiscounts: TriggeredDiscount[]; missedDiscounts: { id: string }[] };
}

export const discountOf = ({ triggeredDiscounts }: LineItem) =>
  sumOf(triggeredDiscounts ?? [], ({ discountAmount }) => discountAmount);

/** Writes into the lines of one cart the deals that they have won, and those that one more item would win. */
export function applyDeals(customer: Customer, lines: DealLine[]) {
  for (const deal of new Set(lines.flatMap(({ product }) => dealFor(customer, product) ?? []))) {
    const ofDeal = lines.filter(({ product }) => dealFor(customer, product) === deal);
    if (deal.discountType.code === 'other') applyPairDeal(deal, ofDeal);
    else for (const { line } of ofDeal) trigger(line, deal, Math.round(offEach(deal, line.price) * line.quantity));
  }
  // Category deals go first: the basket has to reach its threshold with what is left to pay.
  for (const spendDeal of spendDeals.toSorted((one, other) => one.threshold - other.threshold)) {
    if (isEntitled(customer, spendDeal.deal)) applySpendDeal(spendDeal, lines);
  }
}

/** Any two items of the deal make a pair, also of different products; they share its saving. */
function applyPairDeal(deal: Deal, lines: DealLine[]) {
  const savings = new Map<LineItem, number>();
  const save = (line: LineItem, amount: number) => savings.set(line, (savings.get(line) ?? 0) + amount);
  let single: DealLine['line'] | undefined;
  for (const { line } of lines) {
    for (let item = 0; item < line.quantity; item++) {
      if (single) {
        const saving = Math.max(0, single.price + line.price - Math.round(deal.discountValue * 100));
        const [first = 0, second = 0] = share(saving, [single.price, line.price]);
        save(single, first);
        save(line, second);
      }
      single = single ? undefined : line;
    }
  }
  for (const { line } of lines) trigger(line, deal, savings.get(line) ?? 0);
  single?.missedDiscounts.push({ id: deal.id });
}

function applySpendDeal({ deal, threshold, amountOff, categoryId }: (typeof spendDeals)[number], lines: DealLine[]) {
  const counted = lines.filter(({ product }) => !categoryId || product.categoryIds.includes(categoryId));
  const spent = counted.map(({ line }) => line.price * line.quantity - discountOf(line));
  if (sum(spent) < threshold) return;
  const shares = share(amountOff, spent);
  // Not "other": the Basket takes that for a bundle, whose lines show no price.
  const kind = { discountType: 'amount', basketSpend: !categoryId, categorySpend: !!categoryId };
  for (const [index, { line }] of counted.entries()) trigger(line, deal, shares[index] ?? 0, kind);
}

/** The product's own deal stays the last of a line: the Basket groups the line under that one. */
function trigger(line: DealLine['line'], deal: Deal, amount: number, kind?: Partial<TriggeredDiscount>) {
  const discountAmount = Math.min(amount, line.price * line.quantity - discountOf(line));
  if (discountAmount <= 0) return;
  line.triggeredDiscounts.unshift({
    id: deal.id,
    promotionNumber: deal.id,
    discountAmount,
    discountType: deal.discountType.code,
    basketSpend: false,
    categorySpend: false,
    qualifyingSpend: false,
    nonFinancialPromotion: false,
    ...kind,
  });
}

const sum = (amounts: number[]) => amounts.reduce((total, amount) => total + amount, 0);

/** Parts in proportion to the weights, which add up to the amount to the cent. */
function share(amount: number, weights: number[]): number[] {
  const upTo = (count: number) => Math.round((amount * sum(weights.slice(0, count))) / sum(weights));
  return weights.map((_, index) => upTo(index + 1) - upTo(index));
}
