import type { DeliveryAddress } from 'kad-contracts/customer';
import { captureException, endsAtSignOut, getStore, whenScreenIsFree, whenSigningOut, withLoader } from 'kad-engine';
import { CustomText, Fonts, theme } from 'kad-ui-library';
import { resetToHome } from '../../navigation/resets';
import { FeatureFlagKey } from '../../session/flags';
import { isUserFeatureFlagEnabled, selectDeliveryAddressId } from '../../session/selectors';
import { DeliverySlotService, loadFirstSlots } from '../../shop/slots/DeliverySlotService';
import { StoreContextService } from '../../shop/stores/StoreContextService';
import { deliveryActions, deliveryState } from '../../store';
import { loadCarts, refreshPromotions } from '../cart/confirmedCarts';
import { OrderService } from '../orders/OrderService';
import { isAmendingOrderInProgress } from '../orders/status';
import { isAddressAlreadyApplied } from './address';
import { forgetPendingAddress } from './addressInUse';
import { CustomerService } from './CustomerService';

const ADDRESS_CHANGED_MODAL = {
  title: 'Your delivery address has changed',
  message: "We'll refresh to show details for your new location.",
  primaryActionText: 'Got It',
} as const;

/** An address that the customer is being told of, until its refresh has ended. */
interface PendingChange {
  identifier?: string;
  ended: Promise<void>;
}

/** "closed" is by anything but its button; "dropped" makes the address irrelevant. */
type Answer = 'acknowledged' | 'closed' | 'dropped';

let customerLookup: ReturnType<typeof CustomerService.refreshCustomer> | undefined;
let pending: PendingChange | undefined;
let dialog: { isShown: boolean; drop(): void } | undefined;

/** Follows a delivery address that the customer has changed on another channel. */
export const AddressSynchronization = {
  /** Resolves when the customer has been told and everything is loaded again. Calls made meanwhile share the work. */
  async synchronizeCustomerAddress(): Promise<void> {
    if (!isUserFeatureFlagEnabled(FeatureFlagKey.EnableAddressSynchronization)) return;
    customerLookup ??= CustomerService.refreshCustomer().finally(() => {
      customerLookup = undefined;
    });
    const address = (await customerLookup)?.lastUsedAddress;
    if (!address?.identifier) return;
    if (address.identifier === pending?.identifier) return pending.ended;
    if (isAddressAlreadyApplied(address, deliveryState().deliveryAddress.deliveryAddress)) return dialog?.drop();

    const change = { identifier: address.identifier, ended: followChange(address) };
    pending = change;
    await change.ended;
    if (pending === change) pending = undefined;
  },

  async refreshAddressDependentData(address: DeliveryAddress): Promise<void> {
    forgetPendingAddress();
    deliveryActions().deliveryAddress.updateDeliveryAddress(address);
    if (!(await StoreContextService.refreshStoreContexts()).length) {
      throw new Error('Address synchronization aborted: store contexts could not be resolved for the new address');
    }
    const showsSlotsV2 = isUserFeatureFlagEnabled(FeatureFlagKey.EnableSlotDisplayV2);
    await Promise.all([
      loadFirstSlots(),
      showsSlotsV2 && DeliverySlotService.fetchAndStoreMainAvailableDeliverySlots(),
      loadCarts().then(refreshPromotions),
      OrderService.getOrderGroupsAndCommitToStore('AddressSynchronization'),
    ]);
  },
};

const followChange = endsAtSignOut(async (step, address: DeliveryAddress) => {
  const answer = await step(showAddressChangedModal());
  if (answer === 'dropped') return;
  const refresh = () => AddressSynchronization.refreshAddressDependentData(address).catch(captureException);
  if (answer === 'closed') return refresh();

  const isAmending = isAmendingOrderInProgress(deliveryState().orders.orderGroups);
  await step(withLoader(refresh));
  if (!isAmending) resetToHome();
});

/** Waits for a free screen, unless it takes the place of its own dialog about an older address. */
function showAddressChangedModal(): Promise<Answer> {
  const store = getStore();
  const shownConfig = () => store?.getState().ui.modal.config;
  const formerAddressId = selectDeliveryAddressId(deliveryState());
  const isReplacing = dialog?.isShown;
  dialog?.drop();

  return new Promise((resolve) => {
    let stopWaiting: (() => void) | undefined;
    const own = { isShown: false, drop: () => answer('dropped') };
    const answer = (given: Answer) => {
      if (dialog !== own) return;
      dialog = undefined;
      stopWaiting?.();
      if (own.isShown && given !== 'closed') store?.getActions().ui.modal.hideModal();
      resolve(given);
    };
    const show = () => {
      // The customer has chosen an address in the app while this waited.
      if (selectDeliveryAddressId(deliveryState()) !== formerAddressId) return own.drop();
      const primaryAction = () => answer('acknowledged');
      store
        ?.getActions()
        .ui.modal.showModal({ ...ADDRESS_CHANGED_MODAL, title: <Title />, dismissable: false, primaryAction });
      own.isShown = true;
      stopWaiting = store?.subscribe(() => shownConfig()?.primaryAction !== primaryAction && answer('closed'));
    };
    dialog = own;
    if (isReplacing) show();
    else stopWaiting = whenScreenIsFree(show);
  });
}

const Title = () => (
  <CustomText
    value={ADDRESS_CHANGED_MODAL.title}
    accessibilityRole="header"
    fontFamily={Fonts.OpenSansExtraBold800}
    fontSize={22}
    lineHeight={28}
    letterSpacing={-0.24}
    fontColor={theme.colors.charcoalbase}
    textAlign="center"
  />
);

whenSigningOut(() => {
  dialog?.drop();
  pending = undefined;
});
