import { ask, safeNavigate } from 'kad-engine';
import { serviceOptionId } from '../../serviceOptions';
import { checkProductAvailability, type Product } from '../../shop/catalogue/product';
import { trackPurchaseClick } from '../../shop/catalogue/screenEvents';
import { DigitalFulfilmentPatternId } from './constants';

/** Opens the purchase of a digital product. False for any other product, and for one that is no longer available. */
export function navigateDigitalProduct(product?: Product | null): boolean {
  if (product?.serviceOptionId !== serviceOptionId.Digital) return false;
  if (!checkProductAvailability(product)) {
    tellNoLongerAvailable();
    return false;
  }
  trackPurchaseClick(product);
  const needsRecipient = product.fulfilmentPattern === DigitalFulfilmentPatternId.AirtimeDirectTopUp;
  safeNavigate(needsRecipient ? 'kad-module-rushko-WhoIsThisFor' : 'kad-module-rushko-DigitalOrderSummary', {
    product,
  });
  return true;
}

export const tellNoLongerAvailable = () =>
  ask({
    title: 'This product is no longer available',
    message: 'You can still browse our other options.',
    primary: ['Got It'],
  });
