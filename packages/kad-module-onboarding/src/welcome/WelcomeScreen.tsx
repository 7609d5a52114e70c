import { CaptureMobileNumber } from '../mobile-number/CaptureMobileNumber';
import { useModuleActions, useModuleState } from '../store/hooks';
import { Introductory } from './Introductory';

export function WelcomeScreen() {
  const hasIntroBeenViewed = useModuleState(({ welcomeState }) => welcomeState.data.hasIntroBeenViewed);
  const { setHasIntroBeenViewed } = useModuleActions().welcomeState;
  return hasIntroBeenViewed ? (
    <CaptureMobileNumber />
  ) : (
    <Introductory handleMoveNext={() => setHasIntroBeenViewed(true)} />
  );
}
