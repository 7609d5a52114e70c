/*
 * Bundles the screens, state slice and profile links of the addresses into one feature.
 */
import type { Feature } from 'kad-engine';
import { profileNavLinks } from './profileLinks';
import { screens } from './screens';
import { deliveryAddressStoreState } from './slice';

export const addressesFeature: Feature = { screens, slices: { deliveryAddressStoreState }, profileNavLinks };
