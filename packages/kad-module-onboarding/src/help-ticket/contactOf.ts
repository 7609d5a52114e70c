import type { UserProfile } from 'kad-engine';

/** The contact details that a ticket carries. */
export const contactOf = ({ firstName, lastName, mobileNumber, email, loyaltyCards }: UserProfile) => ({
  firstName,
  lastName,
  mobileNumber,
  emailAddress: email,
  cardNumber: loyaltyCards?.cards?.[0]?.cardNumber,
});
