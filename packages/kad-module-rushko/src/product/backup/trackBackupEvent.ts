import type { AnalyticsEventTypes } from '../../analytics/constants';
import { customerOfEvent } from '../../analytics/identity';
import { handleSearchEventTracking } from '../../analytics/screenEvents';
import type { Product } from '../../catalogue/product';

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
