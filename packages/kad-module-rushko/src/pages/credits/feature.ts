import type { Feature } from 'kad-engine';
import { profileNavLinks } from './profileLinks';
import { screens } from './screens';
import { creditRequestStoreState } from './slice';

export const creditsFeature: Feature = { screens, slices: { creditRequestStoreState }, profileNavLinks };
