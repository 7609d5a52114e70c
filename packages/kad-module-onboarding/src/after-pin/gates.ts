interface SignIn {
  hasDummyPassport: boolean;
  isBirthDateConfirmed: boolean;
  /** Nothing until the services have told. */
  hasAcceptedTerms: boolean | undefined;
  hasLoyaltyCard: boolean;
}

export type Gate = 'waiting' | 'identity' | 'birthDate' | 'terms' | 'loyaltyCard' | 'open';

/** What still stands between a verified PIN and the shop; one thing after another. */
export function gateOf(signIn: SignIn): Gate {
  if (signIn.hasAcceptedTerms === undefined) return 'waiting';
  if (signIn.hasDummyPassport) return 'identity';
  if (!signIn.isBirthDateConfirmed) return 'birthDate';
  if (!signIn.hasAcceptedTerms) return 'terms';
  return signIn.hasLoyaltyCard ? 'open' : 'loyaltyCard';
}
