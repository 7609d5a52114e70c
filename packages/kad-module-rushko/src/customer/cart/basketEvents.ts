import type { DeliveryCart } from 'kad-contracts/orders';
import { trackAnalyticsEvent } from 'kad-engine';
import {
  type AddToBasketType,
  AnalyticsEventTypes,
  NO_COMPONENT_NAME_FOUND,
  NO_COMPONENT_TYPE_FOUND,
  NO_JOURNEY_FOUND,
} from '../../analytics/constants';
import { customerOfEvent, getCurrency } from '../../analytics/identity';
import { DEFAULT_PRICE_FACTOR } from '../../constants';
import { serviceOptionId } from '../../serviceOptions';
import { getLineItemsProductIds } from '../../shop/catalogue/items';
import { deliveryState } from '../../store';
import { getBasketSize } from './lineItems';

/** One product of an addition to the basket. */
interface AddedProduct {
  id: string;
  displayName?: string | null;
  /** In rands. */
  price?: number;
  productQuantityAdded: number;
}

function getTotalProductQuantityAddedToBasket(products?: AddedProduct[] | null): number {
  return (products ?? []).reduce((sum, { productQuantityAdded }) => sum + productQuantityAdded, 0);
}

/** In rands. */
function getTotalPriceAddedToBasket(products?: AddedProduct[] | null): number {
  const cents = (products ?? []).reduce(
    (sum, { price, productQuantityAdded }) =>
      sum + Math.round((price ?? 0) * DEFAULT_PRICE_FACTOR) * productQuantityAdded,
    0,
  );
  return cents / DEFAULT_PRICE_FACTOR;
}

type BasketEvent = Record<string, unknown> & {
  productData?: AddedProduct[];
  product_quantity_added?: number;
  revenue?: number;
};

/** Sends a change of the basket; quantity and value are those of `productData` unless they are given. */
export function handleCartsUpdateToServerEventTracking(event: AnalyticsEventTypes, properties: BasketEvent = {}) {
  trackAnalyticsEvent(event, {
    ...properties,
    currency: getCurrency(),
    product_quantity_added:
      properties.product_quantity_added ?? getTotalProductQuantityAddedToBasket(properties.productData),
    revenue: properties.revenue ?? getTotalPriceAddedToBasket(properties.productData),
  });
}

/** Where and how a change was made, for analytics. */
export interface ChangeOrigin {
  addToBasketJourney?: string;
  addToBasketType?: AddToBasketType;
  componentTypeId?: string;
  componentDisplayName?: string;
  trackingSearchTerm?: string;
  macroFilters?: string[];
  position?: number;
  /** The merchandised section. */
  screenId?: string;
  componentId?: string;
}

interface LineItemChange extends ChangeOrigin {
  fields: {
    productId: string;
    productName: string;
    serviceOption?: serviceOptionId;
    currency?: string;
    /** In rands. */
    price: number;
    productType: string | string[];
    isSponsored?: boolean;
    positionFallback?: number;
    quantityAdded: number;
    /** Below 0. */
    quantityRemoved: number;
  };
  isIncrease: boolean;
  /** Of the line after the change. */
  quantity: number;
  userUuid?: string;
  externalMemberId?: string;
}

export function trackCartLineItemChange(change: LineItemChange) {
  if (change.isIncrease) trackAddition(change);
  else trackRemoval(change);
}

const customerOf = ({ userUuid, externalMemberId }: LineItemChange) =>
  customerOfEvent({ uuid: userUuid, externalMemberId });

function trackAddition(change: LineItemChange) {
  const { fields } = change;
  handleCartsUpdateToServerEventTracking(AnalyticsEventTypes.ADD_TO_CART, {
    ...customerOf(change),
    product_added_id: fields.productId,
    product_added_name: fields.productName,
    product_quantity_added: fields.quantityAdded,
    product_total_quantity: change.quantity,
    component_type_name: change.componentTypeId || NO_COMPONENT_TYPE_FOUND,
    component_name: change.componentDisplayName || NO_COMPONENT_NAME_FOUND,
    add_to_basket_journey: change.addToBasketJourney || NO_JOURNEY_FOUND,
    add_to_basket_type: change.addToBasketType,
    service_option: fields.serviceOption,
    currency: fields.currency,
    price: fields.price,
    product_type: fields.productType,
    position: change.position ?? fields.positionFallback ?? 0,
    ...(change.screenId && { screen_id: change.screenId }),
    ...(change.componentId && { component_id: change.componentId }),
    ...(change.trackingSearchTerm && { searchTerm: change.trackingSearchTerm }),
    sponsored: fields.isSponsored,
    macro_filter: formatMacroFilterEvent(change.macroFilters).join(';') || null,
  });
}

function trackRemoval(change: LineItemChange) {
  const { fields } = change;
  const customer = customerOf(change);
  const product = { product_removed_id: fields.productId, product_removed_name: fields.productName };
  handleCartsUpdateToServerEventTracking(AnalyticsEventTypes.REMOVE_FROM_CART, {
    ...customer,
    ...product,
    product_quantity_removed: fields.quantityRemoved,
    product_total_quantity: change.quantity,
    service_option: fields.serviceOption,
    currency: fields.currency,
    price: fields.price,
    product_type: fields.productType,
  });
  handleCartsUpdateToServerEventTracking(AnalyticsEventTypes.PAYMENT_REMOVE_FROM_CART, {
    ...customer,
    ...product,
    service_option: fields.serviceOption,
    price: fields.price,
  });
}

const filterNames = new Map<string, string>([
  [serviceOptionId.SixtyMinute, '60-min'],
  [serviceOptionId.OneDay, 'Hyper'],
]);

function formatMacroFilterEvent(filters?: string[] | null): string[] {
  return (filters ?? []).map((id) => filterNames.get(id) ?? id);
}

/** A whole delivery goes out of the basket. */
export function handleCartRemoval(cartType: serviceOptionId, cart?: DeliveryCart) {
  const total = (cart?.lineItemTotals?.productTotal ?? 0) / DEFAULT_PRICE_FACTOR;
  const properties = {
    ...customerOfEvent(),
    product_ids: getLineItemsProductIds(cart?.lineItems),
    cart_total: total,
    total_number_of_products_removed: getBasketSize(cart),
    cart_type: cartType,
    revenue: total,
  };
  handleCartsUpdateToServerEventTracking(AnalyticsEventTypes.MASS_REMOVE_FROM_CART, properties);
  handleCartsUpdateToServerEventTracking(AnalyticsEventTypes.PAYMENT_MASS_REMOVE_FROM_CART, properties);
}

export function trackGoToCartViaToasty() {
  const carts = deliveryState().cart;
  trackAnalyticsEvent(AnalyticsEventTypes.GO_TO_CART_TOASTY, {
    carts: { rushkoCartID: carts?.sixtyMinCart.id, oneDayCartID: carts?.oneDayCart.id },
  });
}
