/*
 * Gives the two recipe screens to the engine, along with the types of their route parameters. Each
 * screen's code is imported lazily.
 */
import { lazyScreen, type RoutesOf, type ScreenRows } from 'kad-engine';
import type { MODULE_ID } from '../constants';
import type { Product } from '../delivery/products';
import type { NimbiRecipeCard } from './extractRecipe';

/**
 * The route takes typed catalogue products, where the card itself holds raw payloads.
 */
interface NimbiRecipeParams extends Omit<NimbiRecipeCard, 'products' | 'bonusBuys'> {
  products?: { title: string; items: Product[] }[];
}

interface RecipeRoutes {
  ViewFullRecipe: NimbiRecipeParams;
  Ingredients: { heading?: string; products?: Product[] } | undefined;
}

/**
 * Declaration merging adds these routes to the engine's own `Routes` type.
 */
declare module 'kad-engine/routes' {
  interface Routes extends RoutesOf<typeof MODULE_ID, RecipeRoutes> {}
}

export const screens: ScreenRows<RecipeRoutes> = {
  ViewFullRecipe: {
    component: lazyScreen(async () => (await import('./ViewFullRecipe')).ViewFullRecipe),
    fromOutside: false,
  },
  Ingredients: { component: lazyScreen(async () => (await import('./Ingredients')).Ingredients), fromOutside: false },
};
