import { ask, theme } from 'kad-engine';

/** Every dialog of the pharmacy has its colour. */
export const askInPharmacy = (question: Parameters<typeof ask>[0]) =>
  ask({ primaryButtonColor: theme.colors.curavoTeal, ...question });
