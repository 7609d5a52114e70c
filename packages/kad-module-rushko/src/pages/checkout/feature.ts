import type { Feature } from 'kad-engine';
import { screens } from './screens';

export const checkoutFeature: Feature = { screens };
