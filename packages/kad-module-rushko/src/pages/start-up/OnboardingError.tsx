import type { ScreenProps } from 'kad-engine';
import { theme } from 'kad-ui-library';
import { ScreenContainer } from '../../ui/ScreenContainer';
import { OnboardingErrorScreenContent } from './OnboardingErrorScreenContent';

/** Shown when the account is mislinked, which only customer service can put right. */
export function OnboardingError({ route, onLogout }: ScreenProps<'kad-module-rushko-OnboardingError'>) {
  const { charcoalbase, white } = theme.colors;
  return (
    <ScreenContainer backgroundColour={charcoalbase} topColour={charcoalbase} bottomColour={white}>
      <OnboardingErrorScreenContent ticketReference={route.params.ticketReference} onGotItPressed={onLogout} />
    </ScreenContainer>
  );
}
