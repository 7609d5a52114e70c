import { getCartForServiceOption, overwriteCart } from '../cart/sync/localCarts';
import type { serviceOptionId } from '../slots/constants';
import { setDeliveryAddress, updateAddress, updateStoreContext } from './changeAddress';
import { fetchStoreContexts, getCoverageInfo } from './coverage';
import { updateSavedAddress } from './saveAddress';

/** The note for the driver. Nothing is sent: it travels with the cart when the order is placed. */
export function updateDeliveryInstruction(deliveryInstructions: string, option: serviceOptionId) {
  overwriteCart({ ...getCartForServiceOption(option), deliveryInstructions });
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

/** Whatever has to do with changing the delivery address. The functions read the store when they are called. */
export const useDeliveryAddress = () => deliveryAddressActions;
