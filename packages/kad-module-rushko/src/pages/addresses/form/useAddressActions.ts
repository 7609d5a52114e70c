/*
 * Gives the address form its save, skip and remove actions and decides where the customer goes
 * afterwards. Adding and skipping meet in `deliverTo`, which moves an order or sets the delivery
 * address, then calls `leaveForm` to pick the next screen from the params and the navigation
 * stack. Changing a saved address goes back instead, and removing one leads to the saved
 * addresses.
 */
import { StackActions } from '@react-navigation/native';
import type { DeliveryAddress } from 'kad-contracts/customer';
import { navigationRef, safeNavigate, useSendOnce, useWrite, withLoader } from 'kad-engine';
import { isAddressAlreadyApplied } from '../../../customer/addresses/address';
import { addressApi } from '../../../customer/addresses/api';
import { goBackOrHome } from '../../../navigation/resets';
import { deliveryActions, deliveryState } from '../../../store';
import { moveOrder } from '../../orders/address/moveOrder';
import { setDeliveryAddress } from '../changeAddress';
import { showAddressFailure, showAddressNotSaved } from '../dialogs';
import { finishOnboarding } from '../finishOnboarding';
import { saveNewAddress, updateSavedAddress } from '../saveAddress';
import type { AddressFormParams } from '../screens';

/** What the form's three buttons do. After a failure the customer stays, with the fields as they were. */
export function useAddressActions(params: AddressFormParams & { draft: number }) {
  const { address: given, draft, isOnboarding, orderGroupId, shouldSetAsCurrentAddress = true } = params;

  const deliverTo = async (address: DeliveryAddress, failureTitle: string) => {
    // With an order group the customer's own delivery address stays untouched, and the form closes
    // without waiting for `moveOrder`.
    if (orderGroupId) {
      moveOrder(orderGroupId, address);
      return leaveForm(params);
    }
    const { success, message } = await setDeliveryAddress(address, isOnboarding);
    if (success) leaveForm(params);
    else showAddressFailure(failureTitle, message);
  };

  const add = async (address: DeliveryAddress) => {
    const outcome = await saveNewAddress(draft, address);
    // This outcome is a plain string without a `state`, so it has to be ruled out before the next
    // line.
    if (outcome === 'signed out') return;
    if (outcome.state === 'done') await deliverTo(outcome.result, 'Could not update delivery address');
    else showAddressNotSaved(outcome);
  };

  const { send: addAndDeliverTo } = useSendOnce((_attempt, address: DeliveryAddress) => withLoader(() => add(address)));

  const { send: change } = useWrite(updateSavedAddress, {
    done: () => goBackOrHome(navigationRef),
    failed: showAddressNotSaved,
  });

  // The address goes to `deliverTo` without being saved first, and without its
  // `addressInstruction`.
  const { send: skip } = useSendOnce((_attempt, { addressInstruction, ...address }: DeliveryAddress) =>
    withLoader(() => deliverTo(address, 'Something went wrong')),
  );

  const { send: remove, isSending: isRemoving } = useWrite(() => addressApi.deleteAddress(given), {
    done() {
      // Compared before anything is marked, because the same answer also decides whether the next
      // screen shows its popup.
      const isInUse = isAddressAlreadyApplied(given, deliveryState().deliveryAddress.deliveryAddress);
      if (isInUse) deliveryActions().deliveryAddress.markAsDeleted();
      safeNavigate('kad-module-rushko-SavedLocations', { showDeletePopup: isInUse, deletedAddressName: given.name });
    },
    failed: showAddressNotSaved,
  });

  // Both ways of saving take an address, so the form can call either. Their hooks run on every
  // render, and the choice is made only here.
  return { save: shouldSetAsCurrentAddress ? addAndDeliverTo : change, skip, remove, isRemoving };
}

function leaveForm({ isOnboarding, isEnrichingAddress, orderGroupId }: AddressFormParams) {
  const names = navigationRef.getRootState()?.routes.map(({ name }) => name) ?? [];
  const returnSummary = names.indexOf('kad-module-rushko-ReturnAndCreditSummary');
  const isForReturn = returnSummary >= 0 && names[returnSummary + 1] === 'kad-module-rushko-SavedLocations';

  // Tested first, so a return wins over the other params. With routes Home, summary, saved
  // addresses and form, the summary has index 1 and 4 - 1 - 1 = 2 screens are popped, which puts
  // it back on top.
  if (isForReturn) navigationRef.dispatch(StackActions.pop(names.length - 1 - returnSummary));
  else if (isOnboarding) finishOnboarding();
  else if (isEnrichingAddress) safeNavigate('kad-module-rushko-OrderSummary');
  else if (orderGroupId) safeNavigate('kad-module-rushko-SavedLocations', { orderGroupId });
  else safeNavigate('kad-module-rushko-Home');
}
