import type { Feature } from 'kad-engine';
import { profileNavLinks } from './profileLinks';
import { screens } from './screens';

export const storesFeature: Feature = {
  screens,
  profileNavLinks,
  deepLinks: [{ patterns: [/store-directory-and-leaflets([/?]|$)/i], screenId: 'StoreAndLeaflets' }],
};
