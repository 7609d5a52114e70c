/*
 * Turns the guarantee data of an order into the words the customer reads. `guaranteeTexts` reads
 * the two trigger flags once and derives from them the heading and one row for each broken
 * promise, while `creditedFeeText` words the credit on its own, from an amount alone.
 */
import type { Order } from 'kad-contracts/orders';
import { getTime } from 'kad-engine/time';
import { DEFAULT_PRICE_FACTOR } from '../../../constants';

type GuaranteedOrder = Pick<Order, 'serviceGuaranteeInfo' | 'total' | 'deliveryTime' | 'customerPromiseTime'>;

const APOLOGY = "We're sorry that your last order didn't go as planned.";

/**
 * Rounds to whole rands and groups thousands, and uses the default factor as it gets no order to
 * read one from.
 */
export const creditedFeeText = (cents: number) =>
  `R${Math.round(cents / DEFAULT_PRICE_FACTOR).toLocaleString('en-US')} credited to your wallet`;

/** What went wrong, and what was promised. The older wording names the fault in its heading. */
export function guaranteeTexts(order: GuaranteedOrder, hasOlderWording: boolean) {
  const info = order.serviceGuaranteeInfo;
  const isLate = !!info?.isLateDeliveryTriggeredBeyond;
  const isIncomplete = !!info?.isPickFailTriggered;
  // `||` makes a factor of 0 fall back too, which avoids a division by zero. A missing fee counts
  // as 0.
  const fee = (order.total?.deliveryFee ?? 0) / (order.total?.priceFactor || DEFAULT_PRICE_FACTOR);

  const brokenPromises: { outcome: string; promise: string }[] = [];
  // Without both times there is nothing to compare, so the row is left out, though the older
  // heading still says the delivery was late.
  if (isLate && order.deliveryTime && order.customerPromiseTime) {
    brokenPromises.push({
      outcome: `Delivered ${getTime(order.deliveryTime)}`,
      promise: `Our promise ${getTime(order.customerPromiseTime)}`,
    });
  }
  // The rates tell what failed and the row tells what arrived: 64.1 reads as 35.9%, and a promised
  // rate of 5 as 95%.
  if (isIncomplete) {
    const products = hasOlderWording ? '1st choice products' : 'Products';
    brokenPromises.push({
      outcome: `${products} delivered ${share(info?.failRateActual)}`,
      promise: `Our promise ${share(info?.failRatePromise)}`,
    });
  }

  return {
    heading: hasOlderWording ? faultOf(isLate, isIncomplete) : APOLOGY,
    message: hasOlderWording
      ? `Your R${fee} delivery fee has been credited to your wallet.`
      : `We've loaded R${fee} app credit to your Rushko profile to use towards your next delivery.`,
    brokenPromises,
  };
}

/** Rounded, or 100 − 64.1 would read 35.900000000000006. */
const share = (failRate?: number | null) => `${Number((100 - (failRate ?? 0)).toFixed(2))}%`;

/**
 * Both faults are tested first, or a late and incomplete order would be called just late.
 */
function faultOf(isLate: boolean, isIncomplete: boolean) {
  if (isLate && isIncomplete) return 'Your delivery was late and many of your first choice products were out of stock.';
  if (isLate) return 'Your delivery was late.';
  return isIncomplete ? 'Many of your first choice products were out of stock.' : APOLOGY;
}
