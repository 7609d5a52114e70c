import { ProfileAccordionId, type ProfileNavLink } from 'kad-engine';
import { BankCardsIcon, WalletIcon } from '../../icons/profileIcons';

export const profileNavLinks: ProfileNavLink[] = [
  {
    title: 'Bank Cards',
    icon: <BankCardsIcon />,
    destinationScreen: 'kad-module-rushko-BankCards',
    accordionId: ProfileAccordionId.MyShopping,
    position: 1,
  },
  {
    title: 'Wallet Balance',
    icon: <WalletIcon />,
    destinationScreen: 'kad-module-rushko-WalletBalance',
    accordionId: ProfileAccordionId.MyShopping,
    position: 2,
  },
];
