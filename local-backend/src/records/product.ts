import type { ServiceOption } from './store';

export interface WeightRange {
  minimumValue: number;
  maximumValue: number;
}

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

export interface Deal {
  id: string;
  name: string;
  shortDescription: string;
  longDescription: string;
  discountType: { code: 'other' | 'percentage' | 'fixed_discount' | 'amount' };
  discountValue: number;
  memberType: { code: 'all' | 'fox_members' | 'particular_members' | 'non_members' };
  offerType: { code: 'for_you' | 'targeted_offers' | 'non_members' };
  channelIndicator: 'Store Only' | 'Online Only' | 'Store and Online';
}
