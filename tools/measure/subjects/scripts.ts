import type { Browser } from 'playwright-core';
import { AMOXICILLIN, CETIRIZINE, hasAScript } from '../../../e2e/pharmacy/scripts/steps';
import { type Bench, openPhone, print } from '../bench';

/** Texts that only the pharmacy's screens and the gesture library hold. */
const LATE_CODE = /footer-btn-container|my-profiles|script-tracking-bars|PanGestureHandler/;

/** Long enough for every call of a screen to have gone out. */
const SETTLING_MS = 3000;

export async function report({ browser, url }: Bench) {
  const pharmacy = await measurePharmacyAtLaunch(browser, url);
  print('Launch without scripts: calls to the pharmacy', String(pharmacy.calls), 'should be 2');
  print('  script files with its screens or gestures', String(pharmacy.files), 'should be 0');
  const myScripts = await measureMyScripts(browser, url);
  print('Opening My Scripts: calls', String(myScripts.calls), 'should be 2, side by side');
  print('  fetches of the avatar of two cards', String(myScripts.avatarFetches), 'at most 1');
  print('  other tiles drawn by a stepper', String(myScripts.otherTiles), 'should be 0');
}

/** What the pharmacy costs a customer who has no script. */
async function measurePharmacyAtLaunch(browser: Browser, url: string) {
  const { page, backend, customer } = await openPhone(browser, url);
  const scripts: Promise<string>[] = [];
  page.on('response', (response) => response.url().endsWith('.js') && scripts.push(response.text().catch(() => '')));
  await customer.isSignedIn();
  await customer.reads('Just for you');
  await page.waitForTimeout(SETTLING_MS);
  const files = (await Promise.all(scripts)).filter((script) => LATE_CODE.test(script)).length;
  await page.context().close();
  return { files, calls: (await backend.requests('/pharmacy/')).length };
}

/** With two scripts of one patient, opened from a bar on Home. */
async function measureMyScripts(browser: Browser, url: string) {
  const { page, backend, customer } = await openPhone(browser, url);
  await hasAScript(backend, 'Processing');
  await hasAScript(backend);
  await customer.isSignedIn();
  await customer.sees('Add to Basket');
  await page.waitForTimeout(SETTLING_MS);
  const before = (await backend.requests()).length;
  await customer.presses('Add to Basket');
  await customer.reads(AMOXICILLIN);
  await page.waitForTimeout(SETTLING_MS);
  const paths = (await backend.requests()).slice(before).map(({ path }) => path);

  // React keeps an element's props on it, and replaces them when it renders the element again.
  const otherTile = page.getByTestId(/^medication-[0-9a-f]+$/).filter({ hasText: AMOXICILLIN });
  const drawn = await otherTile.evaluateHandle((tile) =>
    Object.entries(tile).find(([key]) => key.startsWith('__reactProps')),
  );
  await customer.presses(`Add, ${CETIRIZINE}`);
  await page.waitForTimeout(SETTLING_MS);
  const isRedrawn = await otherTile.evaluate(
    (tile, entry) => !entry || Reflect.get(tile, entry[0]) !== entry[1],
    drawn,
  );
  await page.context().close();
  return {
    calls: paths.filter((path) => path.startsWith('/pharmacy/')).length,
    avatarFetches: paths.filter((path) => path.endsWith('/profile-picture')).length,
    otherTiles: Number(isRedrawn),
  };
}
