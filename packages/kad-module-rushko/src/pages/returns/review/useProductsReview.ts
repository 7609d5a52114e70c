/*
 * Holds the products under review, changes their quantities and opens the steps before and after.
 * The list from the route is kept as state and replaced when new params arrive; what the page
 * shows is that list without the items already sent. The groups, the edit action and both
 * directions of navigation work from this filtered list, while quantity changes are applied to the
 * full one.
 */
import { safeNavigate } from 'kad-engine';
import { useLayoutEffect, useRef, useState } from 'react';
import type { ProductsReviewParams } from '../screens';
import { groupsOf, isSameItem, type SelectedReturnItem } from '../selection';
import { useUnsent } from '../sentItems';
import { useOnNewParams } from '../useOnNewParams';

export function useProductsReview(params: ProductsReviewParams) {
  const { orderGroupData } = params;
  const [held, setHeld] = useState(params.orderItems);
  useOnNewParams(params, (latest) => setHeld(latest.orderItems));
  const orderItems = useUnsent(held);
  const groups = groupsOf(orderItems);

  // Read at the press, so that one row's quantity does not give every other row a new handler.
  const latestItems = useRef(orderItems);
  // With no dependency list this runs after every render, so the ref matches the list last shown.
  useLayoutEffect(() => {
    latestItems.current = orderItems;
  });

  // The updater form lets quick presses build on each other. A step outside 1 to the item's
  // quantity leaves the item as it is: with a quantity of 3, going from 3 to 4 or from 1 to 0
  // changes nothing. A missing quantity counts as 1.
  const changeQuantity = (changed: SelectedReturnItem, step: number) =>
    setHeld((items) =>
      items.map((item) => {
        const selectedQuantity = (item.selectedQuantity ?? 0) + step;
        const isAllowed = selectedQuantity >= 1 && selectedQuantity <= (item.quantity ?? 1);
        return item.orderItemId === changed.orderItemId && isAllowed ? { ...item, selectedQuantity } : item;
      }),
    );

  const rowActions = {
    handleIncrease: (item: SelectedReturnItem) => changeQuantity(item, 1),
    handleDecrease: (item: SelectedReturnItem) => changeQuantity(item, -1),
    // The index is only valid for the list sent with it, so both are read from the same ref.
    onSelectedReasonBtnPress: (item: SelectedReturnItem) =>
      safeNavigate('kad-module-rushko-TellUsMoreScreen', {
        orderItems: latestItems.current,
        productIndex: latestItems.current.findIndex(isSameItem(item)),
        isEditClaimReason: true,
        orderGroupData,
      }),
  };

  const addMore = () =>
    safeNavigate('kad-module-rushko-ReturnChooseProducts', { selectedOrderItemsWithoutReason: orderItems });

  function goBack() {
    // An empty list has no last product, and the index below would be -1.
    if (orderItems.length === 0) return addMore();
    safeNavigate('kad-module-rushko-TellUsMoreScreen', {
      orderItems,
      productIndex: orderItems.length - 1,
      isEditClaimReason: false,
      previousScreen: 'ProductsReviewScreen',
      orderGroupData,
    });
  }

  const goOn = () =>
    safeNavigate('kad-module-rushko-ReturnAndCreditSummary', { selectedOrders: groups, orderGroupData });

  return { groups, rowActions, addMore, goBack, goOn };
}
