/*
 * Builds a customer's backup choice for a product, and tells whether the chosen one can be had.
 */
import type { BackupChoice, WeightRange } from 'kad-contracts/catalogue';
import type { Product } from './product';

export function createBackupProductType(
  dontReplace: boolean,
  productId?: string,
  selectedWeightRange?: WeightRange,
): BackupChoice {
  return { dontReplace, productId, selectedWeightRange };
}

/**
 * True only when a backup is chosen and its information says active, in stock and ranged.
 */
export function isAlternativeProductAvailable(product?: Product | null): boolean {
  const info = product?.alternativeProductInfo;
  return !!(product?.alternativeProduct?.productId && info?.active && info.isStockAvailable && info.ranged);
}

/**
 * The candidate is checked first because reading the id of null would throw.
 */
export function getIsSelectedBackup(product?: Product | null, candidate?: Product | null): boolean {
  return !!candidate && candidate.id === product?.alternativeProduct?.productId;
}
