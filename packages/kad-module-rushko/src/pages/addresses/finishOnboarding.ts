import { navigationRef } from 'kad-engine';

/** The start-up stopped for want of an address. Run again, it loads the carts and all else, and opens Home. */
export function finishOnboarding() {
  navigationRef.reset({ index: 0, routes: [{ name: 'kad-module-rushko-SplashScreen' }] });
}
