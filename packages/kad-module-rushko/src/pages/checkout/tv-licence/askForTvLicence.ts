import { safeNavigate, whenSigningOut } from 'kad-engine';

// Kept here, since the navigator warns of a function among a route's parameters.
let onVerified: (() => void) | undefined;

/** Opens the licence check. `onSuccess` runs after it has closed with a verified licence. */
export function askForTvLicence(cartId: string, onSuccess: () => void) {
  onVerified = onSuccess;
  safeNavigate('kad-module-rushko-ValidateTvLicenceScreen', { cartId });
}

export const continueCheckout = () => onVerified?.();

whenSigningOut(() => {
  onVerified = undefined;
});
