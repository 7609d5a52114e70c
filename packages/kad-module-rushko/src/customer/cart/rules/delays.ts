import type { FirstAvailableSlots } from 'kad-contracts/capacity';
import type { StoreContext } from 'kad-contracts/catalogue';
import type { DeliveryCart, LineItem } from 'kad-contracts/orders';
import { type DateInput, formatDateAs, isTomorrow } from 'kad-engine/time';
import { ONE_HOUR_MS } from '../../../constants';
import { DelayedDeliveryType, DeliverySlotText, serviceOptionId } from '../../../serviceOptions';
import { getFirstDeliverySlot } from '../../../shop/slots/firstSlots';

// A cart comes when the last of its stores can deliver, and its wine only within the wine department's hours.

export interface DelayedDelivery {
  message: string;
  lineItemId: string;
  type: DelayedDeliveryType;
}

export interface DeliveryDelayCheck {
  isDelayed: boolean;
  /** When the delivery comes now. */
  currentDeliverySlot?: string;
  /** When it would come without the lines that delay it. */
  deliverySlotAfterChanges?: string;
  /** The first slots of the store that the cart waits for. */
  cartFirstDeliverySlot?: FirstAvailableSlots;
  delayedDeliveries?: DelayedDelivery[];
  /** No slot is left within the wine department's hours. */
  capacityExceeded?: boolean;
}

const NOT_DELAYED: DeliveryDelayCheck = { isDelayed: false };

const clockTime = (time: DateInput) => formatDateAs(time, 'h:mm a');

const getDelayedDeliveryMessage = (time: DateInput) => `${isTomorrow(time) ? 'Tomorrow at ' : ''}${clockTime(time)}`;

/** A slot that ends so soon stands for "within the hour". */
const isSoon = (end: number) => end < Date.now() + 2 * ONE_HOUR_MS;

const inAnHour = () => clockTime(Date.now() + ONE_HOUR_MS);

/** The stores whose first slots end soonest and last; of equals, the first in the list. */
function findExtremes(stores: FirstAvailableSlots[], option: serviceOptionId) {
  const ends = stores
    .map((store) => ({ store, end: Date.parse(getFirstDeliverySlot(option, store)?.endTime ?? '') }))
    .filter(({ end }) => !Number.isNaN(end));
  if (!ends.length) return undefined;
  return {
    earliest: ends.reduce((found, next) => (next.end < found.end ? next : found)),
    latest: ends.reduce((found, next) => (next.end > found.end ? next : found)),
  };
}

const notesFor = (lines: LineItem[], time: string, type: DelayedDeliveryType): DelayedDelivery[] =>
  lines.map(({ id }) => ({ message: `Delivery ${time}`, lineItemId: id, type }));

export function checkIfDeliveryDelayedUtil(
  { serviceOptionId: option, lineItems }: DeliveryCart,
  storeContexts: StoreContext[],
  storeDeliverySlots: FirstAvailableSlots[],
): DeliveryDelayCheck {
  const lines = lineItems ?? [];
  const servingStores = storeContexts.filter(({ serviceOptionIds }) => serviceOptionIds?.includes(option));
  if (servingStores.length < 2 || !lines.length) return NOT_DELAYED;

  const storeIds = new Set(lines.map(({ storeId }) => storeId));
  if (storeIds.size === 1) {
    return { isDelayed: false, cartFirstDeliverySlot: storeDeliverySlots.find(({ storeId }) => storeIds.has(storeId)) };
  }

  const extremes = findExtremes(storeDeliverySlots, option);
  if (!extremes || extremes.earliest.end === extremes.latest.end) return NOT_DELAYED;
  const { earliest, latest } = extremes;
  const currentDeliverySlot = getDelayedDeliveryMessage(latest.end);
  return {
    isDelayed: true,
    currentDeliverySlot,
    deliverySlotAfterChanges: isSoon(earliest.end) ? inAnHour() : clockTime(earliest.end),
    cartFirstDeliverySlot: latest.store,
    delayedDeliveries: notesFor(
      lines.filter(({ storeId }) => storeId === latest.store.storeId),
      currentDeliverySlot,
      option === serviceOptionId.SixtyMinute ? DelayedDeliveryType.SixtyMin : DelayedDeliveryType.OneDay,
    ),
  };
}

/** For the 60-minute cart. Wine delays only other lines: a cart of nothing but wine simply comes later. */
export function checkIfWineDelaysDelivery(
  { lineItems, wineInclusiveSlots, groceryIds }: Pick<DeliveryCart, 'lineItems' | 'wineInclusiveSlots' | 'groceryIds'>,
  storeDeliverySlots: FirstAvailableSlots[],
): DeliveryDelayCheck {
  const lines = lineItems ?? [];
  const wine = lines.filter(({ hasAlcohol, storeId = '' }) => hasAlcohol && groceryIds?.includes(storeId));
  const stores = storeDeliverySlots.filter((store) => lines.some(({ storeId }) => storeId === store.storeId));
  const extremes = findExtremes(stores, serviceOptionId.SixtyMinute);
  if (!extremes || !wineInclusiveSlots?.length || !wine.length || wine.length === lines.length) return NOT_DELAYED;

  const [wineSlot] = wineInclusiveSlots
    .filter(({ outsideWineDepTradingHours }) => !outsideWineDepTradingHours)
    .sort((one, other) => Date.parse(one.start) - Date.parse(other.start));
  if (!wineSlot) {
    const { noTimeSlot } = DeliverySlotText;
    return {
      isDelayed: false,
      capacityExceeded: true,
      currentDeliverySlot: noTimeSlot,
      deliverySlotAfterChanges: noTimeSlot,
    };
  }

  const { earliest, latest } = extremes;
  const end = Date.parse(wineSlot.end);
  if (!(end > latest.end)) return NOT_DELAYED;
  const currentDeliverySlot = getDelayedDeliveryMessage(end);
  return {
    isDelayed: true,
    currentDeliverySlot,
    deliverySlotAfterChanges: isSoon(earliest.end)
      ? inAnHour()
      : clockTime(new Date(earliest.end).setMinutes(new Date().getMinutes())),
    cartFirstDeliverySlot: {
      ...latest.store,
      allowASAPDelivery: isSoon(end),
      firstAvailableSlotSixtyMin: { startTime: wineSlot.start, endTime: wineSlot.end, allowASAPDelivery: false },
    },
    delayedDeliveries: notesFor(wine, currentDeliverySlot, DelayedDeliveryType.Wine),
  };
}

/** The wine's delay, where there is one, stands in place of the stores'. */
export function getDeliveryDelay(
  cart: DeliveryCart,
  storeContexts: StoreContext[],
  storeDeliverySlots: FirstAvailableSlots[],
): DeliveryDelayCheck {
  const wine = checkIfWineDelaysDelivery(cart, storeDeliverySlots);
  if (wine.isDelayed || wine.capacityExceeded) return wine;
  return checkIfDeliveryDelayedUtil(cart, storeContexts, storeDeliverySlots);
}
