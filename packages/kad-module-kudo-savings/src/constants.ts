import { ProfileFeatureFlags } from 'kad-engine/constants';

/** The prefix of the package's routes, registry ids and store entry. */
export const MODULE_ID = 'module-kudo-savings';

/** Flags of the customer's profile, not of the app's configuration. */
export const FeatureFlags = {
  KSPlusLifetimeSavingsFeature: 'KSPlusLifetimeSavingsFeature',
  EnableZephor: ProfileFeatureFlags.EnableZephor,
  EnablePromoCodes: ProfileFeatureFlags.EnablePromoCodes,
  EnableAmex: ProfileFeatureFlags.EnableAmex,
} as const;
export type FeatureFlags = (typeof FeatureFlags)[keyof typeof FeatureFlags];

export const SubscriptionStatus = { Active: 'active', Cancelled: 'cancelled', NonRenewing: 'non_renewing' } as const;
export type SubscriptionStatus = (typeof SubscriptionStatus)[keyof typeof SubscriptionStatus];

export const SavingsPeriod = { SinceJoining: 'sinceJoining', ThisMonth: 'thisMonth' } as const;
export type SavingsPeriod = (typeof SavingsPeriod)[keyof typeof SavingsPeriod];

export const KsPlusBannerVariant = { Upgrade: 'upgrade', Reactivate: 'reactivate' } as const;
export type KsPlusBannerVariant = (typeof KsPlusBannerVariant)[keyof typeof KsPlusBannerVariant];

export const VoucherBrand = { Purselet: 'purselet', Brindle: 'brindle' } as const;
export type VoucherBrand = (typeof VoucherBrand)[keyof typeof VoucherBrand];

/** The entitlement to the plan's monthly 10% in a store. */
export const INSTORE_DISCOUNT_NAME = 'Discount10';

/** The billing system's plan and its launch coupon. */
export const SUBSCRIPTION_ITEM_ID = 'R149-Plan-ZAR-Monthly';
export const COUPON_ID = 'R50PERCENTAGEDISCOUNTCOUPON';

/** In rands, for a subscription record without an amount. */
export const KS_PLUS_MONTHLY_AMOUNT = '99';
export const KS_PLUS_MONTHLY_PRICE = `R${KS_PLUS_MONTHLY_AMOUNT}`;
