import { ProfileAccordionId, type ProfileNavLink } from 'kad-engine';
import { DigitalDeliveriesIcon } from '../../icons/DigitalDeliveriesIcon';
import { FeatureFlagKey } from '../../session/flags';

export const profileNavLinks: ProfileNavLink[] = [
  {
    title: 'Airtime, Vouchers & Bill Payments',
    icon: <DigitalDeliveriesIcon />,
    destinationScreen: 'kad-module-rushko-DigitalDeliveriesHistory',
    accordionId: ProfileAccordionId.MyShopping,
    position: 2,
    featureFlag: FeatureFlagKey.EnableDigitalDelivery,
    featureFlagHide: true,
  },
];
