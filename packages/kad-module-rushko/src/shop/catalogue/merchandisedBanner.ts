import { useStoreState } from 'kad-engine';
import { FeatureFlagKey } from '../../session/flags';
import { isUserFeatureFlagEnabled, selectUserFeatureFlag } from '../../session/selectors';
import { deliveryState, useDelivery } from '../../store';

/** The storefront to which product calls are narrowed, for customers who have that filter. */
export function getMerchandisedBanner() {
  const isOn = isUserFeatureFlagEnabled(FeatureFlagKey.EnableBannerMacroFilter);
  return (isOn && deliveryState().catalogue.merchandisedScreenBanner) || undefined;
}

export function useMerchandisedBanner() {
  const isOn = useStoreState(selectUserFeatureFlag(FeatureFlagKey.EnableBannerMacroFilter));
  const banner = useDelivery(({ catalogue }) => catalogue.merchandisedScreenBanner);
  return isOn && banner ? banner : undefined;
}
