import { trackAnalyticsEvent } from 'kad-engine';
import {
  AnalyticsEventTypes,
  type CreateListJourneyType,
  SEARCH_TERM_NOT_FOUND,
  SearchType,
} from '../../analytics/constants';
import { customerOfEvent, getCurrency } from '../../analytics/identity';
import { deliveryActions } from '../../store';
import type { Product } from './product';

/** Sends an event as its screen has put it together. */
function send(event: AnalyticsEventTypes, properties: Record<string, unknown> = {}) {
  trackAnalyticsEvent(event, properties);
}
export const handleSearchEventTracking = send;
export const handleFilterAppliedEventTracking = send;
export const handleNavigationEventTracking = send;
/** Nothing uses it yet. */
export const handleRevenueEventTracking = send;

/** Reports a search with the first thing that the customer does with it; what follows isn't reported. */
export function handleSearchBehavior(
  products: Product[] | null | undefined,
  isReported: boolean,
  event: AnalyticsEventTypes,
  searchTerm?: string,
  /** Place and id of the product that was opened or added. */
  position?: number,
  productID?: string,
  searchType: SearchType = SearchType.Text,
) {
  if (isReported) return;
  const customer = customerOfEvent();
  trackAnalyticsEvent(AnalyticsEventTypes.MAIN_SEARCH_EVENT, {
    searchTerm: searchTerm || SEARCH_TERM_NOT_FOUND,
    ...customer,
    searchType,
  });
  deliveryActions().analytics.updateHasSearchBehaviourEventTriggeredAction(true);
  trackAnalyticsEvent(event, {
    searchType: SearchType.Text,
    searchTerm,
    searchResults: products?.slice(0, 50).map(({ id }) => id) ?? [],
    ...customer,
    position,
    productID,
  });
}

const SERVICE_PROVIDER_ATTRIBUTE_NAME = 'Service Provider';

/** A digital product is chosen. */
export function trackPurchaseClick(product: Product) {
  const provider = product.attributes?.find(({ name }) => name === SERVICE_PROVIDER_ATTRIBUTE_NAME);
  trackAnalyticsEvent(AnalyticsEventTypes.DIGITAL_PRODUCTS_PURCHASE_CLICK, {
    ...customerOfEvent(),
    product_name: product.displayName ?? '',
    product_id: product.id,
    account_name: provider?.value ?? '',
    price: product.price,
    quantity: 1,
  });
}

export function handleChatOpenedEventTracking(properties: { uuid: string }) {
  trackAnalyticsEvent(AnalyticsEventTypes.CHAT_OPENED, properties, { excludeInsider: true });
}

/** Actions of the screen that shows a delivered order; of no use without knowing whose. */
export function handlePeekabooEventTracking(
  event: AnalyticsEventTypes,
  properties: { UUID?: string; ExternalMemberID?: string },
) {
  if (properties.UUID && properties.ExternalMemberID) trackAnalyticsEvent(event, properties);
}

interface CreatedList {
  listName: string;
  totalProducts: number;
  productNames: string[];
  /** The products' prices together, in rands. */
  value: number;
  product_ids: string[];
  journey: CreateListJourneyType | null;
  uuid: string;
}

export function handleCreateListEventTracking(list: CreatedList) {
  trackAnalyticsEvent('create_list', {
    list_name: list.listName,
    total_products: list.totalProducts,
    product_names: list.productNames,
    revenue: list.value,
    product_ids: list.product_ids,
    journey: list.journey,
    UUID: list.uuid,
    currency: getCurrency(),
  });
}
