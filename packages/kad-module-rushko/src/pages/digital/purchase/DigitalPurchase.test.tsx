import type { DigitalSubOrder } from 'kad-contracts/digital';
import type { PaymentCard } from 'kad-contracts/payments';
import { navigationRef, safeNavigate, signOut } from 'kad-engine';
import { digitalService } from 'local-backend/src/digital/service';
import { openShop } from '../../../customer/orders/testing';
import type { PaymentChallengeParams } from '../../../customer/payments/owners';
import { mapCardToPaymentMethod } from '../../../customer/payments/rules/methods';
import type { Product } from '../../../shop/catalogue/product';
import { deliveryActions } from '../../../store';
import { makePurchase } from '../api';
import { digitalFeature } from '../feature';
import { digitalPayment } from '../payment';
import { forgetWait } from '../result/orderWait';
import { DigitalPurchase } from './DigitalPurchase';
import { onRetryDigitalPayment } from './retryPayment';

const [PAYS, ASKS_BANK, DECLINED] = ['6789', '3220', '0002'];
const VOUCHER = 'Pixel Pier Gift Voucher R50';
const PURCHASE = '/vas/api/v1/purchase$';
const HISTORY = '/vas/api/v1/users/';
const SUB_ORDER = '/digital-suborders/';
const LEFT_WAITING = "Your purchase is being processed. You'll find it under Digital Deliveries.";

/** A customer on the summary of a voucher. */
async function aboutToBuy() {
  const shop = await openShop('+27820000001', {}, { features: [digitalFeature], services: [digitalService] });
  const products = await shop.backend.steer<Product[]>('GET', '/local/products');
  const product = products.find(({ name }) => name === VOUCHER) as Product;
  const { cards } = await shop.account();
  const card = (digits: string) =>
    mapCardToPaymentMethod(cards.find((each) => each.maskedCardNumber?.endsWith(digits)) as PaymentCard);
  let purchase: DigitalPurchase;

  async function opensSummary() {
    purchase = new DigitalPurchase(product);
    await shop.does(() => safeNavigate('kad-module-rushko-DigitalOrderSummary', { product }));
  }
  await opensSummary();

  const readsHistory = () => shop.does(() => purchase.readHistory());

  async function pays(digits = PAYS) {
    let outcome: unknown;
    await shop.does(async () => {
      deliveryActions().cart.updateSelectedPaymentMethod(card(digits));
      const shown = { totalOwing: 5000, totalPayable: 5000 };
      outcome = await purchase.onMakePayment(shown, '123');
    }, 1000);
    return outcome;
  }
  async function held() {
    const { digitalOrders, charges } = (await shop.account()) as unknown as {
      digitalOrders: DigitalSubOrder[];
      charges: [];
    };
    return { id: digitalOrders[0]?.id ?? '', orders: digitalOrders.length, charges: charges.length };
  }
  async function vendorDelivers() {
    await shop.steer('advance', { what: 'digital', to: 'Completed' });
    await shop.pass(500);
  }
  const modal = () => shop.store.getState().ui.modal.config;
  const offered = () => (modal().isVisible ? modal().primaryActionText : undefined);
  const closesDialog = () => shop.does(() => shop.store.getActions().ui.modal.hideModal());
  const goesElsewhere = (ms?: number) => shop.does(() => safeNavigate('kad-module-rushko-MyOrders'), ms);
  return { shop, card, opensSummary, readsHistory, pays, held, vendorDelivers, offered, closesDialog, goesElsewhere };
}

describe('a purchase without an answer', () => {
  test('is found in the history and awaited', async () => {
    const { shop, pays, held } = await aboutToBuy();
    await shop.fails({ path: PURCHASE, loseAnswer: true });
    expect(await pays()).toBe('over');
    expect(shop.sees().isCovered).toBe(true);
    expect(await held()).toMatchObject({ orders: 1, charges: 1 });
  });

  test('is not bought again while the history cannot be read, nor once it shows it', async () => {
    const { shop, opensSummary, pays, held, vendorDelivers, offered } = await aboutToBuy();
    const answer = shop.backend.holdNext('/v1/purchase');
    await pays();
    await shop.fails({ path: HISTORY, status: 500, times: 2 });
    await shop.does((await answer).lose);
    expect(await pays()).toBe('unconfirmed');
    await opensSummary();
    expect(await pays()).toBe('over');
    await vendorDelivers();
    expect([shop.sees().page, offered()]).toEqual(['Home', 'View Details']);
    expect(await held()).toMatchObject({ orders: 1, charges: 1 });
  });

  test('does not stand in for the next one, once the customer has read how it ended', async () => {
    const { shop, opensSummary, pays, held, vendorDelivers, offered, closesDialog } = await aboutToBuy();
    await shop.fails({ path: PURCHASE, loseAnswer: true, times: 1 });
    await shop.fails({ path: HISTORY, status: 500, times: 1 });
    expect(await pays()).toBe('unconfirmed');
    await vendorDelivers();
    expect(offered()).toBe('View Details');
    await closesDialog();
    await opensSummary();
    expect(await pays()).toBe('over');
    expect(await held()).toMatchObject({ orders: 2, charges: 2 });
  });

  test('may be an older one when the history was down: neither done nor made again, until that was read', async () => {
    const { shop, pays, held, vendorDelivers, closesDialog } = await aboutToBuy();
    await pays();
    await vendorDelivers();
    await closesDialog();
    await shop.fails({ path: HISTORY, status: 500, times: 2 });
    await shop.fails({ path: PURCHASE, drop: true, times: 1 });
    expect([await pays(), await pays()]).toEqual(['unconfirmed', 'unconfirmed']);
    const { id } = await held();
    makePurchase.know([id], true);
    expect(await pays()).toBe('over');
    expect(await held()).toMatchObject({ orders: 2, charges: 2 });
  });

  test('can be made again although the same was bought before, when only the summary has read the history', async () => {
    const { shop, opensSummary, readsHistory, pays, held, vendorDelivers, closesDialog } = await aboutToBuy();
    await pays();
    await vendorDelivers();
    await closesDialog();
    await opensSummary();
    const history = shop.backend.holdNext(HISTORY);
    await readsHistory();
    setTimeout((await history).deliver, 1000);
    await shop.fails({ path: HISTORY, status: 500, times: 1 });
    await shop.fails({ path: PURCHASE, drop: true, times: 1 });
    expect([await pays(), await pays()]).toEqual(['failed', 'over']);
    expect(await held()).toMatchObject({ orders: 2, charges: 2 });
  });

  test('lets the same be bought again when its late answer has come', async () => {
    const { shop, opensSummary, pays, held, vendorDelivers, closesDialog } = await aboutToBuy();
    const answer = shop.backend.holdNext('/v1/purchase');
    await pays();
    await vendorDelivers();
    await closesDialog();
    await opensSummary();
    setTimeout((await answer).deliver, 500);
    expect(await pays()).toBe('over');
    expect(await held()).toMatchObject({ orders: 2, charges: 2 });
  });

  test('asks for a second press when the same is bought again while it is still being looked for', async () => {
    const { shop, opensSummary, pays, held, vendorDelivers, closesDialog } = await aboutToBuy();
    const answer = shop.backend.holdNext('/v1/purchase');
    await pays();
    const history = shop.backend.holdNext(HISTORY);
    await shop.does((await answer).lose);
    await vendorDelivers();
    await closesDialog();
    await opensSummary();
    setTimeout((await history).deliver, 500);
    expect([await pays(), await pays()]).toEqual(['unconfirmed', 'over']);
    expect(await held()).toMatchObject({ orders: 2, charges: 2 });
  });

  test('is not made again when its result comes while the next press looks for it', async () => {
    const { shop, pays, held, offered } = await aboutToBuy();
    await shop.fails({ path: PURCHASE, drop: true, times: 1 });
    expect(await pays()).toBe('failed');
    const history = shop.backend.holdNext(HISTORY);
    await pays();
    await shop.receives({ code: 'digital-order.status', status: 'Completed', digitalOrderId: 'carried out late' });
    await shop.does((await history).deliver, 1000);
    expect(offered()).toBe('View Details');
    expect(await held()).toMatchObject({ orders: 0, charges: 0 });
  });

  test('may still be made after a time-out: the customer is asked to look, and the next press buys', async () => {
    const { shop, pays, held } = await aboutToBuy();
    await shop.fails({ path: PURCHASE, status: 504, times: 1 });
    expect([await pays(), await pays()]).toEqual(['unconfirmed', 'over']);
    expect(await held()).toMatchObject({ orders: 1, charges: 1 });
  });

  test('is not mistaken for the same product bought a moment ago, and can be made again', async () => {
    const { shop, opensSummary, pays, held, vendorDelivers, closesDialog } = await aboutToBuy();
    await pays();
    await vendorDelivers();
    await closesDialog();
    await opensSummary();
    await shop.fails({ path: PURCHASE, status: 503, times: 1 });
    expect(await pays()).toBe('failed');
    expect(await pays()).toBe('over');
    expect(await held()).toMatchObject({ orders: 2, charges: 2 });
  });
});

test.each([
  ['a new price', { price: 9900 }, 'changed'],
  ['the end of the stock', { inStock: false }, 'unavailable'],
])('%s stops the purchase', async (_name, change, outcome) => {
  const { shop, pays, held } = await aboutToBuy();
  await shop.steer('product', { name: VOUCHER, ...change });
  expect(await pays()).toBe(outcome);
  expect(await held()).toMatchObject({ orders: 0, charges: 0 });
});

describe('the wait for the result', () => {
  test('ends by re-check when the socket is silent', async () => {
    const { shop, pays, vendorDelivers, offered } = await aboutToBuy();
    await shop.steer('silence', { on: true });
    await pays();
    await shop.pass(12_000);
    await vendorDelivers();
    expect([shop.sees().isCovered, offered()]).toEqual([true, undefined]);
    await shop.pass(10_000);
    expect(shop.sees()).toMatchObject({ page: 'Home', isCovered: false });
    expect(offered()).toBe('View Details');
  });

  test('frees the app after a minute, and the late result closes nothing', async () => {
    const { shop, pays, vendorDelivers, offered, goesElsewhere } = await aboutToBuy();
    await pays();
    await shop.pass(57_000);
    expect(shop.sees().isCovered).toBe(true);
    await shop.pass(3000);
    expect(shop.sees()).toMatchObject({ page: 'Home', isCovered: false, toast: LEFT_WAITING });

    await goesElsewhere();
    await vendorDelivers();
    expect([shop.sees().page, offered()]).toEqual(['MyOrders', 'View Details']);
  });

  test('frees the app after an unreadable re-check, and asks on for ten minutes', async () => {
    const { shop, pays } = await aboutToBuy();
    await shop.fails({ path: SUB_ORDER, status: 500, times: 1 });
    await pays();
    await shop.pass(10_500);
    expect(shop.sees()).toMatchObject({ page: 'Home', isCovered: false, toast: LEFT_WAITING });

    await shop.pass(11 * 60_000);
    const asked = shop.backend.callsTo(SUB_ORDER).length;
    expect(asked).toBeGreaterThan(10);
    await shop.pass(60_000);
    expect(shop.backend.callsTo(SUB_ORDER)).toHaveLength(asked);
  });

  test('shows a result once, also when it overtakes the answer and comes again', async () => {
    const { shop, pays, held, vendorDelivers, offered, closesDialog, goesElsewhere } = await aboutToBuy();
    const answer = shop.backend.holdNext('/v1/purchase');
    await pays();
    await vendorDelivers();
    expect([shop.sees().isCovered, offered()]).toEqual([false, 'View Details']);

    await closesDialog();
    await goesElsewhere();
    await shop.does((await answer).deliver);
    await shop.receives(
      { code: 'digital-order.status', status: 'Completed', digitalOrderId: (await held()).id },
      25_000,
    );
    expect(shop.sees()).toMatchObject({ page: 'MyOrders', isCovered: false });
    expect(offered()).toBeUndefined();
  });

  test.each([
    ['waits after', false],
    ['frees the app after the failure of', true],
  ])("%s a bank's page that the service still names, and does not return there", async (_, hasPageFailed) => {
    const { shop, pays } = await aboutToBuy();
    await pays(ASKS_BANK);
    const { page, params } = shop.sees();
    expect(page).toBe('PaymentChallengeScreen');
    const how = { hasPageFailed, isInFront: () => true };
    await shop.does(() => digitalPayment.challenge.leave(params as PaymentChallengeParams, how), 25_000);
    expect(shop.sees()).toMatchObject({ page: 'Home', isCovered: !hasPageFailed });
  });

  test('goes on in the background after "back" on the bank\'s page, which stays closed', async () => {
    const { shop, pays, offered } = await aboutToBuy();
    await pays(ASKS_BANK);
    await shop.steer('silence', { on: true });
    const { params } = shop.sees();
    const abandon = () => digitalPayment.challenge.abandon(params as PaymentChallengeParams);
    await shop.does(() => [navigationRef.goBack(), abandon()], 25_000);
    expect(shop.sees()).toMatchObject({ page: 'Home', isCovered: false });

    await shop.steer('clock', { advanceMs: 5 * 60_000 });
    await shop.pass(12_000);
    expect([shop.sees().page, offered()]).toEqual(['Home', 'View Details']);
    expect(shop.sees().dialog).toBe('Your digital purchase was not paid');
  });

  test.each([
    ['an open form as it is', 'OrderSummary'],
    ['Home for the bank', 'Home'],
  ] as const)("leaves %s when another phone's purchase is challenged", async (_what, page) => {
    const { shop } = await aboutToBuy();
    await shop.does(() => safeNavigate(`kad-module-rushko-${page}`));
    const challenge = { challengeCompletionURL: 'https://bank.example/approve' };
    const event = { code: 'payment.order', status: 'challenged', digitalOrderId: 'from another phone', challenge };
    await shop.receives(event, 1000);
    expect(shop.sees().page).toBe(page === 'Home' ? 'PaymentChallengeScreen' : page);
  });

  test('is not ended by a late answer about the payment before', async () => {
    const { shop, card, pays, held, vendorDelivers, offered, closesDialog } = await aboutToBuy();
    await pays(ASKS_BANK);
    const { id } = await held();
    await shop.steer('silence', { on: true });
    const { params } = shop.sees();
    const abandon = () => digitalPayment.challenge.abandon(params as PaymentChallengeParams);
    await shop.does(() => [navigationRef.goBack(), abandon()]);
    await shop.steer('clock', { advanceMs: 5 * 60_000 });
    const declined = shop.backend.holdNext(SUB_ORDER);
    await shop.pass(12_000);

    await shop.does(() => onRetryDigitalPayment(id, card(PAYS), ''), 500);
    await shop.does((await declined).deliver);
    await vendorDelivers();
    await shop.pass(12_000);
    expect(offered()).toBe('View Details');
    await closesDialog();
    await shop.pass(1000);
    expect(offered()).toBeUndefined();
  });

  test('is not ended by the decline of a purchase that was left at the bank before the app was closed', async () => {
    const { shop, opensSummary, readsHistory, pays, held } = await aboutToBuy();
    await pays(ASKS_BANK);
    const { id } = await held();
    await opensSummary();
    forgetWait(id);
    await readsHistory();
    const answer = shop.backend.holdNext('/v1/purchase');
    await pays();
    await shop.steer('clock', { advanceMs: 5 * 60_000 });
    await shop.pass(500);
    expect(shop.sees()).toMatchObject({ isCovered: true, dialog: undefined });
    await shop.does((await answer).deliver);
    expect(shop.sees()).toMatchObject({ isCovered: true, dialog: undefined });
  });

  test('is not ended by the result of another product, which another phone has bought', async () => {
    const { shop, pays, vendorDelivers, offered } = await aboutToBuy();
    const answer = shop.backend.holdNext('/v1/purchase');
    await pays();
    const other = { digitalOrderId: 'from another phone', productId: 'airtime' };
    await shop.receives({ code: 'digital-order.status', status: 'Completed', ...other });
    expect([shop.sees().isCovered, offered()]).toEqual([true, undefined]);
    await shop.does((await answer).deliver);
    expect([shop.sees().isCovered, offered()]).toEqual([true, undefined]);
    await vendorDelivers();
    expect([shop.sees().isCovered, offered()]).toEqual([false, 'View Details']);
  });

  test('is not ended by the late event of the declined payment before', async () => {
    const { shop, card, pays, held, vendorDelivers, offered, closesDialog } = await aboutToBuy();
    await pays(DECLINED);
    await closesDialog();
    const { id } = await held();
    await shop.does(() => onRetryDigitalPayment(id, card(PAYS), ''), 1000);
    await shop.receives({ code: 'payment.order', status: 'failed', digitalOrderId: id }, 500);
    expect([shop.sees().isCovered, offered()]).toEqual([true, undefined]);
    await vendorDelivers();
    expect(offered()).toBe('View Details');
  });

  test('ends with the sign-out', async () => {
    const { shop, pays } = await aboutToBuy();
    await pays();
    await shop.does(signOut, 61_000);
    expect(shop.backend.callsTo(SUB_ORDER)).toEqual([]);
    expect(shop.store.getState().ui.loader.isVisible).toBe(false);
  });
});

test.each([
  ['refused: the customer stays to choose again', { status: 400 }, 'RetryPaymentMethods', undefined, 0],
  ['not carried out: the re-check offers it again', { status: 503 }, 'Home', 'Retry Payment', 0],
  ['without an answer: it is awaited', { loseAnswer: true }, 'RetryPaymentMethods', undefined, 1],
])('a second payment, pressed twice and %s', async (_name, fault, page, offer, charges) => {
  const { shop, card, pays, held, offered, closesDialog } = await aboutToBuy();
  await pays(DECLINED);
  expect(offered()).toBe('Retry Payment');
  await closesDialog();
  const { id } = await held();
  await shop.does(() =>
    safeNavigate('kad-module-rushko-RetryPaymentMethods', { paidFor: 'digitalOrder', digitalOrderId: id }),
  );

  await shop.fails({ path: '/purchase/', times: 1, ...fault });
  const retry = () => onRetryDigitalPayment(id, card(PAYS), '');
  await shop.does(() => [retry(), retry()], 12_000);
  expect(shop.sees()).toMatchObject({ page, isCovered: charges === 1 });
  expect(offered()).toBe(offer);
  expect(await held()).toMatchObject({ orders: 1, charges });
});
