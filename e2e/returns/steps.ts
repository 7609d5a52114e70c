/*
 * Steps shared by the journeys about returns and credits. They build on one another:
 * opensTheOrders leads to opensTheProducts, then givesReasons to the review, and opensTheSummary
 * runs them all up to the page from which a request is sent. arrangesTheCollection carries on from
 * there with address and time. accountOf and sentSoFar read the outcome from the backend and not
 * from the screen.
 */
import type { CustomerProfile } from 'kad-contracts/customer';
import type { OrderGroup } from 'kad-contracts/orders';
import type { ReturnDetails } from 'kad-contracts/returns';
import type { Page } from 'playwright-core';
import type { Backend } from '../steps/backend';
import type { Customer } from '../steps/customer';
import { picksFromTheLibrary } from '../steps/files';
import { NALEDI } from '../steps/people';

export const CHAIR = 'Homely Camping Chair';
export const ORDER_CARD = { testId: /returnOrder$/ };
export const FOOTER_BUTTON = { testId: /cta-button$/ };
export const HEADER_BACK = { testId: 'go-back-button' };
export const SUBMIT = '/returns/submit';
/**
 * A pattern, not a plain path: it fits the issues of whichever order, with exactly one path
 * segment for its id.
 */
export const ISSUES = '/orders/[^/]+/issues$';

/**
 * The part of the backend's account that these journeys read. Money is in cents, so R179.98 is a
 * balanceAmount of 17998.
 */
interface Account {
  customer: CustomerProfile;
  returns: (ReturnDetails & { id: string; statusCode: string })[];
  claims: { kind: string; orderId: string; amount: number; photos: number }[];
  wallet: { balanceAmount: number };
  orderGroups: OrderGroup[];
}

export const accountOf = (backend: Backend) => backend.account<Account>();

/** The products of each return, and the kind of each claim. */
export async function sentSoFar(backend: Backend) {
  const { returns, claims } = await accountOf(backend);
  return {
    returns: returns.map(({ returnItems }) => returnItems?.map(({ product }) => product?.name)),
    claims: claims.map(({ kind }) => kind),
  };
}

export async function opensTheOrders(customer: Customer, mobile = NALEDI) {
  await customer.isSignedIn(mobile);
  await customer.presses('My Profile');
  await customer.presses('Credits & Returns');
  await customer.presses('Request Credit or Return');
}

/** Of the latest delivery. */
export async function opensTheProducts(customer: Customer) {
  await opensTheOrders(customer);
  await customer.presses(ORDER_CARD, { nth: 0 });
}

export const ticks = (customer: Customer, product: string) =>
  customer.presses({ testId: /return-product-radio-button$/ }, { near: product });

/**
 * number is the place the new photo takes, counted from 1. Later photos have another button, and
 * the wait for "Remove photo" keeps the next step from running before the photo is in.
 */
export async function addsAPhoto(customer: Customer, page: Page, number = 1) {
  await customer.presses(number === 1 ? 'Add' : 'Add another photo');
  await picksFromTheLibrary(customer, page);
  await customer.sees(`Remove photo ${number}`);
}

/** From the products to the review, with a reason that needs no photo for each. */
export async function givesReasons(customer: Customer, products: string[]) {
  // Nothing else may be ticked beforehand, since the count on the question pages is compared with
  // the length of this list.
  for (const product of products) await ticks(customer, product);
  await customer.presses('Continue');
  for (const position of products.keys()) {
    await customer.reads(`Product ${position + 1} of ${products.length}`);
    await customer.presses(/^(Changed my mind|Item missing)/);
    // With two products, position 0 reads "Product 1 of 2" and ends with Next; position 1 reads
    // "Product 2 of 2" and ends with Continue.
    await customer.presses(position === products.length - 1 ? 'Continue' : 'Next');
  }
  await customer.reads('Product Review');
}

export async function opensTheSummary(customer: Customer, products: string[]) {
  await opensTheProducts(customer);
  await givesReasons(customer, products);
  await customer.presses('Continue');
}

/** Tomorrow's hour, by default the first. */
export async function choosesATime(
  customer: Customer,
  { hours = '8-9am', by = 'Choose Time Slot' as string | RegExp } = {},
) {
  await customer.presses(by);
  // The comma and the end anchor tie the match to the whole time in the button's name; of the
  // matches, the first is taken.
  await customer.presses(new RegExp(`, ${hours}$`), { nth: 0 });
  await customer.presses('Choose Collection Time');
}

export async function arrangesTheCollection(customer: Customer) {
  await customer.presses('Confirm Collection Address');
  await choosesATime(customer);
  // This text shows that the chosen time has been taken over, so a submit button can be pressed
  // next.
  await customer.reads('View or change collection time');
}
