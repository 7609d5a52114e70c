export {
  formatDate,
  rearrangeDummyPassportNumber,
  removeNonNumber,
  userHasAcceptedTermsAndConditions as userHasAcceptedTermsAndConditionsFunction,
  userHasInactiveOrNoLoyaltyCards,
} from 'kad-engine';
