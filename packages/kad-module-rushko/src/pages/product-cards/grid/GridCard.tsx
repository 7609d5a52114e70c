import { AnalyticsEventTypes, SEARCH_TERM_NOT_FOUND } from '../../../analytics/constants';
import { customerOfEvent } from '../../../analytics/identity';
import { toggleListItem, useIsListItem } from '../../../customer/lists/listItems';
import { showOrderChange } from '../../../customer/orders/amendment/showOrderChange';
import { getIsSelectedBackup } from '../../../shop/catalogue/backupChoice';
import { useOpenPDP } from '../../../shop/catalogue/openPDP';
import {
  checkProductAvailability,
  getProductDisplayName,
  hasVariants,
  type Product,
} from '../../../shop/catalogue/product';
import { handleSearchEventTracking } from '../../../shop/catalogue/screenEvents';
import { reportSponsoredClick } from '../../../shop/catalogue/sponsored';
import { RadioButton } from '../../../ui/controls/RadioButton';
import { CardBody } from '../card/CardBody';
import { GRID_PRICE_SIZES } from '../card/cardSizes';
import type { OpenSheet } from '../card/ProductSheets';
import { ProductCardQuantitySetter } from '../card/QuantitySetter';
import { useQuickAdd } from '../card/useQuickAdd';

/** What a screen decides for all cards of its grid. */
export interface GridOptions {
  addToBasketJourney?: string;
  /** The part of a merchandised page that led here. */
  component?: { name?: string; backgroundColor?: string | null };
  searchTerm?: string;
  /** Plus and minus then change this placed order, not the basket. */
  amendOrderGroupId?: string;
  trackSelectedMacroFilters?: boolean;
  /** A radio button in place of the stepper. */
  isRadio?: boolean;
  /** A press puts the product on the shopping list that is being made, or takes it off. */
  isMyListAddProduct?: boolean;
  isEditMyList?: boolean;
  isViewMyList?: boolean;
  /** A press chooses the product as the backup of `originalProduct`. */
  isBackupSearch?: boolean;
  originalProduct?: Product;
  selectBackup?: (backup: Product) => void;
}

interface GridCardProps extends GridOptions {
  item: Product;
  position: number;
  onOpenSheet: (sheet: OpenSheet) => void;
  /** Any press on the card or its radio button. */
  onTouched: () => void;
  onSearchBehaviour: (event: AnalyticsEventTypes, product: Product) => void;
}

export function GridCard({ item, position, onOpenSheet, onTouched, onSearchBehaviour, ...grid }: GridCardProps) {
  const { addToBasketJourney, searchTerm, amendOrderGroupId, trackSelectedMacroFilters } = grid;
  const { isRadio, isMyListAddProduct, isBackupSearch, originalProduct, selectBackup } = grid;
  const product = { ...item, position };
  const openPDP = useOpenPDP();
  const isListItem = useIsListItem(product.id);
  const isChecked = isBackupSearch ? getIsSelectedBackup(originalProduct, product) : isListItem;

  const openProductPage = () =>
    openPDP({
      product,
      orderGroupId: amendOrderGroupId,
      trackSelectedMacroFilters,
      previousJourney: addToBasketJourney,
      trackingSearchTerm: searchTerm,
      componentDisplayName: grid.component?.name,
    });

  const quickAdd = useQuickAdd(product, {
    addToBasketJourney,
    amendOrderGroupId,
    trackSelectedMacroFilters,
    trackingSearchTerm: searchTerm,
    keepsSelectedRange: true,
    openProductPage,
    openVariantChooser: () => onOpenSheet({ kind: 'variants', product }),
  });
  const increase = () => quickAdd.increase();

  function addFirst() {
    if (!hasVariants(product)) onSearchBehaviour(AnalyticsEventTypes.SEARCH_BEHAVIOUR_QUICK_ADD, product);
    if (increase() === 'add' && amendOrderGroupId) showOrderChange('New product added');
  }

  function decrease() {
    if (quickAdd.decrease(product) === 0 && amendOrderGroupId) showOrderChange('Product removed');
  }

  function select() {
    onTouched();
    if (isBackupSearch && selectBackup) {
      trackBackupSearch(originalProduct, searchTerm);
      selectBackup(product);
    } else if (isMyListAddProduct) {
      toggleListItem(product, grid.isEditMyList);
    }
  }

  function press() {
    reportSponsoredClick(product);
    if (isBackupSearch || isMyListAddProduct) return select();
    onTouched();
    onSearchBehaviour(AnalyticsEventTypes.SEARCH_BEHAVIOUR_PDP_CLICK, product);
    openProductPage();
  }

  const radio = (isMyListAddProduct || checkProductAvailability(product, isBackupSearch)) && (
    <RadioButton
      size={24}
      isChecked={isChecked}
      accessibilityLabel={`Select ${getProductDisplayName(product)}`}
      onPress={select}
    />
  );
  const stepper = (
    <ProductCardQuantitySetter
      product={product}
      quantity={quickAdd.quantity}
      isActive={quickAdd.isActive}
      disableAdd={!quickAdd.isAvailable}
      setActive={quickAdd.openStepper}
      onQuickAddPress={addFirst}
      onIncreasePress={increase}
      onDecreasePress={decrease}
    />
  );
  const isAdjustable = quickAdd.isAdjustable && !isRadio;

  return (
    <CardBody
      product={product}
      quantity={quickAdd.quantity}
      amendOrderGroupId={amendOrderGroupId}
      isBackupSearch={isBackupSearch}
      width="100%"
      priceSizes={GRID_PRICE_SIZES}
      backgroundColor={grid.component?.backgroundColor || undefined}
      action={isRadio ? radio : stepper}
      showOverlay={quickAdd.isActive}
      onPressOverlay={quickAdd.closeStepper}
      onPress={press}
      onLongPress={grid.isViewMyList || grid.isEditMyList ? undefined : () => onOpenSheet({ kind: 'actions', product })}
      onAccessibilityIncrease={isAdjustable ? increase : undefined}
      onAccessibilityDecrease={isAdjustable ? decrease : undefined}
    />
  );
}

function trackBackupSearch(original: Product | undefined, searchTerm?: string) {
  handleSearchEventTracking(AnalyticsEventTypes.BACKUP_SEARCH, {
    uuid: customerOfEvent().uuid,
    productID: original?.id,
    productName: original?.name,
    price: original?.price,
    searchTerm: searchTerm || SEARCH_TERM_NOT_FOUND,
  });
}
