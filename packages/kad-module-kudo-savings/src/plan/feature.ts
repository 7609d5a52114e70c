/*
 * Bundles the plan's screens and its checkoutPromo slice as one engine feature.
 */
import type { Feature } from 'kad-engine';
import { screens } from './screens';
import { checkoutPromo } from './slice';

export const planFeature: Feature = { screens, slices: { checkoutPromo } };
