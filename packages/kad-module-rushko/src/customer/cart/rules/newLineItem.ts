import type { WeightRange } from 'kad-contracts/catalogue';
import type { LineItem } from 'kad-contracts/orders';
import { DEFAULT_PRICE_FACTOR } from '../../../constants';
import type { serviceOptionId } from '../../../serviceOptions';
import { determinePriceByUnitOfMeasure } from '../../../shop/catalogue/prices';
import type { Product } from '../../../shop/catalogue/product';

interface NewLine {
  product: Product;
  quantity?: number;
  selectedWeightRange?: WeightRange | null;
  serviceOptionId?: serviceOptionId;
  addToBasketType?: string;
  addToBasketJourney?: string;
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
    addToBasketType: line.addToBasketType,
    addToBasketJourney: line.addToBasketJourney,
    missionName: line.componentName ?? '',
    missionType: line.componentTypeName ?? '',
  };
}

export interface LineChange
  extends Pick<NewLine, 'product' | 'selectedWeightRange' | 'addToBasketType' | 'addToBasketJourney'> {
  existingLineItem?: LineItem | null;
  /** The line's new total, not a step; 0 removes the line. */
  quantity: number;
  lineItemServiceOptionId?: serviceOptionId;
}

export function getOrCreateLineItem({ existingLineItem, lineItemServiceOptionId, ...change }: LineChange): LineItem {
  if (!existingLineItem) return createLineItem({ ...change, serviceOptionId: lineItemServiceOptionId });
  return {
    ...existingLineItem,
    quantity: change.quantity,
    serviceOptionId: lineItemServiceOptionId ?? existingLineItem.serviceOptionId,
    isSponsoredProduct: change.product.isSponsored ?? existingLineItem.isSponsoredProduct ?? false,
  };
}

/** 24 hexadecimal digits: the time in seconds, then random ones. It has to be unique, not secret. */
function newObjectId(): string {
  const seconds = Math.floor(Date.now() / 1000).toString(16);
  const random = Array.from({ length: 16 }, () => Math.floor(Math.random() * 16).toString(16));
  return seconds.padStart(8, '0') + random.join('');
}
