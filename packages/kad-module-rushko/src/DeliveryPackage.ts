import { captureException, type Feature, FeaturePackage } from 'kad-engine';
import { MODULE_ID } from './constants';
import { deepLinksConfig } from './navigation/deepLinks';

/** Shopping and delivery, with these features. */
export class DeliveryPackage extends FeaturePackage {
  constructor(features: Feature[]) {
    super(MODULE_ID, features);
  }

  /** One table for all features, since its order decides between patterns that overlap. */
  override deepLinks = () => deepLinksConfig;

  onAppSwitchToForeground = () => {
    import('./pages/start-up/handleSwitchToForeground').then(
      (module) => module.handleSwitchToForeground(),
      captureException,
    );
  };

  /** Links, pop-ups and push messages wait until the start-up has opened the customer's first page. */
  status = () => ({ id: MODULE_ID, status: 'loading' as const });
}
