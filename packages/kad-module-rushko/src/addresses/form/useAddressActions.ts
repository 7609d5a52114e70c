/*
 * Carries out saving, skipping and removing for the address form, and decides which page follows.
 * Saving normally stores the address and then delivers to the stored result; skipping does only
 * the second step. Delivering means either moving one order or changing the delivery address. Only
 * success leads away from the form, through leaveForm or a navigation of its own, and failures end
 * in a dialog.
 */
import { StackActions } from '@react-navigation/native';
import type { DeliveryAddress } from 'kad-contracts/customer';
import { navigationRef, safeNavigate, useSendOnce, withLoader } from 'kad-engine';
import { useState } from 'react';
import { HOME_ROUTE, routeOf, SAVED_LOCATIONS_ROUTE, Screens } from '../../constants';
import { goBackOrHome } from '../../navigation/resets';
import { deliveryState } from '../../store';
import { isAddressAlreadyApplied } from '../address';
import { setDeliveryAddress } from '../changeAddress';
import { showAddressFailure, showAddressNotSaved } from '../dialogs';
import { finishOnboarding } from '../finishOnboarding';
import { moveOrder } from '../moveOrder';
import { createAddressSaver, removeSavedAddress, updateSavedAddress } from '../saveAddress';
import type { AddressFormParams } from '../screens';

/** What the form's three buttons do. After a failure the customer stays, with the fields as they were. */
export function useAddressActions(params: AddressFormParams) {
  // A missing flag counts as true, so only an explicit false turns saving into an update of an
  // existing address.
  const { address: given, isOnboarding, orderGroupId, shouldSetAsCurrentAddress = true } = params;
  // React calls the initializer once, on the first render, so repeated attempts in this form share
  // one saver.
  const [saveNewAddress] = useState(createAddressSaver);

  const deliverTo = async (address: DeliveryAddress, failureTitle: string) => {
    // With an order id only that order gets the address: setDeliveryAddress is not called, and
    // leaving does not wait for the move.
    if (orderGroupId) {
      moveOrder(orderGroupId, address);
      return leaveForm(params);
    }
    const { success, message } = await setDeliveryAddress(address, isOnboarding);
    if (success) leaveForm(params);
    else showAddressFailure(failureTitle, message);
  };

  // Goes on with the address that the save returned, not the typed one. If only the second step
  // fails, the dialog says so, as the address itself is already saved.
  const addAndDeliverTo = async (address: DeliveryAddress) => {
    const saved = await saveNewAddress(address);
    if (saved) await deliverTo(saved, 'Could not update delivery address');
    else showAddressNotSaved();
  };

  const { send: save } = useSendOnce(async (_attempt, address: DeliveryAddress) => {
    if (shouldSetAsCurrentAddress) await withLoader(() => addAndDeliverTo(address));
    else if (await updateSavedAddress(address)) goBackOrHome(navigationRef);
    else showAddressNotSaved();
  });

  // Takes the instruction out of the address, so what was typed there is not used.
  const { send: skip } = useSendOnce((_attempt, { addressInstruction, ...address }: DeliveryAddress) =>
    withLoader(() => deliverTo(address, 'Something went wrong')),
  );

  const { send: remove, isSending: isRemoving } = useSendOnce(async () => {
    if (!(await removeSavedAddress(given))) return showAddressNotSaved();
    // The page of saved addresses is told whether the removed one was the current delivery
    // address, and its name, since the entry itself is gone.
    safeNavigate(SAVED_LOCATIONS_ROUTE, {
      showDeletePopup: isAddressAlreadyApplied(given, deliveryState().deliveryAddress.deliveryAddress),
      deletedAddressName: given.name,
    });
  });

  return { save, skip, remove, isRemoving };
}

/**
 * The order of the checks counts: a return wins over onboarding, enriching and an order id.
 */
function leaveForm({ isOnboarding, isEnrichingAddress, orderGroupId }: AddressFormParams) {
  const names = navigationRef.getRootState()?.routes.map(({ name }) => name) ?? [];
  const returnSummary = names.indexOf(routeOf(Screens.ReturnAndCreditSummary));
  // Without the first check, a missing summary would give index -1 and the test would look at the
  // first route instead.
  const isForReturn = returnSummary >= 0 && names[returnSummary + 1] === SAVED_LOCATIONS_ROUTE;

  // Pops everything above the summary: with four routes and the summary at index 1, 4 - 1 - 1 = 2
  // pages go and the summary is on top again.
  if (isForReturn) navigationRef.dispatch(StackActions.pop(names.length - 1 - returnSummary));
  else if (isOnboarding) finishOnboarding();
  else if (isEnrichingAddress) safeNavigate(routeOf(Screens.OrderSummary));
  else if (orderGroupId) safeNavigate(SAVED_LOCATIONS_ROUTE, { orderGroupId });
  else safeNavigate(HOME_ROUTE);
}
