interface SignIn {
  hasDummyPassport: boolean;
  isBirthDateConfirmed: boolean;
  /** Undefined until the consents have loaded. */
  hasAcceptedTerms: boolean | undefined;
  hasLoyaltyCard: boolean;
}

export type Gate = 'waiting' | 'identity' | 'birthDate' | 'terms' | 'loyaltyCard' | 'open';

/** The first check that the customer has not passed yet, between a verified PIN and the shop. */
export function gateOf(signIn: SignIn): Gate {
  if (signIn.hasAcceptedTerms === undefined) return 'waiting';
  if (signIn.hasDummyPassport) return 'identity';
  if (!signIn.isBirthDateConfirmed) return 'birthDate';
  if (!signIn.hasAcceptedTerms) return 'terms';
  return signIn.hasLoyaltyCard ? 'open' : 'loyaltyCard';
}
