/*
 * Describes the two text screens to the engine: the params each takes, and a component that is
 * imported on demand from the module's sign-in screens.
 */
import { type HelpCategoryParams, lazyScreen, type RoutesOf, type ScreenRows, screenHeader } from 'kad-engine';
import type { MODULE_ID } from '../constants';

interface DocumentRoutes {
  Consent: { title: string };
  MarkdownCategories: HelpCategoryParams;
}

declare module 'kad-engine/routes' {
  interface Routes extends RoutesOf<typeof MODULE_ID, DocumentRoutes> {}
}

/**
 * The titles here are only initial ones: ConsentBody and MarkdownCategories each set their own
 * from the params.
 */
export const screens: ScreenRows<DocumentRoutes> = {
  Consent: {
    component: lazyScreen(async () => (await import('../signInScreens')).Consent),
    fromOutside: false,
    options: { title: 'Consent', header: screenHeader() },
    usedForAuthentication: true,
  },
  MarkdownCategories: {
    component: lazyScreen(async () => (await import('../signInScreens')).MarkdownCategories),
    fromOutside: false,
    options: { title: 'MarkdownCategories', header: screenHeader() },
    usedForAuthentication: true,
  },
};
