import { CuravoLogoAlt } from 'kad-ui-library';
import { ProfileAccordionId } from '../constants';
import type { ProfileNavLinkSection } from '../contract';
import { MyShoppingIcon, ProfileIcon } from '../icons/profileIcons';

/** The sections of My Profile. Copy before filling: the list itself stays empty. */
export const accordionItems: readonly ProfileNavLinkSection[] = [
  { id: ProfileAccordionId.MyShopping, title: 'My Shopping', icon: <MyShoppingIcon />, children: [] },
  { id: ProfileAccordionId.MyAccount, title: 'My Account', icon: <ProfileIcon />, children: [] },
  {
    id: ProfileAccordionId.Curavo,
    title: 'Curavo',
    icon: <ProfileIcon />,
    iconComponent: <CuravoLogoAlt width={90} />,
    children: [],
  },
  { id: ProfileAccordionId.MoreFromBrindle, title: 'More from Brindle', icon: <ProfileIcon />, children: [] },
];
