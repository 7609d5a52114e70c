import type { UserProfile } from 'kad-engine';

/** How a consultant reaches the customer of a profile. */
export const contactOf = ({ firstName, lastName, mobileNumber, email, loyaltyCards }: UserProfile) => ({
  firstName,
  lastName,
  mobileNumber,
  emailAddress: email,
  cardNumber: loyaltyCards?.cards?.[0]?.cardNumber,
});
