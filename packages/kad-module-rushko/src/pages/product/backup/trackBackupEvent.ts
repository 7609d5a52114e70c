import type { AnalyticsEventTypes } from '../../../analytics/constants';
import { customerOfEvent } from '../../../analytics/identity';
import type { Product } from '../../../shop/catalogue/product';
import { handleSearchEventTracking } from '../../../shop/catalogue/screenEvents';

/** Every event about a backup names the product that needs it. */
export function trackBackupEvent(event: AnalyticsEventTypes, { id, name, price }: Product, details = {}) {
  handleSearchEventTracking(event, {
    uuid: customerOfEvent().uuid,
    productID: id,
    productName: name,
    price,
    ...details,
  });
}
