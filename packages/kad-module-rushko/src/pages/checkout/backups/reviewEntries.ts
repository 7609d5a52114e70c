import type { ProductResponseItem } from 'kad-contracts/catalogue';
import type { LineItem, ReviewBackupsResponse } from 'kad-contracts/orders';
import { isAlternativeProductAvailable } from '../../../shop/catalogue/backupChoice';
import { mapProductResponseItemToProduct } from '../../../shop/catalogue/mapping';
import { findProductById, type Product } from '../../../shop/catalogue/product';

export const BackupComponentType = {
  Unconfirmed: 'ProductWithoutBackupUnconfirmed',
  WithoutBackup: 'ProductWithoutBackupConfirmed',
  WithBackup: 'ProductWithBackupConfirmed',
} as const;
export type BackupComponentType = (typeof BackupComponentType)[keyof typeof BackupComponentType];

const { Unconfirmed, WithoutBackup, WithBackup } = BackupComponentType;

/** A product that is being checked out, with what the customer has decided about its backup. */
export interface ReviewEntry extends Product {
  componentType: BackupComponentType;
  /** Known only from the cart service's review. */
  backupProduct?: Product;
}

export function entriesFromProducts(lines: LineItem[], products: Product[]): ReviewEntry[] {
  return lines.flatMap((line) => {
    const product = findProductById(products, line);
    return product && !product.hideBackUps ? { ...product, componentType: decisionOn(product) } : [];
  });
}

/** A backup that cannot be had any more needs a new decision. */
function decisionOn(product: Product): BackupComponentType {
  if (product.alternativeProduct?.dontReplace) return WithoutBackup;
  return isAlternativeProductAvailable(product) ? WithBackup : Unconfirmed;
}

export function entriesFromReview(lines: LineItem[], review: ReviewBackupsResponse): ReviewEntry[] {
  const toProduct = (item: ProductResponseItem): Product => ({
    ...mapProductResponseItemToProduct(item),
    storeId: lines.find(({ productId }) => productId === item.id)?.storeId ?? '',
  });
  const undecided = (review.productsWithoutBackup ?? []).map(({ product }) => ({
    ...toProduct(product),
    componentType: Unconfirmed,
  }));
  const decided = (review.productsWithBackup ?? []).map(({ product, backup, doNotReplace }) =>
    backup && !doNotReplace
      ? { ...toProduct(product), componentType: WithBackup, backupProduct: toProduct(backup) }
      : { ...toProduct(product), componentType: WithoutBackup },
  );
  return [...undecided, ...decided];
}

export const SUB_HEADER = 'sub-header';

/** What still needs a decision comes first. */
export function buildReviewList(entries: ReviewEntry[]): (ReviewEntry | typeof SUB_HEADER)[] {
  const ofType = (type: BackupComponentType) => entries.filter(({ componentType }) => componentType === type);
  const decided = [...ofType(WithoutBackup), ...ofType(WithBackup)];
  return decided.length ? [...ofType(Unconfirmed), SUB_HEADER, ...decided] : ofType(Unconfirmed);
}
