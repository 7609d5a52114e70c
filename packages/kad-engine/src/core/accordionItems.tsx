import { ProfileAccordionId } from '../constants';
import type { ProfileNavLinkSection } from '../contract';

/** The sections of My Profile. Copy before filling: the list itself stays empty. */
export const accordionItems: readonly ProfileNavLinkSection[] = [
  { id: ProfileAccordionId.MyShopping, title: 'My Shopping', icon: null, children: [] },
  { id: ProfileAccordionId.MyAccount, title: 'My Account', icon: null, children: [] },
  { id: ProfileAccordionId.Curavo, title: 'Curavo', icon: null, children: [] },
  { id: ProfileAccordionId.MoreFromBrindle, title: 'More from Brindle', icon: null, children: [] },
];
