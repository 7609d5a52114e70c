/*
 * Hands the list of features to FeaturePackage under the module's ID; a new feature has to join
 * that list to be passed on.
 */
import { FeaturePackage } from 'kad-engine';
import { chatFeature } from './chat/feature';
import { MODULE_ID } from './constants';
import { historyFeature } from './history/feature';
import { preferencesFeature } from './preferences/feature';
import { recipeFeature } from './recipe/feature';
import { smartBasketFeature } from './smart-basket/feature';

const features = [chatFeature, historyFeature, recipeFeature, preferencesFeature, smartBasketFeature];

/** The assistant and the smart basket. */
export class SmartCartModule extends FeaturePackage {
  constructor() {
    super(MODULE_ID, features);
  }
}
