import type { Browser } from 'playwright-core';
import { opensAddNewScript } from '../../../e2e/pharmacy/patients/steps';
import { type Bench, openPhone, print } from '../bench';

const NOTES_AND_FOOTER = '[data-testid="current-medication-and-notes-section"], [data-testid="footer-btn-container"]';

export async function report({ browser, url }: Bench) {
  const notes = await measureScriptNotes(browser, url);
  print(
    "Elements drawn by a key in a script's notes",
    String(notes.rendered),
    `${notes.elsewhere} outside notes and footer`,
  );
}

/** The elements that one keystroke in a script's notes draws again. */
async function measureScriptNotes(browser: Browser, url: string) {
  const { context, page, customer } = await openPhone(browser, url);
  await opensAddNewScript(customer);
  await customer.types('Leave a note', 'Takes iro');
  await page.waitForTimeout(SETTLING_MS);

  // React keeps an element's props on it, and replaces them when it renders the element again.
  const before = await page.evaluateHandle(() =>
    [...document.querySelectorAll('*')].flatMap((element) =>
      Object.entries(element).flatMap(([key, props]) =>
        key.startsWith('__reactProps') ? [{ element, key, props }] : [],
      ),
    ),
  );
  await page.keyboard.press('n');
  const figures = await before.evaluate((elements, expected) => {
    const rendered = elements.filter(({ element, key, props }) => Reflect.get(element, key) !== props);
    return {
      rendered: rendered.length,
      elsewhere: rendered.filter(({ element }) => !element.closest(expected)).length,
    };
  }, NOTES_AND_FOOTER);
  await context.close();
  return figures;
}

/** Long enough for Home, under the form, to have loaded. */
const SETTLING_MS = 3000;
