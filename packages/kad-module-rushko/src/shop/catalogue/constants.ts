/** Vocabulary of products, deals, filters and sorting. */

export const ProductCardVariant = { Regular: 'regular', Large: 'large' } as const;
/**
 * The union of the object's values, here 'regular' or 'large'. It follows the object, so a new
 * entry widens it without a change here.
 */
export type ProductCardVariant = (typeof ProductCardVariant)[keyof typeof ProductCardVariant];

/** Loyalty promotions that a merchandised link names. */
export const KudoSavingsPromotionTypes = {
  OffersForYou: 'offers-for-you',
  KudoSavingsBundles: 'kudo-savings-bundles',
  PricePromotions: 'price-promotions',
  BundleSpecials: 'bundle-specials',
  PromotionsOnProductsYouBuy: 'promotions-on-products-you-buy',
} as const;
export type KudoSavingsPromotionTypes = (typeof KudoSavingsPromotionTypes)[keyof typeof KudoSavingsPromotionTypes];

/** Categories under which the catalogue answers promotions. */
export const PromotionCategories = {
  ForYou: 'forYou',
  PreviouslyBought: 'previouslyBought',
  PopularKudoSavings: 'popularKudoSavings',
  BundlesKudoSavings: 'bundlesKudoSavings',
  BundlesAllMembers: 'bundlesAllMembers',
  SimplePromotions: 'simplePromotions',
} as const;
export type PromotionCategories = (typeof PromotionCategories)[keyof typeof PromotionCategories];

/**
 * The values are property names of the service's filter options. The filter groups are chosen by
 * comparing the two, so a value that differs from its property would make that group vanish.
 */
export const FacetOptionTypes = {
  BRAND: 'brandOptions',
  DEPARTMENT: 'departmentOptions',
  FACET_OPTIONS: 'facetOptions',
  SERVICE_OPTIONS: 'serviceOptions',
  MACRO_FILTER_OPTIONS: 'macroFilterOptions',
} as const;
export type FacetOptionTypes = (typeof FacetOptionTypes)[keyof typeof FacetOptionTypes];

/** Keys of filter values, and the names of their groups. */
export const SERVICE_OPTION = 'serviceOption';
/**
 * Filters with this key, like those of delivery types, stay out of the attribute facets of a
 * request.
 */
export const MACRO_FILTER_OPTION = 'macroFilterOption';
export const BRAND = 'brand';
export const DEPARTMENT = 'department';
/**
 * The name of a group, not the key of its values, which is `SERVICE_OPTION`. The group is also
 * found again by this name.
 */
export const DELIVERY_TYPE = 'Delivery Type';
export const DESTINATIONS = 'Destinations';

/** In the order of the sort sheet. */
export const SortOptionTypes = {
  MyRegulars: 'My Regulars',
  BestSellers: 'Best Sellers',
  LastPurchased: 'Last Purchased',
  NameAZ: 'Name (A-Z)',
  NameZA: 'Name (Z-A)',
  PriceLowestFirst: 'Price (Lowest First)',
  PriceHighestFirst: 'Price (Highest First)',
} as const;
/**
 * Holds the labels, such as 'Name (A-Z)', not the property names.
 */
export type SortOptionTypes = (typeof SortOptionTypes)[keyof typeof SortOptionTypes];
