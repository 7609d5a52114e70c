/*
 * Types a word into the search at a brisk pace and prints how many list and filter option calls it
 * caused. The page is slowed after the search is open, and the calls are gathered once the results
 * show.
 */
import type { Browser } from 'playwright-core';
import { listRequests, opensTheSearch, SEARCH_FIELD } from '../../../e2e/search/steps';
import { type Bench, openPhone, print, slowDown } from '../bench';

export async function report({ browser, url }: Bench) {
  const typing = await measureTyping(browser, url, 'chocolate');
  print('List calls for typing "chocolate"', String(typing.listCalls), 'should be 1');
  print('  calls for its filter options', String(typing.optionCalls), 'should be 1');
}

/** The calls that a briskly typed word causes. */
async function measureTyping(browser: Browser, url: string, word: string) {
  const { context, page, backend, customer } = await openPhone(browser, url);
  await opensTheSearch(customer);
  await slowDown(page);

  // The nine letters of "chocolate" come 100 ms apart, so a search that asked at each letter would
  // show up as about nine list calls instead of one.
  await page.getByLabel(SEARCH_FIELD).last().pressSequentially(word, { delay: 100 });
  await customer.reads(' Results');
  const optionCalls = await backend.hears('/products/filter/options');
  const listCalls = await listRequests(backend);
  await context.close();
  return { listCalls: listCalls.length, optionCalls: optionCalls.length };
}
