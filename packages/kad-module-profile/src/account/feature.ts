import type { Feature } from 'kad-engine';
import { profileNavLinks } from './profileLinks';
import { screens } from './screens';

export const accountFeature: Feature = {
  screens,
  profileNavLinks,
  deepLinks: [{ patterns: [/my-profile\/my-details([/?]|$)/i], screenId: 'ProfileEdit' }],
};
