/**
 * Holds the fixed texts of the home as read-only literals. The quick action and menu titles are
 * kept apart from the rest because their keys are more than labels: the dashboard looks them up
 * under the same names as its ids.
 */
export const KS_HOME_COPY = {
  headerTitle: 'MY KUDO SAVINGS',
  headerTitleKsPlus: 'MY KUDO SAVINGS PLUS',
  savingsLabel: "You've saved",
  savingsBreakdownLabel: 'Savings information',
  viewCard: 'View Card',
  rewardsBalanceLabel: 'Rewards balance',
  payInStore: 'Pay In-Store',
  payOnline: 'Pay Online',
  payWithPurseletTitle: 'Pay with Purselet during checkout',
  payWithPurseletBody:
    'Simply tap to redeem on Rushko. Any remaining balance will be credited towards your next order automatically.',
  paymentDetailsLabel: 'Payment details',
  maskedCardNumber: '1234 5678 **** **90',
  purseletRewardsBalanceLabel: 'Purselet rewards balance',
  payWithPurseletChip: 'Pay with Purselet',
  gotIt: 'Got It',
  ksPlusTitle: 'Upgrade to Kudo Savings Plus',
  ksPlusSubtitle: 'Unlimited free deliveries & more!',
  ksPlusPricePeriod: 'Per month',
  ksPlusReactivateCta: 'Reactivate',
} as const;

/**
 * The keys pair with those of `QuickActionId`.
 */
export const QuickActionTitle = { MyDeals: 'My Deals', MyVouchers: 'My Vouchers' } as const;

/**
 * Looked up with the names of the id table in `KsNavigationMenu`, so each name there needs a title
 * here.
 */
export const KsNavigationMenuTitle = {
  MySlips: 'My Slips',
  PurseletTransactions: 'Purselet Transactions',
  PartnersBenefits: 'Partners Benefits',
  CommunicationPreferences: 'Communication Preferences',
  ManageSubscription: 'Manage KS+ Subscription',
} as const;
