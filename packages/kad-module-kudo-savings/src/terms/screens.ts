/*
 * Registers the terms pages with lazily loaded components and merges their params into the
 * engine's `Routes` type. A new page needs an entry in both `TermsRoutes` and `screens`.
 */
import {
  type HelpCategoryParams,
  lazyScreen,
  lazyView,
  type RoutesOf,
  type ScreenRows,
  screenHeader,
} from 'kad-engine';
import { createElement } from 'react';
import { SafeAreaView } from 'react-native-safe-area-context';
import type { MODULE_ID } from '../constants';

interface TermsRoutes {
  TermsConditions: undefined;
  MarkdownCategories: HelpCategoryParams | undefined;
  Consents: undefined;
}

declare module 'kad-engine/routes' {
  interface Routes extends RoutesOf<typeof MODULE_ID, TermsRoutes> {}
}

/**
 * Loaded on demand, so that listing the screens does not pull in the header's module.
 */
const Header = lazyView(async () => (await import('../ui/Header')).Header);

export const screens: ScreenRows<TermsRoutes> = {
  TermsConditions: {
    component: lazyScreen(async () => (await import('./documentPages')).TermsConditions),
    fromOutside: true,
    options: { title: 'Terms & Conditions', header: screenHeader({ back: null }) },
  },
  MarkdownCategories: {
    component: lazyScreen(async () => (await import('./documentPages')).MarkdownCategories),
    fromOutside: false,
    // A function, because the title comes from the params; without them it is undefined.
    options: ({ route }) => ({ headerTitle: route.params?.categoryName, header: screenHeader() }),
  },
  Consents: {
    component: lazyScreen(async () => (await import('./Consents')).Consents),
    fromOutside: true,
    options: {
      presentation: 'modal',
      // Built with `createElement` because a `.ts` file cannot hold JSX. Only the top edge is
      // inset here, as `Consents` pads the bottom itself.
      header: ({ navigation }) =>
        createElement(
          SafeAreaView,
          { edges: ['top'] },
          createElement(Header, { title: 'KUDO SAVINGS PLUS', handleCloseButton: navigation.goBack }),
        ),
    },
  },
};
