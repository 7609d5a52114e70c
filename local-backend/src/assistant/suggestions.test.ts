/*
 * Tests dealing, swiping and resuming of suggestion cards through the HTTP calls, with the
 * catalogue and assistant services running together. The helpers reduce a page to its card
 * numbers, so an expectation can state the order of the deck directly.
 */
import type { Recommendation } from 'kad-contracts/suggestions';
import { catalogueService } from '../catalogue/service';
import { DAY_MS } from '../core/durations';
import { seededCustomer } from '../customer/customer';
import { testBackend } from '../testing';
import { assistantService } from './service';

const backend = testBackend(catalogueService, assistantService);
const SMART_CART = '/assistant/api/v1/smart-cart';
const uid = (number = 1) => seededCustomer(backend.shop, number).uid;

/**
 * Without lastCardPos the field drops out of the JSON, and the route takes 0, which starts at the
 * front of the order.
 */
async function page(number: number, lastCardPos?: number) {
  const promotionalParameters = { isKudoSavingsMember: true, particularMemberBonusBuyIds: [] };
  const { body } = await backend.call('POST', `${SMART_CART}/recommendations?page_number=${number}`, {
    headers: backend.asCustomer(),
    body: { userId: uid(), storeContext: [{ storeID: '1101' }], promotionalParameters, lastCardPos },
  });
  return body.recommendations.map(({ cardId }: Recommendation) => Number(cardId.replace('card-', '')));
}

const interact = (type: string, card: number, userId = uid()) =>
  backend.call('POST', `${SMART_CART}/interactions`, {
    headers: backend.asCustomer(),
    body: [{ userId, action: { type, cardId: `card-${card}` } }],
  });

test('swipes shift no card between the pages, and hide theirs until an undo or the next day', async () => {
  const first = await page(1);
  // Card 2 is dismissed twice, yet it is stored once, so the single UNDO below brings it back.
  for (const card of [1, 2, 2]) await interact('DISMISS', card);
  // The 24 cards fill two pages of ten and one of four; page 4 adds nothing.
  const dealt = [...first, ...(await page(2)), ...(await page(3)), ...(await page(4))];
  expect(dealt).toEqual(Array.from({ length: 24 }, (_, index) => index + 1));

  await interact('UNDO', 2);
  expect((await page(1))[0]).toBe(2);
  await backend.steer('clock', { advanceMs: DAY_MS });
  expect((await page(1))[0]).toBe(1);
});

test('the cards are dealt also after a customer has changed the mobile number', async () => {
  // The lookup of seeded customer 8 runs for everyone's suggestions, so this change must not
  // disturb the deal of customer 1.
  backend.shop.change(() => Object.assign(seededCustomer(backend.shop, 8), { mobile: '+27831234567' }));
  expect(await page(1)).toHaveLength(10);
});

test('a deal resumes at the position among the unswiped cards, however often it is asked for', async () => {
  await page(1);
  await interact('ADD_TO_CART', 2);
  // With 2 swiped, the list reads 1, 3, 4, and its third card is 4. Asking again with 3 must not
  // move on from there.
  expect((await page(1, 3))[0]).toBe(4);
  expect((await page(1, 3))[0]).toBe(4);
  // The list is now 4 to 24, then 1 and 3. Page 3 begins at index 20, which is card 24.
  expect(await page(3)).toEqual([24, 1, 3]);
});

test("an interaction under another customer's id is refused", async () => {
  expect((await interact('DISMISS', 1, uid(7))).status).toBe(403);
});
