import { trackAnalyticsEvent } from 'kad-engine';
import { memo, type Ref, useImperativeHandle, useState } from 'react';
import { AnalyticsEventTypes } from '../../../analytics/constants';
import { customerOfEvent } from '../../../analytics/identity';
import { useMerchandisingTracker } from '../../../analytics/merchandisingTracker';
import { isWordedDeal } from '../../../shop/catalogue/bonusBuy';
import { visitListingPage } from '../../../shop/catalogue/marketing';
import { useOpenPDP } from '../../../shop/catalogue/openPDP';
import { getProductDisplayName, type Product } from '../../../shop/catalogue/product';
import { reportSponsoredClick } from '../../../shop/catalogue/sponsored';
import { viewBonusBuyDetail } from '../../../shop/catalogue/viewBonusBuyDetail';
import { CardBody } from './CardBody';
import type { CardLook } from './cardBodyProps';
import { type OpenSheet, ProductSheets } from './ProductSheets';
import { ProductCardQuantitySetter } from './QuantitySetter';
import { type AddOrigin, type QuickAddVerdict, useQuickAdd } from './useQuickAdd';

export interface ProductCardHandle {
  increaseQuantity(skipLimitTest?: boolean, origin?: AddOrigin): void;
  /** Of the card's own product, unless another is given. */
  decreaseQuantity(product?: Product): void;
  /** What `increaseQuantity` would do. It adds nothing and opens nothing, but shows the toast of a limit. */
  canQuickAdd(): QuickAddVerdict;
  /** Of the line that `increaseQuantity` changes. */
  getQuantity(): number;
  /** As a press does. */
  openProduct(): void;
}

/** The part of a merchandised page, or the place, in which a card stands. */
interface CardSource {
  id?: string;
  screenId?: string;
  componentTypeId?: string;
  displayName?: string | null;
  backgroundColor?: string | null;
}

export interface ProductCardProps
  extends Omit<CardLook, 'backgroundColor' | 'hideFlags' | 'priceSizes' | 'pricesByKilogram'> {
  ref?: Ref<ProductCardHandle>;
  product: Product;
  component?: CardSource;
  addToBasketJourney?: string;
  addToBasketPosition?: number;
  /** There a weighed product is added with its `selectedWeightRange`. */
  isInMyShopTab?: boolean;
  hideQuantitySetter?: boolean;
  disableLongPress?: boolean;
  /** Asked at each press: in a browser, a drag that carries the card along ends with one. */
  ignoresPress?: () => boolean;
  /** Before the product page opens. */
  onPress?: () => void;
  /** When the product page closes. */
  onClose?: (product: Product) => void;
  amendOrderGroupId?: string;
  trackSelectedMacroFilters?: boolean;
}

/** One product in a rail, with quick add. It reads its own quantity from the basket. */
function ProductCard({ ref, product, component, ignoresPress, onPress, onClose, ...props }: ProductCardProps) {
  const { addToBasketJourney, addToBasketPosition, amendOrderGroupId, trackSelectedMacroFilters } = props;
  const openPDP = useOpenPDP();
  const section = useMerchandisingTracker();
  const [sheet, setSheet] = useState<OpenSheet>();

  const source = {
    componentTypeId: component?.componentTypeId,
    componentDisplayName: component?.displayName ?? undefined,
  };
  const page = { ...source, product, previousJourney: addToBasketJourney, orderGroupId: amendOrderGroupId };
  const quickAdd = useQuickAdd(product, {
    ...source,
    addToBasketJourney,
    amendOrderGroupId,
    trackSelectedMacroFilters,
    keepsSelectedRange: props.isInMyShopTab,
    openProductPage: () => openPDP({ ...page, addToBasketPosition, trackSelectedMacroFilters }),
    openVariantChooser: () => setSheet({ kind: 'variants', product }),
  });
  const increase = () => quickAdd.increase();
  const decrease = () => quickAdd.decrease(product);

  function openProduct() {
    trackContentView(product, component);
    onPress?.();
    reportSponsoredClick(product);
    visitListingPage([
      source.componentTypeId || '-',
      source.componentDisplayName || '-',
      ...(product.displayCategories ?? []),
    ]);
    openPDP({ ...page, onClose, trackSelectedMacroFilters });
  }

  function openDeal() {
    if (isWordedDeal(product.bonusBuy)) viewBonusBuyDetail(product, amendOrderGroupId, section);
    else openPDP(page);
  }

  useImperativeHandle(ref, () => ({
    increaseQuantity: (_skipLimitTest, origin) => quickAdd.increase(origin),
    decreaseQuantity: (other) => quickAdd.decrease(other ?? product),
    canQuickAdd: quickAdd.canQuickAdd,
    getQuantity: quickAdd.getQuantity,
    openProduct,
  }));

  return (
    <>
      <CardBody
        {...props}
        product={product}
        quantity={quickAdd.quantity}
        backgroundColor={component?.backgroundColor || undefined}
        action={
          !props.hideQuantitySetter && (
            <ProductCardQuantitySetter
              product={product}
              quantity={quickAdd.quantity}
              isActive={quickAdd.isActive}
              disableAdd={!quickAdd.isAvailable}
              setActive={quickAdd.openStepper}
              onQuickAddPress={increase}
              onIncreasePress={increase}
              onDecreasePress={decrease}
            />
          )
        }
        showOverlay={quickAdd.isActive}
        onPressOverlay={quickAdd.closeStepper}
        onPress={() => ignoresPress?.() || openProduct()}
        onLongPress={props.disableLongPress ? undefined : () => setSheet({ kind: 'actions', product })}
        onDealPress={() => ignoresPress?.() || openDeal()}
        onAccessibilityIncrease={quickAdd.isAdjustable ? increase : undefined}
        onAccessibilityDecrease={quickAdd.isAdjustable ? decrease : undefined}
      />
      <ProductSheets
        sheet={sheet}
        onChange={setSheet}
        amendOrderGroupId={amendOrderGroupId}
        trackSelectedMacroFilters={trackSelectedMacroFilters}
      />
    </>
  );
}

function trackContentView(product: Product, component?: CardSource) {
  trackAnalyticsEvent(AnalyticsEventTypes.CONTENT_VIEW, {
    uuid: customerOfEvent().uuid,
    content_id: component?.componentTypeId ?? '',
    content_type: component?.displayName ?? '',
    content_name: getProductDisplayName(product),
    content_department: product.displayCategories?.[0] ?? '',
    component_id: component?.id ?? '',
    screen_id: component?.screenId ?? '',
    price: product.price || 0,
    product_id: product.id,
  });
}

/** What differs between stores, and so between two records of one product. */
const storeFields = [
  'storeId',
  'price',
  'serviceOptionId',
  'isStockAvailable',
  'isVariantStockAvailable',
  'ranged',
  'active',
] as const;

const isSameOffer = (before: Product, after: Product) =>
  before.id === after.id &&
  before.bonusBuy?.id === after.bonusBuy?.id &&
  storeFields.every((field) => before[field] === after[field]);

/** Each load brings new records of the same products. */
function showsTheSame({ product: before, ...props }: ProductCardProps, { product: after, ...next }: ProductCardProps) {
  const names = Object.keys({ ...props, ...next }) as (keyof typeof props)[];
  return isSameOffer(before, after) && names.every((name) => props[name] === next[name]);
}

export const MemoizedProductCard = memo(ProductCard, showsTheSame);
