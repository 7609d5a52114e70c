import type { DeliveryCart } from 'kad-contracts/orders';
import { NUMBER_OF_COMPONENTS_TO_SHOW } from '../../../constants';
import { getImageURIFromFileId } from '../../../shop/catalogue/images';
import type { Product } from '../../../shop/catalogue/product';

/** The part of a cart that a medical aid may pay for. */
export function getClaimableMedicineSummary(
  cart: DeliveryCart | undefined,
  products: Pick<Product, 'id' | 'imageId'>[],
) {
  const lines = (cart?.lineItems ?? []).filter(({ pharmacyInfo }) => pharmacyInfo?.claimable === true);
  return {
    claimableMedicineItemCount: lines.reduce((count, { quantity }) => count + quantity, 0),
    claimableProductIds: new Set(lines.map(({ productId }) => productId)),
    imageUris: lines
      .slice(0, NUMBER_OF_COMPONENTS_TO_SHOW)
      .flatMap(({ productId }) => getImageURIFromFileId(products.find(({ id }) => id === productId)?.imageId) || []),
  };
}
