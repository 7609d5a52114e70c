/*
 * Shows a sheet with two ways to keep a product: saving it as a favourite or adding it to a list.
 * The favourite is toggled here, while adding to a list is left to the caller's callback.
 */
import type { Product } from '../../../shop/catalogue/product';
import { useFavourites, useMissingFavourites } from '../../../shop/catalogue/useFavourites';
import { ProductSheet } from './ProductSheet';
import { SaveListItem } from './SaveListItem';

interface ProductActionsModalProps {
  product: Product;
  visible: boolean;
  onModalDismiss: () => void;
  onAddToListPress?: () => void;
}

/** Keeps a product for later without buying it. */
export function ProductActionsModal({ product, visible, onModalDismiss, onAddToListPress }: ProductActionsModalProps) {
  const { isLoading, isProductPartOfUserFavourites, toggleProductIsFavourite } = useFavourites();
  // Until the missing favourites are loaded, a product that is saved could look unsaved. The row
  // stays disabled for that time, as a tap would otherwise send the wrong direction.
  const { isLoading: isUnknown } = useMissingFavourites();
  const isSaved = isProductPartOfUserFavourites(product.id);

  // The sheet closes only after the change has settled, so the row's text and disabled state stay
  // in view meanwhile.
  async function toggle() {
    await toggleProductIsFavourite(product.id, !isSaved);
    onModalDismiss();
  }

  return (
    <ProductSheet heading="Save This Item" visible={visible} onModalDismiss={onModalDismiss}>
      <SaveListItem
        text={isSaved ? 'Remove from Save for Later' : 'Save for Later'}
        icon="love"
        testID="toggle-is-favourite-cta"
        isDisabled={isLoading || isUnknown}
        onPress={toggle}
      />
      <SaveListItem text="Add to List" icon="add-to-list" onPress={onAddToListPress} />
    </ProductSheet>
  );
}
