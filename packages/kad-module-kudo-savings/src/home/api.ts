/*
 * Serves a fixed menu in the shape of a service's answer, so callers await it as they would a
 * remote call.
 */
import { handleApiSuccess } from 'kad-engine';
import { SlipsAndSavings } from '../icons/benefits';
import { KudoSavingsCard, ManageCard } from '../icons/cards';

/**
 * `as const` keeps each `screenName` a literal type instead of a plain string, and `NavEntry`
 * passes that on.
 */
const navItems = [
  {
    id: 0,
    icon: ManageCard,
    title: 'Manage My Card',
    screenName: 'module-kudo-savings-StopLinkedCard',
    testID: 'managemy-card-txt',
  },
  {
    id: 1,
    icon: SlipsAndSavings,
    title: 'My Slips & Savings',
    screenName: 'module-kudo-savings-SlipsAndSavings',
    testID: 'myslips-savings-txt',
  },
  {
    id: 2,
    icon: KudoSavingsCard,
    title: 'My Personalised Offers',
    screenName: 'kad-module-rushko-PagesScreen',
    testID: 'my-personalised-offers-txt',
  },
] as const;

/**
 * Derived from the array, so a new entry joins the union by itself.
 */
export type NavEntry = (typeof navItems)[number];

export const HomeApi = {
  /** The menu of the older home. No service is asked. */
  getNavItems: async () => handleApiSuccess(navItems),
};
