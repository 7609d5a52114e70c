import type { Feature } from 'kad-engine';
import { screens } from './screens';

export const slotsFeature: Feature = { screens };
