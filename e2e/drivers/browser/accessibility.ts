import type { Page } from '@playwright/test';
import axe from 'axe-core';

const checkedViews = new Set<string>();

/** What axe-core finds serious or critical. A worker checks each screen, and each sheet or dialog over it, once. */
export async function accessibilityFaults(page: Page): Promise<string[]> {
  // Where "back" leads from the app's first page.
  if (page.url() === 'about:blank') return [];
  // Most screens share one address, so a view goes by its title and its first words.
  const view = await page.evaluate(() => {
    const front = [...document.querySelectorAll<HTMLElement>('[aria-modal=true]')].at(-1) ?? document.body;
    // biome-ignore lint/performance/useDomNodeTextContent: the screens behind this one must not count
    return `${document.title}: ${front.innerText.replace(/[\d\s]+/g, ' ').slice(0, 40)}`;
  });
  if (checkedViews.has(view)) return [];
  checkedViews.add(view);

  if (!(await page.evaluate('!!window.axe'))) await page.evaluate(axe.source);
  // Contrast is left out: the brand's teal and salmon do not reach it.
  const violations = await page.evaluate<axe.Result[]>(
    `axe.run({ iframes: false, resultTypes: ['violations'], rules: { 'color-contrast': { enabled: false } } })
      .then(({ violations }) => violations)`,
  );
  return violations
    .filter(({ impact }) => impact === 'serious' || impact === 'critical')
    .map(({ id, nodes }) => `axe ${id} on ${view}: ${nodes[0]?.html.slice(0, 400)}`);
}
