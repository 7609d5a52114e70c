import { ButtonVariant, safeNavigate, showToast, ToastyType } from 'kad-engine';
import type { Product } from '../../shop/catalogue/product';
import { deliveryActions, deliveryState, useDelivery } from '../../store';

// Picking the products of the shopping list that is being made or changed.

export const useIsListItem = (productId: string) =>
  useDelivery(({ myList }) => myList.myListItems.some(({ id }) => id === productId));

export function toggleListItem(product: Product, isEditMyList?: boolean) {
  const items = deliveryState().myList.myListItems;
  const others = items.filter(({ id }) => id !== product.id);
  const wasListed = others.length < items.length;
  deliveryActions().myList.updateMyListItemsAction(wasListed ? others : [...items, product]);
  if (wasListed) return;
  showToast({
    message: 'Product added to list',
    type: ToastyType.None,
    primaryActionTitle: 'Return to List',
    primaryActionButtonVariant: ButtonVariant.PrimaryAction,
    primaryAction: () => returnToList(isEditMyList),
  });
}

export function returnToList(isEditMyList?: boolean) {
  safeNavigate(isEditMyList ? 'kad-module-rushko-EditMyList' : 'kad-module-rushko-CreateNewList');
}
