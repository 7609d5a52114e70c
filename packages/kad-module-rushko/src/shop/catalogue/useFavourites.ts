import {
  type APIResponse,
  ButtonVariant,
  endsAtSignOut,
  handleApiSuccess,
  latestOnly,
  safeNavigate,
  showToast,
  ToastyType,
  useLoad,
  useSendOnce,
  writeFailureText,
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
    /** Undefined while the favourites are not known. */
    isProductPartOfUserFavourites: (productId: string) => userFavourites?.includes(productId),
  };
}

/** The start-up loads the favourites. They are missing only after a failure, and are loaded then. */
export function useMissingFavourites() {
  const isMissing = useDelivery(({ user }) => !user.userFavourites);
  return useLoad(['favourites'], getUserFavouriteProductsAndCommitToStore, { enabled: isMissing });
}

const loadFavourites = latestOnly(() => catalogueApi.getUserFavouritesProductIds());

/** A failure leaves the store as it is. */
export async function getUserFavouriteProductsAndCommitToStore(): Promise<APIResponse<string[]>> {
  const response = await loadFavourites();
  if (!response.ok) return response;
  const ids = response.result.favourites ?? [];
  deliveryActions().user.updateUserFavourites(ids);
  return handleApiSuccess(ids);
}

const toggleFavourite = endsAtSignOut(async (step, productId: string, isFavourite: boolean) => {
  const outcome = await catalogueApi.toggleProductFavouriteStatus({ productId, isFavourite });
  if (outcome === 'signed out') return;
  if (outcome.state !== 'done') {
    const message = writeFailureText(outcome, "We couldn't save this product. Please try again.");
    showToast({ message, type: ToastyType.Error });
    return;
  }
  const ids = (await step(getUserFavouriteProductsAndCommitToStore())).result;
  const known = deliveryState().user.userFavourites;
  if (!ids && known) {
    const others = known.filter((id) => id !== productId);
    deliveryActions().user.updateUserFavourites(isFavourite ? [...others, productId] : others);
  }
  showToast({
    message: isFavourite ? 'Product saved for later ' : 'Product removed from save for later',
    type: ToastyType.Success,
    primaryActionTitle: 'View All',
    primaryActionButtonVariant: ButtonVariant.SecondaryAction,
    primaryAction: () => safeNavigate('kad-module-rushko-MyShop', { navigateToMyFavourites: true }),
  });
});
