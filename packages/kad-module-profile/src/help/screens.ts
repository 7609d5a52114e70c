import { type HelpCategoryParams, lazyScreen, type RoutesOf, type ScreenRows, screenHeader } from 'kad-engine';
import type { MODULE_ID } from '../constants';

interface HelpRoutes {
  HelpAndSupport: undefined;
  TalkToUs: undefined;
  FAQCategories: { categoryPath: string } & Partial<HelpCategoryParams>;
  SearchFAQs: { searchTerm?: string } | undefined;
}

declare module 'kad-engine/routes' {
  interface Routes extends RoutesOf<typeof MODULE_ID, HelpRoutes> {}
}

export const screens: ScreenRows<HelpRoutes> = {
  HelpAndSupport: {
    component: lazyScreen(async () => (await import('./pages/helpPages')).HelpAndSupport),
    fromOutside: true,
    options: { title: 'Help and Support', header: screenHeader({ back: null }) },
  },
  TalkToUs: {
    component: lazyScreen(async () => (await import('./contact/TalkToUs')).TalkToUs),
    fromOutside: true,
    options: { title: 'Talk To Us', header: screenHeader() },
  },
  FAQCategories: {
    component: lazyScreen(async () => (await import('./pages/helpPages')).FAQCategories),
    fromOutside: false,
    options: { title: 'Help and Support', header: screenHeader({ back: null }) },
  },
  SearchFAQs: {
    component: lazyScreen(async () => (await import('./search/SearchFAQ')).SearchFAQ),
    fromOutside: false,
    options: { title: 'Search FAQ' },
  },
};
