import { fetchStoreContexts, getCoverageInfo } from '../../customer/addresses/coverage';
import { getConfirmedCarts, overwriteCart } from '../../customer/cart/confirmedCarts';
import type { serviceOptionId } from '../../serviceOptions';
import { setDeliveryAddress, updateAddress, updateStoreContext } from './changeAddress';
import { updateSavedAddress } from './saveAddress';

/** The note for the driver. Nothing is sent: it travels with the cart when the order is placed. */
export function updateDeliveryInstruction(deliveryInstructions: string, option: serviceOptionId) {
  const cart = getConfirmedCarts().find((each) => each.serviceOptionId === option);
  if (cart) overwriteCart({ ...cart, deliveryInstructions });
}

const deliveryAddressActions = {
  setDeliveryAddress,
  getCoverageInfo,
  fetchStoreContexts,
  updateStoreContext,
  updateAddress,
  updateSavedAddress,
  updateDeliveryInstruction,
};

/** Whatever has to do with changing the delivery address. Nothing uses it yet. */
export const useDeliveryAddress = () => deliveryAddressActions;
