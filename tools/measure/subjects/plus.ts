import {
  type Bench,
  CARD,
  type Figure,
  LOOKING_AT_HOME_MS,
  limited,
  median,
  openPhone,
  PLUS,
  pressAndCount,
  QUICK_ADD,
  SETTLING_MS,
  seconds,
  slowDown,
} from '../bench';

const PRESSES = 5;

/** One more of a product that is in the basket, on Home. */
export async function measure({ browser, url }: Bench): Promise<Figure[]> {
  const { context, page, customer } = await openPhone(browser, url);
  await customer.isSignedIn();
  await customer.reads('Just for you');
  await page.waitForTimeout(LOOKING_AT_HOME_MS);
  await slowDown(page);
  await page.locator(`${QUICK_ADD}:visible`).first().click();

  const presses = [];
  for (let press = 0; press < PRESSES; press++) {
    // The stepper folds by itself after a while, and a change is sent, answered and drawn before the next.
    await page.waitForTimeout(SETTLING_MS);
    presses.push(await pressAndCount(page, PLUS, CARD));
  }
  await context.close();

  const rendered = Math.max(...presses.map((press) => press.rendered));
  return [
    limited('A plus, until it shows', median(presses.map((press) => press.untilShown)), 100, seconds),
    limited('  cards that it renders', rendered, 1, String, `of ${presses[0]?.of}`),
  ];
}
