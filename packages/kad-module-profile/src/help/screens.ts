import { lazyScreen, type RoutesOf, type ScreenRows, screenHeader, unbuilt } from 'kad-engine';
import type { MODULE_ID } from '../constants';

interface HelpRoutes {
  HelpAndSupport: undefined;
  TalkToUs: undefined;
}

declare module 'kad-engine/routes' {
  interface Routes extends RoutesOf<typeof MODULE_ID, HelpRoutes> {}
}

export const screens: ScreenRows<HelpRoutes> = {
  HelpAndSupport: {
    component: lazyScreen(() => unbuilt('help/HelpAndSupport')),
    fromOutside: true,
    options: { title: 'Help and Support', header: screenHeader({ back: null }) },
  },
  TalkToUs: {
    component: lazyScreen(() => unbuilt('help/TalkToUs')),
    fromOutside: true,
    options: { title: 'Talk To Us', header: screenHeader() },
  },
};
