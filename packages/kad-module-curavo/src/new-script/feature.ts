import type { Feature } from 'kad-engine';
import { screens } from './screens';
import { embeddedJourneys } from './slice';

export const newScriptFeature: Feature = { screens, slices: { embeddedJourneys } };
