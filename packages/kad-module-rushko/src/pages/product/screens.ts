import type { StoreContext, WeightRange } from 'kad-contracts/catalogue';
import type { Order, OrderItem } from 'kad-contracts/orders';
import { lazyScreen, optionalText, type RoutesOf, type ScreenRows } from 'kad-engine';
import type { MODULE_ID } from '../../constants';
import type { Product } from '../../shop/catalogue/product';
import type { PDPMediaItem } from './media/productMedia';

/** The page needs one of `product`, `productId` and `productAUoM`. */
export interface ProductDisplayRouteParams {
  product?: Product;
  productId?: string;
  productAUoM?: string;
  /** The customer is choosing this product as another one's backup. */
  isBackupSearch?: boolean;
  /** The product that needs the backup. */
  originalProduct?: Product;
  selectedWeightRange?: WeightRange | null;
  /** The page changes this placed order, not the basket. */
  orderGroupId?: string;
  onClose?: (product: Product) => void;
  /** Where a backup choice began. */
  previousScreen?: string;
  // For analytics: how the customer came to the product.
  previousJourney?: string;
  componentDisplayName?: string;
  componentTypeId?: string;
  screenId?: string;
  componentId?: string;
  addToBasketPosition?: number;
  trackSponsored?: boolean;
  trackingSearchTerm?: string;
  trackSelectedMacroFilters?: boolean;
}

export interface ProductBackupRouteParams {
  /** The product that needs a backup. */
  product: Product;
  previousScreen?: string;
  /** Only suggestions of this way of delivery are offered. */
  currentServiceOption?: string;
  /** For an order that is being picked: the store hears of the choice too. */
  order?: Order;
  orderItem?: OrderItem;
  orderStoreContext?: StoreContext[];
  /** What the customer picked in the backup search or on a product page. */
  backupFromSearch?: Product;
  selectedWeightRange?: WeightRange;
}

export interface BackupSearchRouteParams
  extends Pick<ProductBackupRouteParams, 'previousScreen' | 'orderStoreContext'> {
  originalProduct: Product;
}

interface ProductRoutes {
  ProductDisplayScreen: ProductDisplayRouteParams;
  ProductBackupScreen: ProductBackupRouteParams;
  BackupSearchScreen: BackupSearchRouteParams;
  VariantSelection: undefined;
  ZoomImageScreen: { productMedia?: PDPMediaItem[]; initialMediaIndex?: number };
  FullVideoScreen: { videoUrl?: string };
}

declare module 'kad-engine/routes' {
  interface Routes extends RoutesOf<typeof MODULE_ID, ProductRoutes> {}
}

export const screens: ScreenRows<ProductRoutes> = {
  ProductDisplayScreen: {
    component: lazyScreen(async () => (await import('./page/ProductDisplayScreen')).ProductDisplayScreen),
    fromOutside: { productId: optionalText, productAUoM: optionalText },
    options: { title: 'Product Display Page', animation: 'slide_from_bottom' },
    identity: ({ product, productId, productAUoM, isBackupSearch }) =>
      `${product?.id ?? productId ?? productAUoM}${isBackupSearch ? ' as backup' : ''}`,
    isPreloaded: true,
  },
  ProductBackupScreen: {
    component: lazyScreen(async () => (await import('./backup/ProductBackupScreen')).ProductBackupScreen),
    fromOutside: false,
    options: { title: 'Product Backup Page', animation: 'slide_from_bottom', presentation: 'transparentModal' },
    identity: ({ product }) => product.id,
    isForm: true,
  },
  BackupSearchScreen: {
    component: lazyScreen(async () => (await import('./backup/BackupSearchScreen')).BackupSearchScreen),
    fromOutside: false,
  },
  VariantSelection: {
    component: lazyScreen(async () => (await import('./VariantSelection')).VariantSelection),
    fromOutside: false,
    options: { title: 'Variant Selection', presentation: 'modal' },
  },
  ZoomImageScreen: {
    component: lazyScreen(async () => (await import('./media/ZoomImageScreen')).ZoomImageScreen),
    fromOutside: false,
    options: { animation: 'slide_from_bottom' },
  },
  FullVideoScreen: {
    component: lazyScreen(async () => (await import('./media/FullVideoScreen')).FullVideoScreen),
    fromOutside: false,
  },
};
