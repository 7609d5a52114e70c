import type { DisplayCategory } from 'kad-contracts/catalogue';
import type { Order } from 'kad-contracts/orders';
import type { MerchandisedComponent } from 'kad-contracts/pages';
import { type APIResponse, handleApiSuccess, safeNavigate, useLoad } from 'kad-engine';
import { InView } from 'kad-ui-library';
import { type ReactNode, useId } from 'react';
import { PRODUCT_LIST_PAGE_PATH } from '../../../shop/catalogue/api';
import { toServiceOptionFilters } from '../../../shop/catalogue/filters/filterItems';
import type { ProductListParams } from '../../../shop/catalogue/filters/listParams';
import { loadProductPage } from '../../../shop/catalogue/filters/loadProductPage';
import { DEFAULT_PRODUCTS_CAROUSEL_COUNT } from '../../../shop/catalogue/merchandising';
import type { Product } from '../../../shop/catalogue/product';
import { getKudoSavingsProductIds } from '../../../shop/catalogue/promotionProducts';
import { useSponsoredCarouselImpressions } from '../../../shop/catalogue/sponsored';
import { deliveryState } from '../../../store';
import { SectionHeader } from '../../../ui/SectionHeader';
import type { DepartmentDisplayCategory } from '../../search/screens';
import { CardRow } from './CardRow';

interface ProductCarouselProps {
  productFilterId?: string;
  productListId?: string;
  productIds?: string[];
  displayCategory?: DisplayCategory;
  /** One of `KudoSavingsPromotionTypes`: its products, in place of `productIds`. */
  kudoSavingsPromotion?: string;
  numberOfComponentsToShow?: number;
  /** Laid over the request. */
  additionalFilterParams?: ProductListParams;
  setWeightRange?: (products: Product[]) => Product[];
  carouselHeading?: string;
  addToBasketJourney?: string;
  component?: MerchandisedComponent;
  trackSelectedMacroFilters?: boolean;
  isInMyShopTab?: boolean;
  isDepartmentPage?: boolean;
  /** These two are for the list behind "View All". */
  order?: Order;
  departmentDisplayCategory?: DepartmentDisplayCategory;
  /** Shown while it loads. */
  placeholder?: ReactNode;
  /** A rail that fails draws nothing: it is for the page to say so. */
  onLoadFailed?: () => void;
}

/** A rail that loads its own products, once: to load it again, mount it anew. */
export function ProductCarousel(rail: ProductCarouselProps) {
  const { data: products = [], isLoading } = useLoad(['rail', useId()], ({ signal }) => loadProducts(rail, signal), {
    onFailure: rail.onLoadFailed,
  });
  const { onVisibilityChange } = useSponsoredCarouselImpressions(products);
  if (!products.length) return isLoading ? rail.placeholder : null;

  return (
    <>
      <SectionHeader
        viewAll
        heading={rail.carouselHeading}
        fontColor={rail.component?.displayNameFontColor}
        onViewAllPress={() => openList(rail, products)}
      />
      <InView share={0.55} onChange={onVisibilityChange}>
        <CardRow
          products={products}
          component={rail.component}
          addToBasketJourney={rail.addToBasketJourney}
          isInMyShopTab={rail.isInMyShopTab}
          trackSelectedMacroFilters={rail.trackSelectedMacroFilters}
        />
      </InView>
    </>
  );
}

function getProductIds({ kudoSavingsPromotion, productIds }: ProductCarouselProps) {
  if (!kudoSavingsPromotion) return productIds;
  const { promotions, storeContexts } = deliveryState().catalogue;
  return getKudoSavingsProductIds(promotions, kudoSavingsPromotion, storeContexts) ?? undefined;
}

async function loadProducts(rail: ProductCarouselProps, signal: AbortSignal): Promise<APIResponse<Product[]>> {
  const { productFilterId, productListId, displayCategory, kudoSavingsPromotion } = rail;
  const limit = rail.numberOfComponentsToShow || DEFAULT_PRODUCTS_CAROUSEL_COUNT;
  const productIds = kudoSavingsPromotion ? getProductIds(rail)?.slice(0, limit) : rail.productIds;
  if (kudoSavingsPromotion && !productIds?.length) return handleApiSuccess([]);

  const response = await loadProductPage(
    {
      productFilterId,
      productListId,
      productIds,
      displayCategory,
      selectedFilters: rail.isInMyShopTab ? [] : toServiceOptionFilters(deliveryState().catalogue.serviceOptions),
      limit,
      url: productFilterId || productListId || displayCategory ? PRODUCT_LIST_PAGE_PATH : undefined,
      isCarousel: true,
      ...rail.additionalFilterParams,
    },
    { signal },
  );
  if (!response.ok) return response;
  const { products } = response.result;
  return handleApiSuccess(rail.setWeightRange?.(products) ?? products);
}

function openList(rail: ProductCarouselProps, loaded: Product[]) {
  const { component, displayCategory, isDepartmentPage, isInMyShopTab, addToBasketJourney: journey } = rail;
  const givenIds = getProductIds(rail);
  const productIds = isInMyShopTab || givenIds?.length ? givenIds : loaded.map(({ id }) => id);
  const params = {
    productFilterId: rail.productFilterId,
    productListId: rail.productListId,
    productIds: displayCategory ? undefined : productIds,
    displayCategory,
    addToBasketJourney: isDepartmentPage || !(component || displayCategory) ? journey : `${journey}_view_all`,
    component,
    isInMyShopTab,
    order: rail.order,
    previousPageName: 'DepartmentPagesScreen',
    departmentDisplayCategory: rail.departmentDisplayCategory,
    macroFilterIds: component?.macroFilterIds ?? [],
  };
  if (isDepartmentPage) safeNavigate('kad-module-rushko-ProductListScreenDiscoverTab', params);
  else if (isInMyShopTab) safeNavigate('kad-module-rushko-RapidReorderProductListScreen', params);
  else safeNavigate('kad-module-rushko-ProductListScreen', params);
}
