import { type HelpCategoryParams, lazyScreen, type RoutesOf, type ScreenRows, screenHeader, unbuilt } from 'kad-engine';
import type { MODULE_ID } from '../constants';

interface LegalRoutes {
  TermsConditions: undefined;
  PrivacyPolicy: undefined;
  MarkdownCategories: { categoryPath: string } & Partial<HelpCategoryParams>;
}

declare module 'kad-engine/routes' {
  interface Routes extends RoutesOf<typeof MODULE_ID, LegalRoutes> {}
}

export const screens: ScreenRows<LegalRoutes> = {
  TermsConditions: {
    component: lazyScreen(() => unbuilt('legal/TermsConditions')),
    fromOutside: true,
    options: { title: 'Terms & Conditions', header: screenHeader() },
  },
  PrivacyPolicy: {
    component: lazyScreen(() => unbuilt('legal/PrivacyPolicy')),
    fromOutside: true,
    options: { title: 'Privacy Policy', header: screenHeader() },
  },
  MarkdownCategories: {
    component: lazyScreen(() => unbuilt('legal/MarkdownCategories')),
    fromOutside: false,
    options: ({ route }) => ({ headerTitle: route.params.categoryName, header: screenHeader() }),
  },
};
