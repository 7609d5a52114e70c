/*
 * Keeps the list of products, the position in it and the editing mode as one state, and moves
 * through them as answers are saved. Saving replaces the item at the position, then either steps
 * on or opens the review. New route params restart the state, except those from the backup
 * chooser, which must not wipe the answers.
 */
import { safeNavigate } from 'kad-engine';
import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import type { TellUsMoreParams } from '../screens';
import type { SelectedReturnItem } from '../selection';
import { useOnNewParams } from '../useOnNewParams';

const stateFrom = (params: TellUsMoreParams, openedCount: number) => ({
  items: params.orderItems ?? [],
  position: params.productIndex ?? 0,
  isEditing: !!params.isEditClaimReason,
  orderGroupData: params.orderGroupData,
  openedCount,
});

/** Goes through the chosen products, one at a time. */
export function useTellUsMore(params: TellUsMoreParams) {
  // Params seed the state only on the first render; later ones come in through useOnNewParams
  // below.
  const [state, setState] = useState(stateFrom(params, 0));
  useOnNewParams(params, (latest) => {
    // Raising the count changes formKey even when the position is the same, so the form is filled
    // from the new items.
    if (latest.previousScreen !== 'ProductBackupScreen') setState(stateFrom(latest, state.openedCount + 1));
  });
  const { items, position, isEditing, orderGroupData, openedCount } = state;
  const isLast = position === items.length - 1;

  // The back key closes this screen unasked, so the product choice is kept up to date.
  const [{ onAnswers }] = useState(params);
  // Also runs after the first render and when new params replace the items. The callback comes
  // from the first params, so a later navigation that leaves it out does not lose it.
  useEffect(() => onAnswers?.(items), [onAnswers, items]);

  function openReview(list: SelectedReturnItem[]) {
    // Skipped products stay in this hook's own list and are left out only of what the review
    // receives.
    const orderItems = list.filter(({ skip }) => !skip);
    if (orderGroupData) safeNavigate('kad-module-rushko-ProductsReviewScreen', { orderItems, orderGroupData });
  }

  function save(changed: SelectedReturnItem) {
    Keyboard.dismiss();
    // The review gets this local list, because the items in scope stay the old ones until the next
    // render.
    const list = items.map((item, index) => (index === position ? changed : item));
    const isDone = isLast || isEditing;
    setState({ ...state, items: list, position: isDone ? position : position + 1 });
    if (isDone) openReview(list);
  }

  function goBack() {
    Keyboard.dismiss();
    if (isEditing) openReview(items);
    else if (position > 0) setState({ ...state, position: position - 1 });
    else {
      // Both lists carry every item, skipped ones included.
      const lists = { orderItemsWithReason: items, selectedOrderItemsWithoutReason: items };
      safeNavigate('kad-module-rushko-ReturnChooseProducts', lists);
    }
  }

  return {
    item: items[position],
    /** A new key fills the form with the saved answers of the product. */
    formKey: `${openedCount} ${position}`,
    progress: `Product ${position + 1} of ${items.length}`,
    isLast,
    isEditing,
    save,
    goBack,
  };
}
