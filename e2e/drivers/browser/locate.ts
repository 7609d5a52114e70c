/*
 * Turns a query into a Playwright locator for one frame: the kind decides how the target is
 * matched, hidden matches are dropped, and `near` narrows the rest to those in the closest
 * surrounding element.
 */
import type { Frame, Locator } from '@playwright/test';
import type { Query, Target } from '../driver';

function matching(frame: Frame, target: Target, kind: Query['kind']): Locator {
  if (typeof target === 'object' && 'testId' in target) return frame.getByTestId(target.testId);
  if (kind === 'text') return frame.getByText(target);
  if (kind === 'control') return frame.getByLabel(target, { exact: true }).or(frame.getByText(target, { exact: true }));
  return frame.getByLabel(target).or(frame.getByPlaceholder(target)).and(frame.locator('input, textarea'));
}

/** All that is shown of a query in one frame, whatever its `nth`. */
export function locate(frame: Frame, { target, kind, near }: Query): Locator {
  const shown = matching(frame, target, kind).filter({ visible: true });
  if (!near) return shown;
  const anchor = matching(frame, near, 'text')
    .or(matching(frame, near, 'control'))
    .filter({ visible: true })
    .first();
  // Ancestors come in document order, so the last one that holds a match is the innermost: near
  // "Eggs" that is the second card's div, which leaves one "Add".
  return anchor.locator('xpath=ancestor-or-self::*').filter({ has: shown }).last().locator(shown);
}
