import { FeaturePackage } from 'kad-engine';
import { accountFeature } from './account/feature';
import { MODULE_ID } from './constants';
import { deletionFeature } from './deletion/feature';
import { helpFeature } from './help/feature';
import { homeFeature } from './home/feature';
import { legalFeature } from './legal/feature';
import { preferencesFeature } from './preferences/feature';
import { storesFeature } from './stores/feature';

// Profile links without a position stand in this order.
const features = [
  storesFeature,
  homeFeature,
  legalFeature,
  accountFeature,
  preferencesFeature,
  deletionFeature,
  helpFeature,
];

/** The customer's account, help and stores. */
export class ProfileModule extends FeaturePackage {
  constructor() {
    super(MODULE_ID, features);
  }
}
