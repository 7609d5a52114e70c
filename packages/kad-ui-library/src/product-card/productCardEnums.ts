/**
 * Names the choices a product card offers. Each constant object has a type of the same name, the
 * union of its values, so a plain 'small' is accepted wherever `ProductCardVariant.Small` is.
 */
export const ProductCardVariant = {
  Small: 'small',
  Medium: 'medium',
  Large: 'large',
} as const;
/**
 * Relies on `as const` above; without it this would widen to `string`.
 */
export type ProductCardVariant = (typeof ProductCardVariant)[keyof typeof ProductCardVariant];

/** The badges in the card's top left corner. */
export const ProductCardBannerType = {
  KsForYou: 'ks-for-you',
  OnlineOnly: 'online-only',
  DiscoverVitality: 'disc-vitality',
  Pawlab: 'pawlab',
  Curavo: 'curavo',
} as const;
export type ProductCardBannerType = (typeof ProductCardBannerType)[keyof typeof ProductCardBannerType];

/** The tag on the product's picture. */
export const ProductTag = {
  NoUnder18: 'no-under-18',
  VariantProduct: 'variant-product',
  showMaxQuantity: 'show-max-quantity',
} as const;
export type ProductTag = (typeof ProductTag)[keyof typeof ProductTag];

export const ProductCardEnums = { ProductCardVariant, ProductCardBannerType, ProductTag };
