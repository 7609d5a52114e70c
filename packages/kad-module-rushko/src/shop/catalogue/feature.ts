/*
 * Registers the catalogue's state slice and runs the refresh of promotions as an app-wide effect.
 */
import type { Feature } from 'kad-engine';
import { catalogueStoreState } from './slice';
import { useFreshPromotions } from './useFreshPromotions';

export const catalogueFeature: Feature = {
  slices: { catalogueStoreState },
  appEffects: [{ id: 'fresh-promotions', hook: useFreshPromotions }],
};
