import { handleApiSuccess } from 'kad-engine';
import { MODULE_ID, RUSHKO_MODULE_ID } from '../constants';
import { SlipsAndSavings } from '../icons/benefits';
import { KudoSavingsCard, ManageCard } from '../icons/cards';

const navItems = [
  {
    id: 0,
    icon: ManageCard,
    title: 'Manage My Card',
    screenName: `${MODULE_ID}-StopLinkedCard`,
    testID: 'managemy-card-txt',
  },
  {
    id: 1,
    icon: SlipsAndSavings,
    title: 'My Slips & Savings',
    screenName: `${MODULE_ID}-SlipsAndSavings`,
    testID: 'myslips-savings-txt',
  },
  {
    id: 2,
    icon: KudoSavingsCard,
    title: 'My Personalised Offers',
    screenName: `${RUSHKO_MODULE_ID}-PagesScreen`,
    testID: 'my-personalised-offers-txt',
  },
] as const;

export type NavEntry = (typeof navItems)[number];

export const HomeApi = {
  /** The menu of the older home. No service is asked. */
  getNavItems: async () => handleApiSuccess(navItems),
};
