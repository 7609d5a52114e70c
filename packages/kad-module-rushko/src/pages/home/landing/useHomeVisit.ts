import { useIsFocused } from '@react-navigation/native';
import { afterFirstPage, useStoreState } from 'kad-engine';
import { useEffect } from 'react';
import { getKudoSavingsBannerValues, selectHasActiveKudoSavingsPlus } from '../../../customer/cart/freeDelivery';
import { getCurrentInProgressReturn } from '../../../customer/returns/followedReturn';
import { FeatureFlagKey } from '../../../session/flags';
import { selectUserFeatureFlag, selectUserIdentifier } from '../../../session/selectors';
import { viewHome } from '../../../shop/catalogue/marketing';
import { MerchandisedScreenBanner } from '../../../shop/catalogue/merchandising';
import { deliveryActions, useDelivery } from '../../../store';

/** What Home fetches beside its page, and what it notes at each visit. */
export function useHomeVisit() {
  const isFocused = useIsFocused();
  const userId = useDelivery(selectUserIdentifier);
  const hasSavingsPlus = useStoreState(selectHasActiveKudoSavingsPlus);
  const hasReturns = !!useStoreState(selectUserFeatureFlag(FeatureFlagKey.ReturnCollections));

  useEffect(() => {
    if (userId && hasReturns) afterFirstPage(getCurrentInProgressReturn);
  }, [userId, hasReturns]);

  useEffect(() => {
    if (!isFocused) return;
    viewHome();
    deliveryActions().catalogue.updateMerchandisedScreenBanner(MerchandisedScreenBanner.Rushko);
  }, [isFocused]);

  useEffect(() => {
    if (hasSavingsPlus) getKudoSavingsBannerValues();
  }, [hasSavingsPlus]);
}
