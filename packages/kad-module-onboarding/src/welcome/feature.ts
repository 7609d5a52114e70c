import type { Feature } from 'kad-engine';
import { screens } from './screens';
import { welcomeState } from './slice';

export const welcomeFeature: Feature = { screens, slices: { welcomeState } };
