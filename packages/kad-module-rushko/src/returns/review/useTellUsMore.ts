/*
 * Keeps the item list, the position in it and the editing flag in one `walk` state built from the
 * route's parameters. Saved answers replace their item in the list, and the list goes to
 * `onAnswers` after each change, then to the review screen or back to the product choice. New
 * parameters restart the walk, except on a return from the backup screen.
 */
import { safeNavigate } from 'kad-engine';
import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import type { TellUsMoreParams } from '../screens';
import type { SelectedReturnItem } from '../selection';
import { useOnArrival } from '../useOnArrival';

const walkOf = (params: TellUsMoreParams, arrival: number) => ({
  items: params.orderItems ?? [],
  position: params.productIndex ?? 0,
  isEditing: !!params.isEditClaimReason,
  orderGroupData: params.orderGroupData,
  arrival,
});

/** The walk through the chosen products, one at a time. */
export function useTellUsMore(params: TellUsMoreParams) {
  const [walk, setWalk] = useState(walkOf(params, 0));
  useOnArrival(params, (arrived) => {
    // A restart also raises `arrival`, so `visit` goes from "0 1" to "1 1" even when the position
    // stays the same.
    if (arrived.previousScreen !== 'ProductBackupScreen') setWalk(walkOf(arrived, walk.arrival + 1));
  });
  const { items, position, isEditing, orderGroupData, arrival } = walk;
  const isLast = position === items.length - 1;

  // The back key closes this screen unasked, so the product choice is kept up to date.
  const [{ onAnswers }] = useState(params);
  useEffect(() => onAnswers?.(items), [onAnswers, items]);

  function openReview(list: SelectedReturnItem[]) {
    // Skipped items are dropped only from the list handed to the review; the walk keeps them, so
    // positions stay valid.
    const orderItems = list.filter(({ skip }) => !skip);
    if (orderGroupData) safeNavigate('kad-module-rushko-ProductsReviewScreen', { orderItems, orderGroupData });
  }

  function save(changed: SelectedReturnItem) {
    Keyboard.dismiss();
    // The review gets this new list directly, because `items` still holds the old answers until
    // the next render. Of three items, saving at position 0 moves to 1; saving at 2 opens the
    // review.
    const list = items.map((item, index) => (index === position ? changed : item));
    const isDone = isLast || isEditing;
    setWalk({ ...walk, items: list, position: isDone ? position : position + 1 });
    if (isDone) openReview(list);
  }

  function goBack() {
    Keyboard.dismiss();
    if (isEditing) openReview(items);
    else if (position > 0) setWalk({ ...walk, position: position - 1 });
    else {
      const lists = { orderItemsWithReason: items, selectedOrderItemsWithoutReason: items };
      safeNavigate('kad-module-rushko-ReturnChooseProducts', lists);
    }
  }

  return {
    item: items[position],
    /** Changes whenever a product's saved answers are to be put on the screen. */
    visit: `${arrival} ${position}`,
    progress: `Product ${position + 1} of ${items.length}`,
    isLast,
    isEditing,
    save,
    goBack,
  };
}
