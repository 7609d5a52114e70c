/*
 * Declares the legal screens and their parameters. LegalRoutes types the table below and also
 * extends the engine's Routes, which lets other files name these screens with checked parameters.
 */
import { type HelpCategoryParams, lazyScreen, type RoutesOf, type ScreenRows, screenHeader } from 'kad-engine';
import type { MODULE_ID } from '../constants';

interface LegalRoutes {
  TermsConditions: undefined;
  PrivacyPolicy: undefined;
  /**
   * Only categoryPath is required; the intersection keeps it so even if the partial type lists it
   * as optional.
   */
  MarkdownCategories: { categoryPath: string } & Partial<HelpCategoryParams>;
}

declare module 'kad-engine/routes' {
  interface Routes extends RoutesOf<typeof MODULE_ID, LegalRoutes> {}
}

/**
 * Components are imported on demand, and the module loader runs legalPages once however many of
 * the screens are opened.
 */
export const screens: ScreenRows<LegalRoutes> = {
  TermsConditions: {
    component: lazyScreen(async () => (await import('./legalPages')).TermsConditions),
    fromOutside: true,
    options: { title: 'Terms & Conditions', header: screenHeader() },
  },
  PrivacyPolicy: {
    component: lazyScreen(async () => (await import('./legalPages')).PrivacyPolicy),
    fromOutside: true,
    options: { title: 'Privacy Policy', header: screenHeader() },
  },
  MarkdownCategories: {
    component: lazyScreen(async () => (await import('./legalPages')).MarkdownCategories),
    fromOutside: false,
    // A missing categoryName gives the title 'Back', but an empty string is kept, since ??
    // replaces only null and undefined.
    options: ({ route }) => ({ headerTitle: route.params.categoryName ?? 'Back', header: screenHeader() }),
  },
};
