import type { ScriptProduct } from 'kad-contracts/pharmacy';
import { Fonts, ProductCard, ProductCardEnums, QuantitySetter, theme } from 'kad-ui-library';
import { useState } from 'react';
import { PRODUCT_CARD_HEIGHT, PRODUCT_CARD_WIDTH } from '../../constants';
import { useShownQuantity } from '../basket/quantities';
import {
  buildMedicationImageUrl,
  getMedicationPill,
  getMedicationTag,
  maxAllowedQuantityOf,
  toRands,
} from './medication';

const { colors } = theme;

const TAG_COLORS = {
  status: { foregroundColor: colors.greyLighter, backgroundColor: colors.skyLighter },
  repeat: { foregroundColor: colors.curavoTeal, backgroundColor: colors.curavoTealTint },
};

interface MedicationProductCardProps {
  item: ScriptProduct;
  onQuantityChange: (line: ScriptProduct, quantity: number) => void;
}

export function MedicationProductCard({ item, onQuantityChange }: MedicationProductCardProps) {
  const quantity = useShownQuantity(item.productID);
  const [isActive, setIsActive] = useState(false);
  const maxAllowedQuantity = maxAllowedQuantityOf(item);
  const tag = getMedicationTag(item);
  const pill = getMedicationPill(item);
  const pillColor = pill.leftIcon ? colors.curavoTeal : colors.skyDark;

  const stepper = item.canAddToBasket && (
    <QuantitySetter
      productId={item.productID}
      quantity={quantity}
      maxAllowedQuantity={maxAllowedQuantity}
      isActive={isActive}
      setActive={() => setIsActive(true)}
      // A closed stepper that cannot add is not drawn, but what is in the basket must still come out.
      disableAdd={!item.isStockAvailable && (isActive || quantity === 0)}
      onIncreasePress={() => onQuantityChange(item, quantity + 1)}
      onDecreasePress={() => onQuantityChange(item, quantity - 1)}
    />
  );

  return (
    <ProductCard
      baseTestId={`medication-${item.productID}`}
      productDetails={{
        id: item.productID,
        name: item.name,
        imageUrl: buildMedicationImageUrl(item.imageURL, { width: PRODUCT_CARD_WIDTH, height: PRODUCT_CARD_HEIGHT }),
        reduceImageOpacity: item.state === 'In progress' || item.state === 'Complete',
        price: {
          standardPrice: toRands(item.price, item.priceFactor),
          currencySymbol: 'R',
          primaryColor: colors.charcoalDark,
        },
      }}
      productCardTag={
        tag ? { title: tag.title, fontFamily: Fonts.OpenSansSemiBold600, ...TAG_COLORS[tag.variant] } : undefined
      }
      bottomLeftPillData={{ ...pill, foregroundColor: pillColor, backgroundColor: colors.white }}
      showOutOfStock={item.isStockAvailable !== true}
      topLeftBanners={item.isClaimable ? [ProductCardEnums.ProductCardBannerType.Curavo] : undefined}
      TopRightComponent={stepper}
      showOverlay={quantity >= maxAllowedQuantity}
      onPressOverlay={isActive ? () => setIsActive(false) : undefined}
      // The card itself takes no press; as one stop it would hide its stepper from a screen reader.
      accessibilityConfig={{ accessible: false }}
    />
  );
}
