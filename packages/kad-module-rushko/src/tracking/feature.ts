/*
 * Offers the tracking screens and the delivered order's slice to the engine.
 */
import type { Feature } from 'kad-engine';
import { screens } from './screens';
import { deliveredOrderStoreState } from './slice';

export const trackingFeature: Feature = { screens, slices: { deliveredOrderStoreState } };
