import type { StoreContext } from 'kad-contracts/catalogue';
import type { DeliveryAddress } from 'kad-contracts/customer';
import type { DeliveryCart } from 'kad-contracts/orders';
import { logger, rememberCustomer, safeNavigate, withLoader } from 'kad-engine';
import { checkIfAddressIsEnriched } from '../../customer/addresses/address';
import { forgetPendingAddress, reportAddressInUse } from '../../customer/addresses/addressInUse';
import { fetchStoreContexts, getCoverageInfo } from '../../customer/addresses/coverage';
import { loadCarts, refreshPromotions } from '../../customer/cart/confirmedCarts';
import { findCartsByServiceOption, getNumberOfDeliveries } from '../../customer/cart/rules/carts';
import { compareBaskets } from '../../customer/cart/rules/comparison';
import { sendChanges } from '../../customer/cart/sendChanges';
import { loadFirstSlots } from '../../shop/slots/DeliverySlotService';
import { deliveryActions, deliveryState } from '../../store';
import { askAboutPriceChange, askAboutUnknownBasket, showAddressNotChanged } from './dialogs';
import { getDummyCarts, moveCarts } from './moveCarts';

interface AddressChangeOutcome {
  success: boolean;
  /** The caller may go on to its next screen. */
  continue: boolean;
  message: string;
}

const OUTCOMES = {
  noAddress: { success: false, continue: true, message: 'Address is not available' },
  notCovered: { success: false, continue: true, message: 'Address is outside service regions' },
  noStores: { success: false, continue: false, message: 'Could not get store contexts. Please contact support.' },
  noDummyCarts: { success: false, continue: true, message: 'Could not get cart updates for new address.' },
  asking: { success: true, continue: false, message: 'Checking impact on carts' },
  cartsNotMoved: { success: false, continue: false, message: 'failed to transfer carts' },
  signedOut: { success: false, continue: true, message: 'Could not update address' },
  changed: { success: true, continue: true, message: 'Address updated successfully' },
} satisfies Record<string, AddressChangeOutcome>;

/**
 * The address decides the stores, and the stores the basket's prices: where those would change, the customer is asked
 * first, and the change goes on from that dialog.
 */
export async function setDeliveryAddress(
  address?: DeliveryAddress | null,
  isOnboarding = false,
): Promise<AddressChangeOutcome> {
  if (!address) return OUTCOMES.noAddress;
  const { failed, hasCoverage, storeContexts } = await getCoverageInfo(address);
  if (failed) return OUTCOMES.noStores;
  if (!hasCoverage) return OUTCOMES.notCovered;
  if (!deliveryState().catalogue.storeContexts && !isOnboarding) return OUTCOMES.noStores;

  // Before the first address, nothing has a price that could change.
  const isBasketKnown = isOnboarding || deliveryState().cart.haveCartsLoaded || (await loadCarts());
  if (isBasketKnown) return proposeAddress(address, storeContexts);
  askAboutUnknownBasket({
    onRetry: () => goOn(() => setDeliveryAddress(address)),
    onChange: () => goOn(() => applyAddress(address, storeContexts, [])),
  });
  return OUTCOMES.asking;
}

/** `hasAgreed`: the customer knows that the total changes. */
async function proposeAddress(
  address: DeliveryAddress,
  storeContexts: StoreContext[],
  hasAgreed = false,
): Promise<AddressChangeOutcome> {
  // The server prices and moves the carts that it holds, so every change must have reached it.
  await sendChanges();
  const { cart, catalogue } = deliveryState();
  if (cart.isCartUpdating) return OUTCOMES.noDummyCarts;
  if (getNumberOfDeliveries(cart) === 0) return applyAddress(address, storeContexts, []);

  const dummyCarts = await getDummyCarts(storeContexts);
  if (!dummyCarts.length) return OUTCOMES.noDummyCarts;
  const { cartsHaveChanged } = compareBaskets({
    proposedBasket: { ...findCartsByServiceOption(dummyCarts), storeContext: storeContexts },
    inPlaceBasket: { ...cart, storeContext: catalogue.storeContexts },
  });
  if (hasAgreed || !cartsHaveChanged) return applyAddress(address, storeContexts, dummyCarts);

  askAboutPriceChange(() =>
    // Copies from before the question lack what another phone has added since.
    goOn(async () => ((await loadCarts()) ? proposeAddress(address, storeContexts, true) : OUTCOMES.noDummyCarts)),
  );
  return OUTCOMES.asking;
}

/** For a dialog's answer: the page that began the change no longer waits for its outcome. */
async function goOn(change: () => Promise<AddressChangeOutcome>) {
  const outcome = await withLoader(change);
  if (!outcome.success) showAddressNotChanged(outcome.message);
  else if (outcome.continue) safeNavigate('kad-module-rushko-Basket', { showPriceChange: true });
}

/** The carts go first: theirs is the only step that can fail, and then nothing has changed. */
function applyAddress(address: DeliveryAddress, proposedStores: StoreContext[], dummyCarts: DeliveryCart[]) {
  const isSameCustomer = rememberCustomer();
  return withLoader(async (): Promise<AddressChangeOutcome> => {
    if (dummyCarts.length && !(await moveCarts(dummyCarts, address, proposedStores))) return OUTCOMES.cartsNotMoved;
    const stores = await fetchStoreContexts(address);
    if (!isSameCustomer()) return OUTCOMES.signedOut;

    takeStores(stores.length ? stores : proposedStores);
    if (dummyCarts.length) refreshPromotions();
    await updateAddress(address);
    return isSameCustomer() ? OUTCOMES.changed : OUTCOMES.signedOut;
  });
}

/** Looks the address's stores up and makes them the current ones. Nothing when there are none. */
export async function updateStoreContext(address: DeliveryAddress): Promise<StoreContext[] | undefined> {
  const storeContexts = await fetchStoreContexts(address);
  if (!storeContexts.length) {
    logger.warn('Failed to update store contexts:', { error: 'Failed to fetch store contexts' });
    return undefined;
  }
  takeStores(storeContexts);
  return storeContexts;
}

/** Their first slots follow in the background. */
function takeStores(storeContexts: StoreContext[]) {
  deliveryActions().catalogue.updateStoreContexts(storeContexts);
  loadFirstSlots();
}

/** The customer service hears only of an address that has been through the form. */
export async function updateAddress(address: DeliveryAddress): Promise<void> {
  deliveryActions().deliveryAddress.updateDeliveryAddress(address);
  if (checkIfAddressIsEnriched(address)) await reportAddressInUse(address);
  else forgetPendingAddress();
}
