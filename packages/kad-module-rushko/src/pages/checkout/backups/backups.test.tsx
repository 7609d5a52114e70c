import { navigationRef, safeNavigate, signOut } from 'kad-engine';
import { setupCarts } from '../../../customer/cart/confirmedCarts';
import { openShop } from '../../../customer/orders/testing';
import { useContinueToSummary } from './useContinueToSummary';
import { useReviewEntries } from './useReviewEntries';

/** A customer with bread in the basket, on the page that reviews its backup. */
async function reviewingBackups() {
  let page: ReturnType<typeof useReviewEntries> & ReturnType<typeof useContinueToSummary>;
  function ReviewMyBackups() {
    const review = useReviewEntries();
    page = { ...review, ...useContinueToSummary(review.entries) };
    return null;
  }
  const shop = await openShop('+27820000001', { ReviewMyBackups });
  await shop.steer('basket', { lines: [{ name: 'Highveld Mill White Bread 700 g', quantity: 5 }] });
  await shop.does(setupCarts, 500);
  await shop.does(() => safeNavigate('kad-module-rushko-ReviewMyBackups'), 500);
  return { shop, page: () => page };
}

test('after a failed review no outdated choice is left to be written into the basket', async () => {
  const { shop, page } = await reviewingBackups();
  expect(page().entries).toHaveLength(1);
  await shop.fails({ path: '/products/filter', status: 500 });
  await shop.does(() => page().reload(), 3000);
  expect(page()).toMatchObject({ entries: undefined, hasFailed: true });
});

test('"Continue" leads nobody to the summary after a sign-out', async () => {
  const { shop, page } = await reviewingBackups();
  shop.backend.holdNext('/carts/user');
  await shop.does(() => page().proceed());
  expect(shop.sees()).toMatchObject({ page: 'ReviewMyBackups', isCovered: true });
  await shop.does(signOut);
  expect(shop.sees().page).not.toBe('OrderSummary');
});

test('"Continue" waits five seconds for carts that are slow to come, and the next time not at all', async () => {
  const { shop, page } = await reviewingBackups();
  const carts = shop.backend.holdNext('/carts/user');
  await shop.does(() => page().proceed(), 5500);
  expect(shop.sees().page).toBe('OrderSummary');

  await shop.does((await carts).deliver);
  await shop.does(() => navigationRef.goBack());
  expect(shop.sees().page).toBe('ReviewMyBackups');
  shop.backend.holdNext('/carts/user');
  await shop.does(() => page().proceed());
  expect(shop.sees().page).toBe('OrderSummary');
});
