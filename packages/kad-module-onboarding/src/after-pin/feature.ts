/*
 * Bundles this folder's screens and two store slices into one feature.
 */
import type { Feature } from 'kad-engine';
import { screens } from './screens';
import { fixedValuesState, onboardingState } from './slice';

export const afterPinFeature: Feature = { screens, slices: { onboardingState, fixedValuesState } };
