import type { Feature } from 'kad-engine';
import { screens } from './screens';
import { appStoreState } from './slice';

export const startUpFeature: Feature = { screens, slices: { appStoreState } };
