/** Vocabulary of the basket and of backups. */

export const BasketPresentation = { Default: 'default', BasketSummaryIsland: 'BasketSummaryIsland' } as const;
export type BasketPresentation = (typeof BasketPresentation)[keyof typeof BasketPresentation];

/** Whose warning it is: a pharmacy warning has a title and message of its own. */
export const CartWarningType = { Rushko: 'rushko', Curavo: 'curavo' } as const;
export type CartWarningType = (typeof CartWarningType)[keyof typeof CartWarningType];

export const BackupStatus = {
  BackupSelected: 'Change Backup',
  NoBackupSelected: 'Choose Backup',
  NoBackup: 'Review',
} as const;
export type BackupStatus = (typeof BackupStatus)[keyof typeof BackupStatus];

export const ReplacementOptionCodes = {
  Replace: 'alternative-replace',
  DontReplace: 'alternative-dont-replace',
  NoSelection: 'alternative-not-selected',
} as const;
export type ReplacementOptionCodes = (typeof ReplacementOptionCodes)[keyof typeof ReplacementOptionCodes];

/** A cart answer with this `failureCode` has no promotions worked out and doesn't count as a success. */
export const CLPEStatus = { FAILED: 'clpe-integration-failed' } as const;

export const ButtonOptions = {
  Add: 'Add to Basket',
  BuyNow: 'Buy Now',
  InBasket: 'In Basket',
  ChangeQty: 'Change Qty',
  RemoveProduct: 'Remove Product',
  AddAmendOrder: 'Add To Order',
  InOrder: 'In Order',
} as const;
export type ButtonOptions = (typeof ButtonOptions)[keyof typeof ButtonOptions];
