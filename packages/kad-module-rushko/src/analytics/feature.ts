/*
 * Offers the analytics slice to the engine as a feature.
 */
import type { Feature } from 'kad-engine';
import { analyticsStoreState } from './slice';

export const analyticsFeature: Feature = { slices: { analyticsStoreState } };
