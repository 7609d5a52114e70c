/*
 * Shows the shipping method indicator with its service option fixed to Digital.
 */
import { ShippingMethodIndicator } from '../slots/badges/ShippingMethodIndicator';
import { serviceOptionId } from '../slots/constants';

export const DigitalBadge = () => <ShippingMethodIndicator serviceOption={serviceOptionId.Digital} />;
