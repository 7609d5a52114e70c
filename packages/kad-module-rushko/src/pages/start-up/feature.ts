import type { Feature } from 'kad-engine';
import { screens } from './screens';
import { appStoreState, lastVisitState } from './slice';
import { useLastVisit } from './useLastVisit';

export const startUpFeature: Feature = {
  screens,
  slices: { appStoreState, lastVisitState },
  appEffects: [{ id: 'last-visit', hook: useLastVisit }],
};
