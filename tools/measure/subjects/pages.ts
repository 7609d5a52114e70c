import { fillsTheBasket, HONEY, MILK } from '../../../e2e/cart/steps';
import {
  type Bench,
  CARD,
  type Figure,
  LOOKING_AT_HOME_MS,
  limited,
  median,
  openPhone,
  SETTLING_MS,
  seconds,
  slowDown,
  timeToShow,
} from '../bench';

const LAUNCHES = 3;

const tab = (title: string) => `[data-testid$="bottom-tab-${title}"]`;
/** A product lies over the tabs. */
const WAY_HOME = `:is(${tab('Home')}, [data-testid="pdp-back-button"]):visible`;

/** What is pressed, and the content that the page is opened for. Each begins on Home. */
const PAGES = [
  { name: 'Discover', control: tab('Discover'), content: '[data-testid^="category-item-"]', limit: 400 },
  { name: 'My Shop', control: tab('My-Shop'), content: '[data-testid="create-list-tile"]', limit: 400 },
  { name: 'My Profile', control: tab('My-Profile'), content: '[data-testid$="logout-btn"]', limit: 400 },
  { name: 'Basket', control: tab('Basket'), content: '[data-testid="basket-line"]', limit: 400 },
  {
    name: 'The search',
    control: '[data-testid="search-input-input"]',
    content: '[data-testid$="search-header-back-button"]',
    limit: 400,
  },
  { name: 'A product', control: CARD, content: '[data-testid$="handle-add-to-basket-pdp-btn"]', limit: 1000 },
];

/** From the press to the first frame with the page's content, at the first opening after a launch and at the second. */
export async function measure({ browser, url }: Bench): Promise<Figure[]> {
  const times = new Map(PAGES.map(({ name }) => [name, { first: [] as number[], second: [] as number[] }]));
  for (let launch = 0; launch < LAUNCHES; launch++) {
    const { context, page, backend, customer } = await openPhone(browser, url);
    await fillsTheBasket(backend, { [MILK]: 1, [HONEY]: 1 });
    await customer.isSignedIn();
    await customer.reads('Just for you');
    await page.waitForTimeout(LOOKING_AT_HOME_MS);
    await slowDown(page);
    for (const visit of ['first', 'second'] as const) {
      for (const { name, control, content } of PAGES) {
        times.get(name)?.[visit].push(await timeToShow(page, control, content));
        await page.waitForTimeout(SETTLING_MS);
        // Waits for the loader that covers the Basket while its prices are fetched.
        await page.locator(WAY_HOME).click();
        await page.waitForTimeout(SETTLING_MS);
      }
    }
    await context.close();
  }
  return PAGES.map(({ name, limit }) => {
    const { first = [], second = [] } = times.get(name) ?? {};
    return limited(`${name}, first opening`, median(first), limit, seconds, `again ${seconds(median(second))}`);
  });
}
