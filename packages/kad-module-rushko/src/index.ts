import { captureException, FeaturePackage } from 'kad-engine';
import { aboutFeature } from './about/feature';
import { addressesFeature } from './addresses/feature';
import { analyticsFeature } from './analytics/feature';
import { cartFeature } from './cart/feature';
import { catalogueFeature } from './catalogue/feature';
import { checkoutFeature } from './checkout/feature';
import { MODULE_ID } from './constants';
import { creditsFeature } from './credits/feature';
import { customerFeature } from './customer/feature';
import { digitalFeature } from './digital/feature';
import { homeFeature } from './home/feature';
import { listsFeature } from './lists/feature';
import { deepLinksConfig } from './navigation/deepLinks';
import { ordersFeature } from './orders/feature';
import { paymentsFeature } from './payments/feature';
import { productFeature } from './product/feature';
import { returnsFeature } from './returns/feature';
import { searchFeature } from './search/feature';
import { slotsFeature } from './slots/feature';
import { startUpFeature } from './start-up/feature';
import { trackingFeature } from './tracking/feature';
import { uiFeature } from './ui/feature';

const features = [
  startUpFeature,
  customerFeature,
  catalogueFeature,
  homeFeature,
  productFeature,
  searchFeature,
  addressesFeature,
  slotsFeature,
  cartFeature,
  checkoutFeature,
  paymentsFeature,
  ordersFeature,
  trackingFeature,
  returnsFeature,
  creditsFeature,
  listsFeature,
  digitalFeature,
  aboutFeature,
  analyticsFeature,
  uiFeature,
];

/** Shopping and delivery. */
export class RushkoModule extends FeaturePackage {
  constructor() {
    super(MODULE_ID, features);
  }

  /** One table for all features, since its order decides between patterns that overlap. */
  override deepLinks = () => deepLinksConfig;

  onAppSwitchToForeground = () => {
    import('./start-up/handleSwitchToForeground').then((module) => module.handleSwitchToForeground(), captureException);
  };

  /** Links, pop-ups and push messages wait until the start-up has opened the customer's first page. */
  status = () => ({ id: MODULE_ID, status: 'loading' as const });
}
