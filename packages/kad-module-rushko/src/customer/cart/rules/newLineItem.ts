/*
 * Builds the cart line for a product, or carries an existing line over to a new quantity, without
 * waiting for the server. Both paths end in getOrCreateLineItem and share shelfDiscounts, so the
 * offer on the card is worked out the same way for new and changed lines.
 */
import type { WeightRange } from 'kad-contracts/catalogue';
import type { LineItem, TriggeredDiscount } from 'kad-contracts/orders';
import { DEFAULT_PRICE_FACTOR } from '../../../constants';
import type { serviceOptionId } from '../../../serviceOptions';
import { determinePriceByUnitOfMeasure, getBonusBuyPrice } from '../../../shop/catalogue/prices';
import type { Product } from '../../../shop/catalogue/product';
import { withQuantity } from '../openChanges';

interface NewLine {
  product: Product;
  quantity?: number;
  selectedWeightRange?: WeightRange | null;
  serviceOptionId?: serviceOptionId;
  addToBasketType?: string;
  addToBasketJourney?: string;
  /**
   * These two end up as the line's missionName and missionType, empty strings when absent.
   */
  componentName?: string;
  componentTypeName?: string;
}

export function createLineItem({ product, quantity = 1, selectedWeightRange, ...line }: NewLine): LineItem {
  return {
    id: newObjectId(),
    productId: product.id,
    storeId: product.storeId,
    serviceOptionId: line.serviceOptionId ?? product.serviceOptionId,
    quantity,
    selectedWeightRange,
    price: Math.round(determinePriceByUnitOfMeasure(product, selectedWeightRange ?? undefined) * DEFAULT_PRICE_FACTOR),
    priceFactor: DEFAULT_PRICE_FACTOR,
    previousPrice: 0,
    status: 'available',
    ranged: true,
    isStockAvailable: product.isStockAvailable,
    requiresOver18: product.requiresOver18 ?? false,
    hasAlcohol: product.hasAlcohol ?? false,
    isSponsoredProduct: product.isSponsored ?? false,
    instruction: '',
    specialInstruction: '',
    replacementPreferenceId: '',
    triggeredDiscounts: shelfDiscounts(product, quantity),
    addToBasketType: line.addToBasketType,
    addToBasketJourney: line.addToBasketJourney,
    missionName: line.componentName ?? '',
    missionType: line.componentTypeName ?? '',
  };
}

/** What the offer on the product's card takes off, until the server has worked it out. A weight's price has it already. */
function shelfDiscounts(product: Product, quantity: number): TriggeredDiscount[] {
  const { bonusBuy, price, variableWeightOptions } = product;
  // Without an offer price the difference is 0, so no discount is made. With a price of 30, an
  // offer of 25 and a quantity of 2, the discount is 10 times DEFAULT_PRICE_FACTOR.
  const off = price - (getBonusBuyPrice(product) ?? price);
  if (!bonusBuy || off <= 0 || variableWeightOptions?.length) return [];
  // Floating-point noise would turn half a cent the wrong way.
  const discountAmount = Math.round(Number((off * DEFAULT_PRICE_FACTOR * quantity).toFixed(6)));
  // The offer's id is kept because getOrCreateLineItem uses it to find the discount to replace.
  return [{ id: bonusBuy.id, discountAmount, discountType: bonusBuy.discountType?.code }];
}

export interface LineChange
  extends Pick<NewLine, 'product' | 'selectedWeightRange' | 'addToBasketType' | 'addToBasketJourney'> {
  existingLineItem?: LineItem | null;
  /** The line's new total, not a step; 0 removes the line. */
  quantity: number;
  /**
   * When absent, a new line takes the product's delivery and an existing line keeps its own.
   */
  lineItemServiceOptionId?: serviceOptionId;
}

/**
 * For an existing line, the weight range and the addToBasket values of the change are not used;
 * they count only when a line is created.
 */
export function getOrCreateLineItem({ existingLineItem, lineItemServiceOptionId, ...change }: LineChange): LineItem {
  if (!existingLineItem) return createLineItem({ ...change, serviceOptionId: lineItemServiceOptionId });
  const line = withQuantity(existingLineItem, change.quantity);
  // Undefined when the product has no offer, and then the line's discounts stay as they are.
  // Otherwise only the discount with the same id is replaced by the one for the new quantity;
  // others are kept, and none is added.
  const [onShelf] = shelfDiscounts(change.product, change.quantity);
  return {
    ...line,
    triggeredDiscounts: line.triggeredDiscounts?.map((each) => (each.id === onShelf?.id ? onShelf : each)),
    serviceOptionId: lineItemServiceOptionId ?? existingLineItem.serviceOptionId,
    isSponsoredProduct: change.product.isSponsored ?? existingLineItem.isSponsoredProduct ?? false,
  };
}

/** 24 hexadecimal digits: the time in seconds, then random ones. It has to be unique, not secret. */
function newObjectId(): string {
  // Seconds take eight hexadecimal digits: 1700000000 becomes 6553f100. With the 16 random digits
  // that makes 24.
  const seconds = Math.floor(Date.now() / 1000).toString(16);
  const random = Array.from({ length: 16 }, () => Math.floor(Math.random() * 16).toString(16));
  return seconds.padStart(8, '0') + random.join('');
}
