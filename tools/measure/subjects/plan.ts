/*
 * Counts the backend calls of joining the savings plan, in two stretches: from the offer to the
 * payment screen, and from there to the congratulations. A running total is read at three points
 * of one customer's walk through the screens, and the figures are the differences.
 */
import type { Browser } from 'playwright-core';
import { confirmsTheCard, LOYALTY_HOME } from '../../../e2e/loyalty/plan/steps';
import { NALEDI } from '../../../e2e/steps/people';
import { type Bench, openPhone, print } from '../bench';

export async function report({ browser, url }: Bench) {
  const joining = await measureJoiningThePlan(browser, url);
  print("Calls to open the plan's payment", String(joining.toOpen), 'should be 1');
  print('  to pay', String(joining.toPay), 'should be 3: look-up, payment, reload');
}

/** The plan's own calls, from the offer to its payment screen and from "Pay Now" to the congratulations. */
async function measureJoiningThePlan(browser: Browser, url: string) {
  const { context, backend, customer } = await openPhone(browser, url);
  // Only paths with "ksplus" or "paymentCards" count, so calls of other features on the way do not
  // disturb the figures. Totals of 2, 3 and 6 would give 1 call to open and 3 to pay.
  const countCalls = async () =>
    (await backend.requests()).filter(({ path }) => /ksplus|paymentCards/.test(path)).length;

  await customer.isSignedIn(NALEDI, { link: LOYALTY_HOME });
  await customer.presses(/^Upgrade to Kudo Savings Plus/);
  const atOffer = await countCalls();
  await customer.presses('Start Saving!');
  await confirmsTheCard(customer);
  const atPayment = await countCalls();
  await customer.presses('Pay Now');
  await customer.reads('Congratulations!');
  const paid = await countCalls();
  await context.close();
  return { toOpen: atPayment - atOffer, toPay: paid - atPayment };
}
