import type { Feature } from 'kad-engine';
import { profileNavLinks } from './profileLinks';
import { screens } from './screens';

export const digitalFeature: Feature = { screens, profileNavLinks };
