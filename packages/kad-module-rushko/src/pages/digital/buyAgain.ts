/*
 * Looks up a bought product in the catalogue again, behind a loader, and then opens its purchase
 * or tells the customer why it can't. A product that is gone and a request that failed end in
 * different messages.
 */
import { type APIResponse, ask, handleApiSuccess, isRequestCanceled, withLoader } from 'kad-engine';
import { reportFailure } from '../../api/reportFailure';
import { loadProductPage } from '../../shop/catalogue/filters/loadProductPage';
import type { Product } from '../../shop/catalogue/product';
import { navigateDigitalProduct, tellNoLongerAvailable } from './navigateDigitalProduct';

/** Null when the catalogue no longer knows it. */
async function loadDigitalProduct(productId?: string): Promise<APIResponse<Product | null>> {
  // Without an id there is nothing to ask for. It counts as a success with null, so it ends as "no
  // longer available" and not as an error.
  if (!productId) return handleApiSuccess(null);
  const response = await loadProductPage({ productIds: [productId], showNotRangedProducts: true });
  return response.ok ? handleApiSuccess(response.result.products[0] ?? null) : response;
}

/** Opens the purchase of a product that was bought before, as the catalogue has it now. */
export async function retryDigitalOrder(productId?: string, closeText: 'Okay' | 'Got It' = 'Okay') {
  const response = await withLoader(() => loadDigitalProduct(productId));
  reportFailure(response, 'retryDigitalOrder failed');
  // A cancelled request matches none of the three branches and shows no message.
  if (response.result) navigateDigitalProduct(response.result);
  else if (response.ok) tellNoLongerAvailable();
  else if (!isRequestCanceled(response.error)) tellToTryLater(closeText);
}

export const tellToTryLater = (closeText = 'Okay') =>
  ask({ title: 'Something went wrong', message: 'Please try again later.', primary: [closeText] });
