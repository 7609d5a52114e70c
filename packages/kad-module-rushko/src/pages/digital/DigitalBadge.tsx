import { serviceOptionId } from '../../serviceOptions';
import { ShippingMethodIndicator } from '../../shop/slots/badges/ShippingMethodIndicator';

export const DigitalBadge = () => <ShippingMethodIndicator serviceOption={serviceOptionId.Digital} />;
