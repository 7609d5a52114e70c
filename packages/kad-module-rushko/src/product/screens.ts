/*
 * Declares the product pages: the parameters of their routes and a row of settings for each. The
 * product page is the one with a typed set of parameters, and the table also gives it an identity
 * worked out from them.
 */
import { lazyScreen, optionalText, type RoutesOf, type ScreenRows, unbuilt } from 'kad-engine';
import type { Product } from '../catalogue/product';
import type { MODULE_ID } from '../constants';

/** The page needs one of `product`, `productId` and `productAUoM`. */
export interface ProductDisplayRouteParams {
  product?: Product;
  productId?: string;
  productAUoM?: string;
  /** The customer is choosing this product as another one's backup. */
  isBackupSearch?: boolean;
}

/**
 * The parameters of the other four pages are left open, so the type checker won't catch a wrong
 * one.
 */
interface ProductRoutes {
  ProductDisplayScreen: ProductDisplayRouteParams;
  ProductBackupScreen: object;
  VariantSelection: object;
  ZoomImageScreen: object;
  FullVideoScreen: object;
}

declare module 'kad-engine/routes' {
  interface Routes extends RoutesOf<typeof MODULE_ID, ProductRoutes> {}
}

/**
 * Only the product page opens from outside, and only by its two ids: a whole product or the backup
 * mark has to come from within the app.
 */
export const screens: ScreenRows<ProductRoutes> = {
  ProductDisplayScreen: {
    component: lazyScreen(() => unbuilt('product/ProductDisplayScreen')),
    fromOutside: { productId: optionalText, productAUoM: optionalText },
    options: { title: 'Product Display Page', animation: 'slide_from_bottom' },
    // A product object with id "123" and a bare `productId` of "123" both give "123"; the same
    // product in a backup search gives "123 as backup", so the two uses stay apart. `productAUoM`
    // counts only when both others are missing.
    identity: ({ product, productId, productAUoM, isBackupSearch }) =>
      `${product?.id ?? productId ?? productAUoM}${isBackupSearch ? ' as backup' : ''}`,
  },
  ProductBackupScreen: {
    component: lazyScreen(() => unbuilt('product/ProductBackupScreen')),
    fromOutside: false,
    options: { title: 'Product Backup Page', animation: 'slide_from_bottom', presentation: 'transparentModal' },
  },
  VariantSelection: {
    component: lazyScreen(() => unbuilt('product/VariantSelection')),
    fromOutside: false,
    options: { title: 'Variant Selection', presentation: 'modal' },
  },
  ZoomImageScreen: {
    component: lazyScreen(() => unbuilt('product/ZoomImageScreen')),
    fromOutside: false,
    options: { animation: 'slide_from_bottom' },
  },
  FullVideoScreen: {
    component: lazyScreen(() => unbuilt('product/FullVideoScreen')),
    fromOutside: false,
    options: { orientation: 'all' },
  },
};
