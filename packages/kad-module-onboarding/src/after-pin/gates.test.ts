/*
 * Pins down the order of the checks in gateOf. The rows start from a customer who has passed
 * nothing or everything and change a field or two, so they show which gate wins while several are
 * open.
 */
import { gateOf } from './gates';

const passed = {
  hasDummyPassport: false,
  isBirthDateConfirmed: true,
  hasAcceptedTerms: true,
  hasLoyaltyCard: true,
};
const nothingYet = {
  hasDummyPassport: true,
  isBirthDateConfirmed: false,
  hasAcceptedTerms: false,
  hasLoyaltyCard: false,
};

test.each([
  [{ ...nothingYet, hasAcceptedTerms: undefined }, 'waiting'],
  [nothingYet, 'identity'],
  [{ ...nothingYet, hasDummyPassport: false }, 'birthDate'],
  [{ ...passed, hasAcceptedTerms: false, hasLoyaltyCard: false }, 'terms'],
  [{ ...passed, hasLoyaltyCard: false }, 'loyaltyCard'],
  [{ ...passed, hasDummyPassport: true }, 'identity'],
  [passed, 'open'],
])('%j: %s', (signIn, gate) => {
  expect(gateOf(signIn)).toBe(gate);
});
