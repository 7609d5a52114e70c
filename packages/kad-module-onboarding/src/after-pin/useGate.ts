import { safeNavigate, useStoreActions, useStoreState } from 'kad-engine';
import { useEffect, useEffectEvent } from 'react';
import { isSameDay } from '../identity/dateOfBirth';
import { isDummyPassportNumber } from '../identity/documents';
import { useOnboarding } from '../store';
import { type Gate, gateOf } from './gates';
import { useKudoSavings } from './useKudoSavings';
import { useTermsConsent } from './useTermsConsent';

/** The next check that the customer has to pass. Its page passes it by changing the store, or with `acceptTerms`. */
export function useGate() {
  const { passportNumber, birthDate } = useStoreState((state) => state.auth.userProfile);
  const confirmedDate = useOnboarding(({ onboarding }) => onboarding.validatedCIAMDateOfBirth);
  const isSignedOut = useStoreState((state) => !state.tokens.accessToken);
  const setIsAuthenticated = useStoreActions((actions) => actions.auth.setIsAuthenticated);
  const { hasAcceptedTerms, acceptTerms } = useTermsConsent();
  const { doesUserHaveKudoSavingsCard, addNewKudoSavingsCardToUserProfile } = useKudoSavings();

  const gate = isSignedOut
    ? 'waiting'
    : gateOf({
        hasDummyPassport: isDummyPassportNumber(passportNumber),
        // Without a date on record there is nothing that the customer could confirm.
        isBirthDateConfirmed: !birthDate || isSameDay(confirmedDate, birthDate),
        hasAcceptedTerms,
        hasLoyaltyCard: doesUserHaveKudoSavingsCard,
      });

  const open = useEffectEvent((now: Gate) => {
    if (now === 'loyaltyCard') addNewKudoSavingsCardToUserProfile();
    if (now === 'open') setIsAuthenticated(true);
  });
  useEffect(() => open(gate), [gate]);

  // A sign-out or expired tokens would otherwise leave the loader showing for ever.
  useEffect(() => {
    if (isSignedOut) safeNavigate('module-onboarding-WelcomeScreen');
  }, [isSignedOut]);

  return { gate, acceptTerms };
}
