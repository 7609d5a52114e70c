/*
 * Picks one of two looks for a page and returns it as a set of functions for the header, the
 * screen colour and extra header props. The choice rests on a feature flag and on the banner held
 * in the store, so pages can use the result without asking which look applies.
 */
import { useStoreState } from 'kad-engine';
import { theme } from 'kad-ui-library';
import type { ReactNode } from 'react';
import { FeatureFlagKey } from '../../../session/flags';
import { selectUserFeatureFlag } from '../../../session/selectors';
import { MerchandisedScreenBanner } from '../../../shop/catalogue/merchandising';
import { useDelivery } from '../../../store';
import { CuravoHeader } from './CuravoHeader';
import { getCuravoScreenColor, getCuravoSearchHeaderConfig } from './curavoBranding';
import { SearchHeader, type SearchHeaderProps } from './SearchHeader';

interface BannerBranding {
  renderHeaderSection: (header: SearchHeaderProps) => ReactNode;
  getScreenColor: () => string;
  /** To be laid over a search header's own props. */
  getSearchHeaderConfig: () => SearchHeaderProps;
}

const delivery: BannerBranding = {
  renderHeaderSection: (header) => <SearchHeader {...header} />,
  getScreenColor: () => theme.colors.charcoalbase,
  // Laid over a header's props, an empty object changes nothing.
  getSearchHeaderConfig: () => ({}),
};

const pharmacy: BannerBranding = {
  // Ignores the header props it is given: a search term or `customGoBack` from the page has no
  // effect in this look.
  renderHeaderSection: () => <CuravoHeader />,
  getScreenColor: getCuravoScreenColor,
  getSearchHeaderConfig: getCuravoSearchHeaderConfig,
};

/** Search and list pages wear the look of the home page that the customer came from. */
export function useBannerBranding() {
  const hasPharmacy = useStoreState(selectUserFeatureFlag(FeatureFlagKey.EnableCuravo));
  const banner = useDelivery(({ catalogue }) => catalogue.merchandisedScreenBanner);
  // Both conditions must hold, so a Curavo banner left in the store gives the delivery look while
  // the flag is off. The two looks are module constants, so the result keeps its identity between
  // renders.
  return hasPharmacy && banner === MerchandisedScreenBanner.Curavo ? pharmacy : delivery;
}
