import type { LineItem, TriggeredDiscount } from 'kad-contracts/orders';

export type LineGroup = [LineItem, ...LineItem[]];

const joinsLines = ({ nonFinancialPromotion, basketSpend }: TriggeredDiscount) =>
  !nonFinancialPromotion && !basketSpend;

const numberOf = (discount?: TriggeredDiscount) => discount?.promotionNumber ?? discount?.id;

/** Lines that earned a deal together stand together, in the place of the first. A line's last deal decides. */
export function groupByDeals(lines: LineItem[]): LineGroup[] {
  const groups: LineGroup[] = [];
  for (const line of lines) {
    const deal = line.triggeredDiscounts?.at(-1);
    const sharesDeal = ({ triggeredDiscounts }: LineItem) =>
      triggeredDiscounts?.some((other) => joinsLines(other) && numberOf(other) === numberOf(deal));
    const group = deal && joinsLines(deal) ? groups.find((lines) => lines.some(sharesDeal)) : undefined;
    if (group) group.push(line);
    else groups.push([line]);
  }
  return groups;
}
