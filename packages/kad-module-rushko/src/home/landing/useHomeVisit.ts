/*
 * Starts Home's side work in three effects, each with its own trigger: the customer and the flag
 * for returns, focus for what a visit notes, and mounting for the savings banner.
 */
import { useIsFocused } from '@react-navigation/native';
import { useStoreState } from 'kad-engine';
import { useEffect } from 'react';
import { viewHome } from '../../analytics/marketing';
import { getKudoSavingsBannerValues, hasActiveKudoSavingsPlus } from '../../cart/freeDelivery';
import { FeatureFlagKey } from '../../customer/flags';
import { selectUserFeatureFlag, selectUserIdentifier } from '../../customer/selectors';
import { getCurrentInProgressReturn } from '../../returns/tracking/followedReturn';
import { deliveryActions, useDelivery } from '../../store';
import { MerchandisedScreenBanner } from '../constants';

/** What Home fetches beside its page, and what it notes at each visit. */
export function useHomeVisit() {
  const isFocused = useIsFocused();
  const userId = useDelivery(selectUserIdentifier);
  const hasReturns = !!useStoreState(selectUserFeatureFlag(FeatureFlagKey.ReturnCollections));

  useEffect(() => {
    // Identifier and flag may arrive at different times, so the search starts once both are there,
    // and again for another customer.
    if (userId && hasReturns) getCurrentInProgressReturn();
  }, [userId, hasReturns]);

  useEffect(() => {
    // Focus makes the visit, not mounting, so coming back to a mounted Home counts again.
    if (!isFocused) return;
    viewHome();
    deliveryActions().catalogue.updateMerchandisedScreenBanner(MerchandisedScreenBanner.Rushko);
  }, [isFocused]);

  useEffect(() => {
    if (hasActiveKudoSavingsPlus()) getKudoSavingsBannerValues();
  }, []);
}
