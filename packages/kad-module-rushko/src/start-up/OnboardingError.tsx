import { theme } from 'kad-ui-library';
import { ScreenContainer } from '../ui/ScreenContainer';
import { OnboardingErrorScreenContent } from './OnboardingErrorScreenContent';

interface OnboardingErrorProps {
  route: { params: { ticketReference: string } };
  onLogout: () => void;
}

/** The end of a start-up that only customer service can mend. */
export function OnboardingError({ route, onLogout }: OnboardingErrorProps) {
  const { raDerizuMidnight, coreWhite } = theme.colors;
  return (
    <ScreenContainer backgroundColour={raDerizuMidnight} topColour={raDerizuMidnight} bottomColour={coreWhite}>
      <OnboardingErrorScreenContent ticketReference={route.params.ticketReference} onGotItPressed={onLogout} />
    </ScreenContainer>
  );
}
