export const PURSELET_TRANSACTIONS_COPY = {
  screenTitle: 'PURSELET TRANSACTIONS',
  emptyTitle: 'Nothing here yet',
  emptyMessage: 'Once you’ve earned or used Purselet, your transactions will display here.',
  errorTitle: 'Unable to load Purselet transactions',
  errorMessage: 'Please try again later.',
} as const;
