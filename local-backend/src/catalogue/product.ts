import type { ProductResponseItem, WeightRange } from 'kad-contracts/catalogue';
import type { ServiceOption } from 'kad-contracts/common';
import type { Look } from './pictures/look';

/** A product as the retailer keeps it. What one store makes of it is its `Offer`. */
export interface Product {
  id: string;
  /** Brand, title and size. */
  name: string;
  brand: string;
  title: string;
  /** Such as "500 g", "6 Pack" or "Per Kg". */
  size?: string;
  /** What the shop says about everything on its shelf. */
  description: string;
  imageId: string;
  look: Look;
  /** Whole cents, before any promotion; for weighed products the price of a kilogram. Charge by `priceAt`. */
  price: number;
  promotionPrice?: number;
  johannesburg: { price?: number; isRanged: boolean };
  department: string;
  category: string;
  /** The third level, where the category has one. */
  kind?: string;
  /** The ids of department, category and kind. */
  categoryIds: string[];
  /** Products of one family are each other's display variants. */
  family?: string;
  barcode: string;
  articleNumber: string;
  serviceOptionId: ServiceOption;
  /** The most that one customer may buy, by any delivery. */
  limit?: number;
  weights?: WeightRange[];
  dealIds: string[];
  dietary: string[];
  stockOnHand: number;
  isRanged: boolean;
  /** Found by its id only, never in a search or on a shelf. */
  isBehindCounter: boolean;
  /** Listed only for customers who have chosen Hyper, or groceries would be lost among large packs. */
  isBulk: boolean;
  hasAlcohol: boolean;
  needsTvLicence: boolean;
  isVitalityProduct: boolean;
  /** How many orders hold it, over all customers. */
  sold: number;
  /** Fields of the catalogue's answer that only a few products have. */
  particulars: Partial<ProductResponseItem>;
}

export const categoryId = (name: string) =>
  name
    .toLowerCase()
    .replace(/[^a-z]+/g, '-')
    .replace(/-$/, '');

export const unitOfMeasure = ({ weights }: Product) => (weights ? 'KG' : 'EA');

/** Only script medicine has one. */
export const scriptItemReferenceOf = ({ isBehindCounter, articleNumber }: Product) =>
  isBehindCounter ? `SIR${articleNumber}` : undefined;
