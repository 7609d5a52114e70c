/*
 * Times two openings of the My Profile tab on a slowed page and counts the calls of the second.
 * Between the two, the customer picks a new profile photo, so the counted visit is one with a
 * picture to fetch. The picture's calls are reported apart from the others.
 */
import type { Browser, Page } from 'playwright-core';
import { picksFromTheLibrary } from '../../../e2e/steps/files';
import { NALEDI } from '../../../e2e/steps/people';
import { type Bench, openPhone, print, seconds, slowDown } from '../bench';

export async function report({ browser, url }: Bench) {
  const profile = await measureProfile(browser, url);
  print('Opening My Profile', seconds(profile.first), `budget 0.40 s; the second time ${seconds(profile.again)}`);
  print('  its calls, and those for the picture', `${profile.calls}, ${profile.pictures}`, 'should be 2, 1');
}

/** From the press on the tab to the first frame with its links, and the calls of one visit. */
async function measureProfile(browser: Browser, url: string) {
  const { context, page, backend, customer } = await openPhone(browser, url);
  await customer.isSignedIn(NALEDI);
  await customer.reads('Just for you');
  // Home's own requests should be over before the first opening is timed, or they would compete
  // with it.
  await page.waitForLoadState('networkidle');
  await slowDown(page);
  const first = await timeToOpen(page);

  await customer.presses('Edit My Details');
  await customer.presses('Change profile photo');
  await picksFromTheLibrary(customer, page);
  await backend.hears('/profile-picture', 1, 'GET');
  await customer.goesBack();
  await backend.hears('/profile-picture', 2, 'GET');
  await customer.presses('Home');
  await page.waitForTimeout(SETTLING_MS);

  // Marks the end of the log after the visit to Home has settled, so that only the second
  // opening's calls lie beyond it.
  const before = (await backend.requests()).length;
  const again = await timeToOpen(page);
  await page.waitForTimeout(SETTLING_MS);
  const calls = (await backend.requests()).slice(before);
  // The picture's calls are taken out of the total below: three calls with one for the picture are
  // returned as 2 and 1.
  const pictures = calls.filter(({ path }) => path.endsWith('/profile-picture')).length;
  await context.close();
  return { first, again, calls: calls.length - pictures, pictures };
}

/** Long enough for every call of a screen to have gone out. */
const SETTLING_MS = 2000;

/**
 * The screen may stay in the document, hidden, after the customer leaves it. A "Log Out" inside an
 * `aria-hidden` part therefore does not end the wait, or the second opening would seem done at
 * once.
 */
const timeToOpen = (page: Page) =>
  page.getByRole('tab', { name: 'My Profile' }).evaluate(async (tab: HTMLElement) => {
    const begin = performance.now();
    tab.click();
    do await new Promise(requestAnimationFrame);
    while (!document.querySelector('[aria-label="Log Out"]:not([aria-hidden="true"] *)'));
    return performance.now() - begin;
  });
