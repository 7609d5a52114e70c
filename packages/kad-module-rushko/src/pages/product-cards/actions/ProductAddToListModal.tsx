/*
 * Lets the customer put a product on one of their lists or start a new list with it. The lists are
 * loaded when the sheet becomes visible; a tap sends the write, closes the sheet and ends in a
 * toast or a failure message. A new list is not created here: the product goes into the store and
 * the page for creating a list takes over.
 */
import type { MyList } from 'kad-contracts/lists';
import { ButtonVariant, safeNavigate, showToast, ToastyType, useLoad, useWrite } from 'kad-engine';
import { Button, CustomText, theme } from 'kad-ui-library';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { CreateListJourneyType } from '../../../analytics/constants';
import { addProductsToMyList, getMyListByUserId } from '../../../customer/lists/api';
import { showListFailure } from '../../../customer/lists/showListFailure';
import { selectUserIdentifier } from '../../../session/selectors';
import type { Product } from '../../../shop/catalogue/product';
import { deliveryActions, useDelivery } from '../../../store';
import { ProductSheet } from './ProductSheet';
import { SaveListItem } from './SaveListItem';

interface ProductAddToListModalProps {
  product: Product;
  visible: boolean;
  onModalDismiss: () => void;
}

/** Adds a product to one of the customer's shopping lists, or starts a new list with it. */
export function ProductAddToListModal({ product, visible, onModalDismiss }: ProductAddToListModalProps) {
  // The user is part of the load key, so lists loaded for one customer are not shown to the next.
  // Nothing is fetched while the sheet is hidden.
  const userId = useDelivery(selectUserIdentifier) ?? '';
  const { data, isLoading, failure, reload } = useLoad(['my lists', userId], () => getMyListByUserId(userId), {
    enabled: visible,
  });

  // The sheet closes whether the write succeeds or fails. The promise from finally keeps the
  // original outcome, so useWrite still sees it and picks the right message.
  const add = (list: MyList) =>
    addProductsToMyList({ listId: list.id, userId, productIds: [product.id] }).finally(onModalDismiss);
  const { send: addTo, isSending } = useWrite(add, {
    done(_result, list) {
      // The list in hand dates from before the write, so the product is appended to a copy: a list
      // of two products is passed on with three, and one without any with one. View All can then
      // show the product without loading the list again.
      const myList = { ...list, Products: [...(list.Products ?? []), { productId: product.id, userId }] };
      showToast({
        message: `Products added to ${list.Name || 'List'}`,
        type: ToastyType.Info,
        primaryActionTitle: 'View All',
        primaryActionButtonVariant: ButtonVariant.SecondaryAction,
        primaryAction: () => safeNavigate('kad-module-rushko-ViewMyList', { myList }),
      });
    },
    // The sheet is closed by the time this shows, so the failure message has to offer the retry
    // itself.
    failed: (failure, retry) => showListFailure(retry, { step: 'Adding Your Products', failure }),
  });

  // The new list is started before the product is put on it, and both steps come before
  // navigating, because the route carries only the journey and the product travels through the
  // store.
  function createList() {
    const { startNewList, updateMyListItemsAction } = deliveryActions().myList;
    startNewList();
    updateMyListItemsAction([product]);
    onModalDismiss();
    safeNavigate('kad-module-rushko-CreateNewList', { journey: CreateListJourneyType.LINK_CLICK });
  }

  // While there is no data, or an answer without success, this is an empty array. The row for a
  // new list is still shown then, so a failed load does not block the customer.
  const lists = (data?.success && data.lists) || [];
  return (
    <ProductSheet heading="add to list" visible={visible} onModalDismiss={onModalDismiss}>
      {isLoading ? (
        <ActivityIndicator color={theme.colors.greyLight} accessibilityLabel="Loading" style={styles.waiting} />
      ) : (
        <>
          {failure && (
            <View style={styles.failure}>
              <CustomText value="We couldn't load your lists." fontSize={14} fontColor={theme.colors.greyLight} />
              <Button title="Retry" variant={ButtonVariant.SecondaryAction} width={96} onPress={reload} />
            </View>
          )}
          {lists.map((list) => (
            <SaveListItem key={list.id} text={list.Name} isDisabled={isSending} onPress={() => addTo(list)} />
          ))}
          <SaveListItem text="Create a New List" icon="add-new" isDisabled={isSending} onPress={createList} />
        </>
      )}
    </ProductSheet>
  );
}

const styles = StyleSheet.create({
  waiting: { marginVertical: theme.margin },
  failure: { marginBottom: 8, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
});
