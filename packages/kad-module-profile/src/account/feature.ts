import type { Feature } from 'kad-engine';
import { profileNavLinks } from './profileLinks';
import { screens } from './screens';
import { orderUpdatesState } from './slice';
import { useOrderUpdatesMove } from './useOrderUpdatesMove';

export const accountFeature: Feature = {
  screens,
  slices: { orderUpdatesState },
  appEffects: [{ id: 'order-updates', hook: useOrderUpdatesMove }],
  profileNavLinks,
  deepLinks: [{ patterns: [/my-profile\/my-details([/?]|$)/i], screenId: 'ProfileEdit' }],
};
