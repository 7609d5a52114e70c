/** Sizes in which pictures are asked for and drawn. */

export const PRODUCT_CARD_WIDTH = 156;
export const PRODUCT_CARD_HEIGHT = 156;
export const LARGE_PRODUCT_CARD_WIDTH = 540;
export const LARGE_PRODUCT_CARD_HEIGHT = 540;
export const CART_PRODUCT_WIDTH = 92;
export const CART_PRODUCT_HEIGHT = 92;
export const PDP_WIDTH = 500;
export const PDP_HEIGHT = 500;
export const PDP_SWIPER_SIZE = 220;
export const PDP_IMAGE_SECTION_MIN_HEIGHT = 230;

/** Room below a screen on phones that report no safe area there. Nothing uses it yet. */
export const ANDROID_NAV_BAR_FALLBACK_HEIGHT = 48;
