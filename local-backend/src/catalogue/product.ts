import type { BonusBuy, WeightRange } from 'kad-contracts/catalogue';
import type { ServiceOption } from 'kad-contracts/common';
import type { Stored } from '../core/stored';

/** A product as the retailer keeps it; what a store sells is made from it for each answer. */
export interface Product {
  id: string;
  name: string;
  brand: string;
  description: string;
  imageId: string;
  /** Whole cents; for weighed products the price of a kilogram. */
  price: number;
  promotionPrice?: number;
  department: string;
  category: string;
  barcode: string;
  articleNumber: string;
  serviceOptionId: ServiceOption;
  weights?: WeightRange[];
  dealIds: string[];
  isOutOfStock: boolean;
  hasAlcohol: boolean;
  isVitalityProduct: boolean;
  /** How many orders hold it, over all customers. */
  sold: number;
}

export type Deal = Stored<BonusBuy, 'discountType' | 'discountValue' | 'memberType'>;
