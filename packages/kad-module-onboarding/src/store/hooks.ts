import type { StateMapper } from 'easy-peasy';
import { useStoreActions, useStoreState } from 'kad-engine';
import { MODULE_ID } from '../constants';
import type { OnboardingSlices } from './configuration';

/** What is selected of the package's own slices: `useModuleState(({ welcomeState }) => welcomeState.data.…)`. */
export function useModuleState<Selected>(select: (slices: StateMapper<OnboardingSlices>) => Selected) {
  return useStoreState((state) => select(state[MODULE_ID].data));
}

export function useModuleActions() {
  return useStoreActions((actions) => actions[MODULE_ID].data);
}
