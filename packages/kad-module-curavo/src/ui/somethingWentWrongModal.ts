/*
 * Shows the pharmacy's general error dialog; a caller may replace the message, attach an action to
 * its button or set whether it can be dismissed.
 */
import { askInPharmacy } from './askInPharmacy';

export function somethingWentWrongModal(
  message?: string,
  { dismissable, primaryAction }: { dismissable?: boolean; primaryAction?: () => void } = {},
) {
  askInPharmacy({
    title: 'Something went wrong',
    message: message ?? "We're having trouble completing your request right now. Please try again.",
    dismissable,
    primary: ['Got It', primaryAction],
  });
}
