// On the phone renderers, drivers/phone/jest.config.js puts the phones' runner in this one's place.
import { runner } from './drivers/browser/runner';

/** A walk through the app from a fresh phone and the seeded back end: in the browser, as Android and as iOS. */
export const journey = Object.assign(runner.everywhere, {
  /** For what only a browser shows: layout, focus, frames, screenshots. The story also gets the `page`. */
  inBrowser: runner.inBrowser,
  /** For what only Android and iOS do. */
  onPhones: runner.onPhones,
});
