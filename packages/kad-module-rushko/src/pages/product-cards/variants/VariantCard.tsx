import { useOpenPDP } from '../../../shop/catalogue/openPDP';
import type { Product } from '../../../shop/catalogue/product';
import { viewBonusBuyDetail } from '../../../shop/catalogue/viewBonusBuyDetail';
import { useActiveCard } from '../../../ui/activeProduct';
import { CardBody } from '../card/CardBody';
import { ProductCardQuantitySetter } from '../card/QuantitySetter';
import { useQuickAdd } from '../card/useQuickAdd';

const JOURNEY = 'page_variantSelectionScreen_view_all';

interface VariantCardProps {
  variant: Product;
  /** Closes the chooser, before another page opens. */
  onLeave: () => void;
  amendOrderGroupId?: string;
  trackSelectedMacroFilters?: boolean;
}

/** One variant in the chooser. A press selects it, which opens its stepper. */
export function VariantCard({ variant, onLeave, amendOrderGroupId, trackSelectedMacroFilters }: VariantCardProps) {
  const openPDP = useOpenPDP();
  const { activate } = useActiveCard(variant.id);
  // Here a variant stands for itself: the stock and the quantities of its siblings don't count.
  const product = { ...variant, displayVariants: undefined, isVariantStockAvailable: undefined };

  const quickAdd = useQuickAdd(product, {
    addToBasketJourney: JOURNEY,
    amendOrderGroupId,
    trackSelectedMacroFilters,
    onBeforeDigitalPurchase: onLeave,
    openProductPage() {
      onLeave();
      openPDP({ product: variant, orderGroupId: amendOrderGroupId, previousJourney: JOURNEY });
    },
  });
  const increase = () => quickAdd.increase();

  function decrease() {
    quickAdd.decrease(product);
    activate();
  }

  function openDeal() {
    onLeave();
    viewBonusBuyDetail(variant, amendOrderGroupId);
  }

  return (
    <CardBody
      product={product}
      quantity={quickAdd.quantity}
      amendOrderGroupId={amendOrderGroupId}
      width="100%"
      hideFlags
      pricesByKilogram
      action={
        <ProductCardQuantitySetter
          product={product}
          quantity={quickAdd.quantity}
          isActive={quickAdd.isActive && quickAdd.isAvailable}
          disableAdd={!quickAdd.isAvailable}
          setActive={quickAdd.openStepper}
          onQuickAddPress={increase}
          onIncreasePress={increase}
          onDecreasePress={decrease}
        />
      }
      onPress={activate}
      onDealPress={openDeal}
      onAccessibilityIncrease={quickAdd.isAdjustable ? increase : undefined}
      onAccessibilityDecrease={quickAdd.isAdjustable ? decrease : undefined}
    />
  );
}
