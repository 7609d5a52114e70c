/*
 * Gathers the pharmacy's features into one package under `MODULE_ID`. A new feature has to join
 * the `features` list, since the constructor hands just that list to the base class.
 */
import { FeaturePackage } from 'kad-engine';
import { claimsFeature } from './claims/feature';
import { MODULE_ID } from './constants';
import { homeFeature } from './home/feature';
import { newScriptFeature } from './new-script/feature';
import { patientsFeature } from './patients/feature';
import { scriptsFeature } from './scripts/feature';
import { trackingFeature } from './tracking/feature';

const features = [homeFeature, trackingFeature, scriptsFeature, newScriptFeature, patientsFeature, claimsFeature];

/** The pharmacy. */
export class CuravoModule extends FeaturePackage {
  constructor() {
    super(MODULE_ID, features);
  }
}
