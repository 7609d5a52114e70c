import type { FirstAvailableSlots } from 'kad-contracts/capacity';
import type { DeliveryCart, LineItem, TriggeredDiscount } from 'kad-contracts/orders';
import { emptyCart } from '../../customer/cart/emptyCart';
import { getDeliveryDelay } from '../../customer/cart/rules/delays';
import type { Basket } from './basket';
import { getBrandCards } from './brandCards';
import { findFirstCheckoutBlocker } from './gate/blockers';
import { getCheckoutSelection, isSingle, shouldDisableCheckoutButton } from './gate/selection';
import { getCheckoutWarningState } from './gate/warnings';
import { groupByDeals } from './line/groupByDeals';
import { getItemPrice } from './line/linePrice';
import { getPopupContent } from './pop-ups/minimumValueText';

const at = (time: string, day = '02') => `2026-03-${day}T${time}:00+02:00`;
const SLOT = { startTime: at('15:00'), endTime: at('16:00') };

const line = (fields: Partial<LineItem> = {}): LineItem => ({
  id: 'milk',
  productId: 'milk',
  quantity: 2,
  price: 3000,
  priceFactor: 100,
  isStockAvailable: true,
  ...fields,
});
const off = (discountAmount: number, fields?: Partial<TriggeredDiscount>) => ({ id: 'a', discountAmount, ...fields });

type CartFields = Partial<DeliveryCart>;

const cartOf = (option: DeliveryCart['serviceOptionId'], fields?: CartFields): DeliveryCart => ({
  ...emptyCart(option),
  ...(fields && { lineItems: [line()], slot: SLOT, allowCheckout: true, ...fields }),
});

const basketOf = (bike?: CartFields, van?: CartFields, fields?: Partial<Basket>): Basket => ({
  sixtyMinCart: cartOf('sixty-min-delivery', bike),
  oneDayCart: cartOf('one-day-delivery', van),
  sixtyMinDelay: { isDelayed: false },
  oneDayDelay: { isDelayed: false },
  firstDeliverySlot: { firstAvailableSlotSixtyMin: SLOT, firstAvailableSlotOneDay: SLOT },
  checkoutStatus: {},
  enableSlotDisplayV2: true,
  ...fields,
});

const soldOut = { lineItems: [line({ isStockAvailable: false })] };
const undeliverable = { lineItems: [line({ isUnavailableForDelivery: true })] };
const partlyUndeliverable = { lineItems: [line(), ...undeliverable.lineItems] };
const belowMinimum = { slot: { ...SLOT, minimumOrderValue: 60.01 } };
const classicWithoutVan = {
  enableSlotDisplayV2: false,
  firstDeliverySlot: { firstAvailableSlotSixtyMin: SLOT, firstAvailableSlotOneDay: { allowASAPDelivery: false } },
};
const noSlotsYet = { enableSlotDisplayV2: false, firstDeliverySlot: null };

test.each<[string, Basket, single: string | false, disabled: boolean]>([
  ['nothing', basketOf(), 'sixty-min-delivery', true],
  ['both', basketOf({}, {}), false, false],
  ['sold-out groceries', basketOf(soldOut, {}, { firstDeliverySlot: null }), 'one-day-delivery', false],
  ['a full van', basketOf({}, {}, classicWithoutVan), 'sixty-min-delivery', false],
  ['only a full van', basketOf(undefined, {}, classicWithoutVan), 'one-day-delivery', true],
  ['slots that have not come', basketOf({}, undefined, noSlotsYet), 'sixty-min-delivery', false],
  ['all sold out', basketOf(soldOut), 'sixty-min-delivery', true],
  ['sold out and refused', basketOf({ ...soldOut, allowCheckout: false }), 'sixty-min-delivery', false],
])('the button with %s', (_, basket, single, disabled) => {
  expect(isSingle(basket) && getCheckoutSelection(basket).serviceOptionId).toBe(single);
  expect(shouldDisableCheckoutButton(basket)).toBe(disabled);
});

test.each<[string, Basket, joint: object | undefined, vanAlone: string | undefined]>([
  ['exactly the minimum', basketOf({ slot: { ...SLOT, minimumOrderValue: 60 } }, {}), undefined, undefined],
  ['undeliverable groceries', basketOf(undeliverable, {}), { name: 'dailyCapacity' }, undefined],
  ['an undeliverable van', basketOf({}, undeliverable), { name: 'itemsNotAvailable' }, 'dailyCapacity'],
  ['stock before delivery', basketOf(partlyUndeliverable, soldOut), { name: 'outOfStock' }, 'outOfStock'],
  [
    'an overfull van',
    basketOf({ maximumCartSize: 2 }, { maximumCartSize: 1 }),
    { name: 'itemLimit', cart: expect.objectContaining({ maximumCartSize: 1 }) },
    'itemLimit',
  ],
  [
    'the minimum before a delay',
    basketOf(belowMinimum, { deliveryDelayed: true }),
    { name: 'minimumValue', isSixtyMinBelow: true, isOneDayBelow: false },
    'delayed',
  ],
  [
    'no slot for the wine',
    basketOf({}, {}, { sixtyMinDelay: { isDelayed: false, capacityExceeded: true } }),
    { name: 'dailyCapacity' },
    undefined,
  ],
  ['a member short of free delivery', basketOf({ id: 'short' }, {}), { name: 'plusFreeDelivery' }, undefined],
])('the checks with %s', (_, basket, joint, vanAlone) => {
  const circumstances = { missesFreeDelivery: ({ id }: DeliveryCart) => id === 'short', isDelisted: () => false };
  expect(findFirstCheckoutBlocker(basket, circumstances)).toEqual(joint);
  expect(findFirstCheckoutBlocker(basket, { ...circumstances, singleCart: basket.oneDayCart })?.name).toBe(vanAlone);
});

test('a product that the catalogue no longer knows stops the checkout as one that is sold out', () => {
  const circumstances = { missesFreeDelivery: () => false, isDelisted: () => true };
  expect(findFirstCheckoutBlocker(basketOf({}, {}), circumstances)).toEqual({ name: 'outOfStock' });
});

describe("the server's warnings", () => {
  const warning = { title: 'Closed', message: 'Try later.' };
  const pharmacy = { ...warning, type: 'curavo' as const };
  const refusal = { checkoutStatus: { allowCheckout: false, warning } };
  const refused = { allowCheckout: false };

  test.each<[string, Basket, joint: string | undefined, bikeAlone: string | undefined]>([
    ['the pharmacy on the van', basketOf({}, { warning: pharmacy }), 'one-day-delivery', undefined],
    ['a refused van', basketOf({}, refused, refusal), 'one-day-delivery', undefined],
    ['a refusal over stock', basketOf({ ...refused, ...soldOut }, {}, refusal), undefined, undefined],
    [
      'no slot and no stock',
      basketOf({ ...refused, ...soldOut, slot: {} }, {}, refusal),
      'sixty-min-delivery',
      'sixty-min-delivery',
    ],
    ['a mere delay', basketOf({}, {}, { checkoutStatus: { warning, deliveryDelayed: true } }), undefined, undefined],
    ['an undeliverable line', basketOf(partlyUndeliverable, {}), 'sixty-min-delivery', 'sixty-min-delivery'],
    ['the classic display', basketOf(refused, {}, { ...refusal, enableSlotDisplayV2: false }), undefined, undefined],
  ])('%s', (_, basket, joint, bikeAlone) => {
    expect(getCheckoutWarningState(basket)?.warningCart.serviceOptionId).toBe(joint);
    expect(getCheckoutWarningState(basket, basket.sixtyMinCart)?.warningCart.serviceOptionId).toBe(bikeAlone);
  });

  test('a cart may go on after a warning unless the checkout as a whole is refused', () => {
    expect(getCheckoutWarningState(basketOf(refused, { warning: pharmacy }))?.eligibleCart?.warning).toBe(pharmacy);
    expect(getCheckoutWarningState(basketOf(refused, {}, refusal))?.eligibleCart).toBeUndefined();
  });
});

describe('delays at 14:25', () => {
  beforeEach(() => jest.useFakeTimers({ now: new Date(at('14:25')) }));
  afterEach(() => jest.useRealTimers());

  const store = (storeId: string, endTime: string): FirstAvailableSlots => ({
    storeId,
    firstAvailableSlotSixtyMin: { startTime: at('14:00'), endTime },
  });
  const contexts = ['grocer', 'liquor'].map((storeId) => ({
    storeId,
    serviceOptionIds: ['sixty-min-delivery' as const],
  }));
  const milk = line({ storeId: 'grocer' });
  const wine = line({ id: 'wine', storeId: 'grocer', hasAlcohol: true });
  const gin = line({ id: 'gin', storeId: 'liquor', hasAlcohol: true });

  test.each<[string, LineItem[], grocerEnd: string, wineIsSold: boolean, expected: unknown[]]>([
    ['a later store', [milk, gin], '15:00', true, ['Tomorrow at 10:30 AM', '3:25 PM', 'gin']],
    ['wine', [milk, wine], '17:40', true, ['7:00 PM', '5:25 PM', 'wine']],
    ['wine after hours', [milk, wine], '15:00', false, ['NO TIMESLOT', 'NO TIMESLOT']],
    ['wine that is in time', [milk, wine], '19:00', true, []],
    ['nothing but wine', [wine, wine], '15:00', true, []],
    ['no wine at all', [milk, milk], '15:00', false, []],
  ])('%s', (_, lineItems, grocerEnd, wineIsSold, expected) => {
    const cart = cartOf('sixty-min-delivery', {
      lineItems,
      groceryIds: ['grocer'],
      wineInclusiveSlots: [{ id: '1', start: at('18:00'), end: at('19:00'), outsideWineDepTradingHours: !wineIsSold }],
    });
    const delay = getDeliveryDelay(cart, contexts, [
      store('grocer', at(grocerEnd)),
      store('liquor', at('10:30', '03')),
    ]);
    const delayedIds = delay.delayedDeliveries?.map(({ lineItemId }) => lineItemId) ?? [];
    expect([delay.currentDeliverySlot, delay.deliverySlotAfterChanges, ...delayedIds].filter(Boolean)).toEqual(
      expected,
    );
  });
});

test.each<[Partial<LineItem>, string]>([
  [{ triggeredDiscounts: [off(1001)] }, 'R49.99'],
  [{ triggeredDiscounts: [off(500, { basketSpend: true }), off(500, { categorySpend: true })] }, 'R60.00'],
  [{ triggeredDiscounts: [off(6000)] }, 'FREE'],
  [{ triggeredDiscounts: [off(7000)] }, 'R60.00'],
  [{ isStockAvailable: false }, ''],
])('two at R30.00 with %j cost "%s"', (fields, price) => {
  expect(getItemPrice(line(fields))).toBe(price);
});

test('lines stand together by their last deal, unless it is one on the whole basket', () => {
  const [pair, other] = [off(1, { promotionNumber: '1' }), off(1, { promotionNumber: '2' })];
  const spend = off(1, { promotionNumber: '3', basketSpend: true });
  const deals = { a: [pair], b: [spend], c: [spend, pair], d: [spend], e: [pair, other], f: [] };
  const lines = Object.entries(deals).map(([id, triggeredDiscounts]) => line({ id, triggeredDiscounts }));
  expect(groupByDeals(lines).map((group) => group.map(({ id }) => id).join(''))).toEqual(['ac', 'b', 'd', 'e', 'f']);
});

test.each<[string, CartFields]>([
  [
    'groups',
    {
      customerBrandGroups: [
        {
          customerBrandId: 'b',
          customerBrandName: 'Brindle',
          itemCount: 2,
          subtotalFormatted: 'R60.00',
          lineItemIds: ['milk'],
        },
      ],
    },
  ],
  [
    'summary',
    { brandsSummary: { Brindle: { itemCount: 2, productTotal: 6000 }, Gone: { itemCount: 1, productTotal: 1 } } },
  ],
])("a line that the server's %s leaves out gets a card of its own", (_, brands) => {
  const lineItems = [line({ customerBrand: 'Brindle' }), line({ id: 'new', quantity: 1 })];
  expect(getBrandCards(cartOf('sixty-min-delivery', { lineItems, ...brands }))).toMatchObject([
    { brandName: 'Brindle', subtotalFormatted: 'R60.00', lines: [{ id: 'milk' }] },
    { itemCount: 1, subtotalFormatted: 'R30.00', lines: [{ id: 'new' }] },
  ]);
});

test.each([
  [{ oneDayMinimum: 90 }, 'HYPER basket is', 'your Hyper basket to a minimum total of *R90* to checkout.'],
  [
    { sixtyMinMinimum: 150, oneDayMinimum: 150 },
    'GROCERY and HYPER baskets are',
    'your basket to a minimum total of *R150* to checkout.',
  ],
  [
    { sixtyMinMinimum: 150, oneDayMinimum: 90 },
    'GROCERY and HYPER baskets are',
    'your Grocery basket to a minimum total of *R150* to checkout, and your Hyper basket to a minimum total of *R90* to checkout.',
  ],
])('the classic words for %j', (shortfall, baskets, remedy) => {
  expect(getPopupContent(shortfall)).toEqual({
    heading: `Your ${baskets} below the minimum total value`,
    body: `Please increase ${remedy}`,
  });
});
