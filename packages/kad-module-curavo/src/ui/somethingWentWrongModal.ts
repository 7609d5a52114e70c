import { ask, theme } from 'kad-engine';

/** Every dialog of the pharmacy has its colour. */
export const askInPharmacy = (question: Parameters<typeof ask>[0]) =>
  ask({ primaryButtonColor: theme.colors.curavoTeal, ...question });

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
