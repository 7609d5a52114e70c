import type { BackupChoice, StoreContext, WeightRange } from 'kad-contracts/catalogue';
import {
  type APIResponse,
  handleApiSuccess,
  safeNavigate,
  showToast,
  ToastyType,
  type WriteOutcome,
  writeFailureText,
} from 'kad-engine';
import { UNKNOWN_COMPONENT_TYPE } from '../../../analytics/constants';
import { selectUserIdentifier } from '../../../session/selectors';
import { catalogueApi } from '../../../shop/catalogue/api';
import { createBackupProductType } from '../../../shop/catalogue/backupChoice';
import { getProductById } from '../../../shop/catalogue/lookups';
import { mapProducts } from '../../../shop/catalogue/mapping';
import { getMerchandisedBanner } from '../../../shop/catalogue/merchandisedBanner';
import { openPDP } from '../../../shop/catalogue/openPDP';
import type { Product } from '../../../shop/catalogue/product';
import { getSingleWeightOption, hasMultipleWeightOptions } from '../../../shop/catalogue/weights';
import { deliveryState } from '../../../store';

// A backup is what the customer wants in place of a product that is sold out when the order is picked.

/** Nothing uses it yet. */
export function useProductBackup() {
  return { getProductBackups, fetchBackupById, selectBackup, rejectBackup };
}

const userId = () => selectUserIdentifier(deliveryState()) ?? '';

/** Suggestions come from the product's own store only. */
export async function loadProductBackups(
  product: Product,
  storeContexts: StoreContext[] | null | undefined = deliveryState().catalogue.storeContexts,
): Promise<APIResponse<Product[]>> {
  const store = storeContexts?.find(({ storeId }) => storeId === product.storeId);
  if (!store) return handleApiSuccess([]);
  const response = await catalogueApi.getBackupProducts(product, userId(), [store], getMerchandisedBanner());
  if (!response.ok) return response;
  const products = mapProducts(response.result.items, storeContexts, response.result.bonusBuys);
  return handleApiSuccess(products.filter(({ isStockAvailable, imageURL }) => isStockAvailable && imageURL));
}

/** Nothing uses it yet. */
export async function getProductBackups(...request: Parameters<typeof loadProductBackups>): Promise<Product[]> {
  return (await loadProductBackups(...request)).result ?? [];
}

export async function fetchBackupById(productId?: string): Promise<Product | null> {
  return (productId && (await getProductById(productId))) || null;
}

export const loadBackupChoices = (productIds: string[]) => catalogueApi.getProductBackup(userId(), productIds);

/** Whether the choice got through. When it did not, the customer has been told. */
export function confirmChoiceSent(outcome: WriteOutcome): boolean {
  if (outcome === 'signed out') return false;
  if (outcome.state === 'done') return true;
  const message = writeFailureText(outcome, "We couldn't send your choice. Please try again.");
  showToast({ message, type: ToastyType.Error });
  return false;
}

export const saveBackupChoice = async ({ id: productId }: Product, choice: BackupChoice) =>
  confirmChoiceSent(await catalogueApi.setProductBackup({ userId: userId(), productId, choice }));

/** A backup with several weights gets its weight on its own page. */
export function openBackupPage(backup: Product, originalProduct: Product, previousScreen?: string, journey?: string) {
  openPDP({
    product: backup,
    isBackupSearch: true,
    originalProduct,
    previousScreen,
    previousJourney: journey,
    componentTypeId: UNKNOWN_COMPONENT_TYPE,
    componentDisplayName: 'Product Backup',
  });
}

/** Nothing uses it yet. */
export async function selectBackup(product: Product, backup: Product, previousScreen?: string, range?: WeightRange) {
  const weightRange = getSingleWeightOption(backup) ?? range;
  if (hasMultipleWeightOptions(backup) && !weightRange) return openBackupPage(backup, product, previousScreen);
  if (!userId()) return;
  await saveBackupChoice(product, createBackupProductType(false, backup.id, weightRange));
  returnTo(previousScreen, product);
}

export async function rejectBackup(product: Product, previousScreen?: string) {
  if (await saveBackupChoice(product, createBackupProductType(true))) returnTo(previousScreen, product);
}

function returnTo(previousScreen: string | undefined, product: Product) {
  if (previousScreen === 'ReviewMyBackups') safeNavigate('kad-module-rushko-ReviewMyBackups');
  if (previousScreen === 'ProductDisplayScreen') {
    safeNavigate('kad-module-rushko-ProductDisplayScreen', { product, isBackupSearch: false });
  }
}
