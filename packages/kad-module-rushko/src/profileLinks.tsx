/*
 * Lists the links that this package adds to My Profile, each with its icon, route, accordion and
 * position. Every call builds a new list. Feature flags are only named here, not read: Credits
 * pairs its flag with a second title, the airtime row with `featureFlagHide`.
 */
import { ProfileAccordionId, type ProfileNavLink } from 'kad-engine';
import { routeOf, Screens } from './constants';
import { FeatureFlagKey } from './constants/flags';
import { DigitalDeliveriesIcon } from './icons/DigitalDeliveriesIcon';
import { BankCardsIcon, HelpIcon, SavedAddressIcon, WalletIcon } from './icons/profileIcons';
import { ReturnIcon } from './icons/returnIcons';

/**
 * Positions count within one accordion. Saved Addresses is alone in `MyAccount`; the rest share
 * `MyShopping`, where Wallet Balance and the airtime row both have position 2, so the position
 * alone doesn't settle their order.
 */
const { MyShopping, MyAccount } = ProfileAccordionId;

/** What My Profile lists of the package. */
export const profileNavLinks = (): ProfileNavLink[] => [
  {
    title: 'Bank Cards',
    icon: <BankCardsIcon />,
    destinationScreen: routeOf(Screens.BankCards),
    accordionId: MyShopping,
    position: 1,
  },
  {
    title: 'Wallet Balance',
    icon: <WalletIcon />,
    destinationScreen: routeOf(Screens.WalletBalance),
    accordionId: MyShopping,
    position: 2,
  },
  {
    title: 'Saved Addresses',
    icon: <SavedAddressIcon />,
    destinationScreen: routeOf(Screens.SavedLocations),
    accordionId: MyAccount,
    position: 2,
  },
  {
    title: 'Credits',
    icon: <ReturnIcon />,
    destinationScreen: routeOf(Screens.Credits),
    accordionId: MyShopping,
    position: 3,
    featureFlag: FeatureFlagKey.ReturnCollections,
    featureFlagTitle: 'Credits & Returns',
  },
  {
    title: 'Help Me',
    icon: <HelpIcon />,
    destinationScreen: routeOf(Screens.HelpMe),
    accordionId: MyShopping,
    position: 4,
  },
  {
    title: 'Airtime, Vouchers & Bill Payments',
    icon: <DigitalDeliveriesIcon />,
    destinationScreen: routeOf(Screens.DigitalDeliveriesHistory),
    accordionId: MyShopping,
    position: 2,
    featureFlag: FeatureFlagKey.EnableDigitalDelivery,
    featureFlagHide: true,
  },
];
