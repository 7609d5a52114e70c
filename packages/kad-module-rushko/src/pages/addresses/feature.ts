import type { Feature } from 'kad-engine';
import { deliveryAddressStoreState } from '../../customer/addresses/slice';
import { profileNavLinks } from './profileLinks';
import { screens } from './screens';

export const addressesFeature: Feature = { screens, slices: { deliveryAddressStoreState }, profileNavLinks };
