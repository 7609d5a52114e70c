import { FeaturePackage } from 'kad-engine';
import { cardFeature } from './card/feature';
import { MODULE_ID } from './constants';
import { homeFeature } from './home/feature';
import { planFeature } from './plan/feature';
import { promoCodesFeature } from './promo-codes/feature';
import { purseletFeature } from './purselet/feature';
import { savingsFeature } from './savings/feature';
import { slipsFeature } from './slips/feature';
import { termsFeature } from './terms/feature';
import { vouchersFeature } from './vouchers/feature';

const features = [
  homeFeature,
  cardFeature,
  vouchersFeature,
  purseletFeature,
  slipsFeature,
  planFeature,
  promoCodesFeature,
  savingsFeature,
  termsFeature,
];

/** The loyalty card and the paid plan. */
export class KudoSavingsModule extends FeaturePackage {
  constructor() {
    super(MODULE_ID, features);
  }
}
