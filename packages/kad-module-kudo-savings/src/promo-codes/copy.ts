export const PROMO_CODE_COPY = {
  screenTitle: 'Promo Codes',
  addPromoCodeCta: 'Add Promo Code',
  emptyState: 'No promo codes applied yet.',
  chipApplied: 'Applied',
  chipCancelled: 'Cancelled',
  deactivatedValidity: 'your subscription has been deactivated',
  nextPayment: 'Next payment',
} as const;
