import { safeNavigate } from 'kad-engine';
import { isWordedDeal } from './bonusBuy';
import type { Product } from './product';

/** The page of the product's deal or, for a deal that has none, the product's own. */
export function viewBonusBuyDetail(
  product: Product,
  amendOrderGroupId?: string,
  /** Of a merchandised page, for analytics. */
  section?: { screenId?: string; componentId?: string },
) {
  const { bonusBuy, storeId, serviceOptionId } = product;
  if (bonusBuy && isWordedDeal(bonusBuy)) {
    safeNavigate('kad-module-rushko-BonusBuyDetail', {
      ...section,
      bonusBuyId: bonusBuy.id,
      storeId,
      serviceOptionId,
      amendOrderGroupId,
    });
  } else {
    safeNavigate('kad-module-rushko-ProductDisplayScreen', { product, orderGroupId: amendOrderGroupId });
  }
}
