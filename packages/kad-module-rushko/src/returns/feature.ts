/*
 * Bundles the returns screens and the store slice into one feature record.
 */
import type { Feature } from 'kad-engine';
import { screens } from './screens';
import { creditAndReturns } from './slice';

export const returnsFeature: Feature = { screens, slices: { creditAndReturns } };
