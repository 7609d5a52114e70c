import { analyticsFeature } from './analytics/feature';
import { customerFeature } from './customer/profile/feature';
import { DeliveryPackage } from './DeliveryPackage';
import { aboutFeature } from './pages/about/feature';
import { addressesFeature } from './pages/addresses/feature';
import { cartFeature } from './pages/basket/feature';
import { checkoutFeature } from './pages/checkout/feature';
import { creditsFeature } from './pages/credits/feature';
import { digitalFeature } from './pages/digital/feature';
import { homeFeature } from './pages/home/feature';
import { listsFeature } from './pages/lists/feature';
import { ordersFeature } from './pages/orders/feature';
import { paymentsFeature } from './pages/paying/feature';
import { productFeature } from './pages/product/feature';
import { productCardsFeature } from './pages/product-cards/feature';
import { returnsFeature } from './pages/returns/feature';
import { searchFeature } from './pages/search/feature';
import { startUpFeature } from './pages/start-up/feature';
import { trackingFeature } from './pages/tracking/feature';
import { catalogueFeature } from './shop/catalogue/feature';
import { slotsFeature } from './shop/slots/feature';
import { uiFeature } from './ui/feature';

const features = [
  startUpFeature,
  customerFeature,
  catalogueFeature,
  homeFeature,
  productFeature,
  productCardsFeature,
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
export class RushkoModule extends DeliveryPackage {
  constructor() {
    super(features);
  }
}
