import type { Feature } from 'kad-engine';
import { profileNavLinks } from './profileLinks';
import { screens } from './screens';

export const paymentsFeature: Feature = { screens, profileNavLinks };
