import {
  ButtonVariant,
  latestOnly,
  rememberCustomer,
  safeNavigate,
  showToast,
  ToastyType,
  useSendOnce,
} from 'kad-engine';
import { deliveryActions, deliveryState, useDelivery } from '../../store';
import { catalogueApi } from './api';

/** Customers know their favourites as "Save for Later". */
export function useFavourites() {
  const userFavourites = useDelivery(({ user }) => user.userFavourites);
  const { send, isSending } = useSendOnce((_attempt, productId: string, isFavourite: boolean) =>
    toggleFavourite(productId, isFavourite),
  );
  return {
    userFavourites,
    isLoading: isSending,
    toggleProductIsFavourite: send,
    getUserFavouriteProductsAndCommitToStore,
    isProductPartOfUserFavourites: (productId: string) => userFavourites.includes(productId),
  };
}

const loadFavourites = latestOnly(() => catalogueApi.getUserFavouritesProductIds());

/** Resolves to the stored ids; to undefined when they could not be read. */
export async function getUserFavouriteProductsAndCommitToStore(): Promise<string[] | undefined> {
  const response = await loadFavourites();
  if (!response.ok) return undefined;
  const ids = response.result.favourites ?? [];
  deliveryActions().user.updateUserFavourites(ids);
  return ids;
}

async function toggleFavourite(productId: string, isFavourite: boolean) {
  const isSameCustomer = rememberCustomer();
  const response = await catalogueApi.toggleProductFavouriteStatus(productId, isFavourite);
  if (!isSameCustomer()) return;
  // The ids are read after a failure too, since only the answer may have been lost.
  const ids = await getUserFavouriteProductsAndCommitToStore();
  if (!isSameCustomer()) return;
  const isDone = response.result?.success || ids?.includes(productId) === isFavourite;
  if (!isDone) {
    showToast({ message: "We couldn't save this product. Please try again.", type: ToastyType.Error });
    return;
  }
  if (!ids) {
    const others = deliveryState().user.userFavourites.filter((id) => id !== productId);
    deliveryActions().user.updateUserFavourites(isFavourite ? [...others, productId] : others);
  }
  showToast({
    message: isFavourite ? 'Product saved for later ' : 'Product removed from save for later',
    type: ToastyType.Success,
    primaryActionTitle: 'View All',
    primaryActionButtonVariant: ButtonVariant.SecondaryAction,
    primaryAction: () => safeNavigate('kad-module-rushko-MyShop', { navigateToMyFavourites: true }),
  });
}
