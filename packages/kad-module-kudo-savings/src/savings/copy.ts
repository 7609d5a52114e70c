export const SAVINGS_PERIOD_LABELS = { sinceJoining: 'Since joining', thisMonth: 'This month' } as const;

export const SAVINGS_BREAKDOWN_COPY = { instoreShopLabel: '10% on 1 In-Store Shop' } as const;

export const DISCOUNT_COPY = {
  enabled: {
    title: 'Your 10% in-store discount is active',
    message:
      'What’s next? Simply swipe your Kudo Savings card during your next in-store shop to redeem your benefit. Happy saving!',
  },
  disabled: {
    title: 'Your 10% in-store discount is deactivated',
    message: 'Remember to activate this benefit for those big in-store shops to maximise your savings.',
  },
} as const;
