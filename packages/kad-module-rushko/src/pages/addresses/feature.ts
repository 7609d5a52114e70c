import type { Feature } from 'kad-engine';
import { deliveryAddressStoreState, unreportedAddressState } from '../../customer/addresses/slice';
import { profileNavLinks } from './profileLinks';
import { screens } from './screens';

export const addressesFeature: Feature = {
  screens,
  slices: { deliveryAddressStoreState, unreportedAddressState },
  profileNavLinks,
};
