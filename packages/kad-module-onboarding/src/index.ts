import { FeaturePackage } from 'kad-engine';
import { afterPinFeature } from './after-pin/feature';
import { MODULE_ID } from './constants';
import { documentsFeature } from './documents/feature';
import { pinFeature } from './pin/feature';
import { registrationFeature } from './registration/feature';
import { welcomeFeature } from './welcome/feature';

const features = [welcomeFeature, pinFeature, registrationFeature, afterPinFeature, documentsFeature];

/** Signs a customer in. The first screen of the first feature opens while nobody is signed in. */
export class OnboardingPackage extends FeaturePackage {
  constructor() {
    super(MODULE_ID, features);
  }
}
