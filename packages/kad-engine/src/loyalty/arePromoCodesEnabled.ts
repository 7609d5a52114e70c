import { ProfileFeatureFlags } from '../constants';
import { getStore } from '../store/holder';

/** Decides which service answers for the paid loyalty tier. */
export const arePromoCodesEnabled = (profile = getStore()?.getState().auth.userProfile) =>
  profile?.featureFlags?.[ProfileFeatureFlags.EnablePromoCodes] === true;
