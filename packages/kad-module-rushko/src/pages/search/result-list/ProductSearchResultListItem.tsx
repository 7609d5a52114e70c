import { Image } from 'expo-image';
import { CustomText, Fonts, theme } from 'kad-ui-library';
import { useEffect, useEffectEvent, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { AddToBasketJourney, UNKNOWN_COMPONENT_TYPE } from '../../../analytics/constants';
import { toggleListItem, useIsListItem } from '../../../customer/lists/listItems';
import { isWordedDeal } from '../../../shop/catalogue/bonusBuy';
import { useOpenPDP } from '../../../shop/catalogue/openPDP';
import { getBonusBuyPrice, getWeightedPrice } from '../../../shop/catalogue/prices';
import { getProductDisplayName, type Product } from '../../../shop/catalogue/product';
import { determinePromotionDisplayColor } from '../../../shop/catalogue/promotionColor';
import { RadioButton } from '../../../ui/controls/RadioButton';
import { OutOfStockPill } from '../../product-cards/card/badges';
import { DeliveryPill } from '../../product-cards/card/DeliveryPill';
import { QuantitySetter } from '../../product-cards/card/QuantitySetter';
import { useCardDelivery } from '../../product-cards/card/useCardDelivery';
import { useQuickAdd } from '../../product-cards/card/useQuickAdd';
import { DealStrip } from './DealStrip';

const { colors } = theme;
const STEPPER_OPEN_MS = 5000;

export interface ResultRowOptions {
  addProductToRecentSearches?: (product: Product) => void;
  addToBasketJourney?: string;
  /** A press puts the product on the shopping list that is being made, or takes it off. */
  isMyListAddProduct?: boolean;
  isEditMyList?: boolean;
}

/** One product in a line, with quick add. */
export function ProductSearchResultListItem({ product, ...options }: ResultRowOptions & { product: Product }) {
  const { addProductToRecentSearches, addToBasketJourney, isMyListAddProduct, isEditMyList } = options;
  const openPDP = useOpenPDP();
  const isListItem = useIsListItem(product.id);
  const name = getProductDisplayName(product);
  const page = { product, componentTypeId: UNKNOWN_COMPONENT_TYPE, componentDisplayName: 'Search Results' };
  const quickAdd = useQuickAdd(product, {
    addToBasketJourney,
    openProductPage: () => openPDP({ ...page, previousJourney: AddToBasketJourney.SearchResults }),
  });
  const delivery = useCardDelivery(product, quickAdd.quantity);

  // The stepper closes some time after it opened or after the last plus.
  const [increases, setIncreases] = useState(0);
  const closeStepper = useEffectEvent(quickAdd.closeStepper);
  const increasesWhileOpen = quickAdd.isActive ? increases : undefined;
  useEffect(() => {
    if (increasesWhileOpen === undefined) return undefined;
    const timer = setTimeout(closeStepper, STEPPER_OPEN_MS);
    return () => clearTimeout(timer);
  }, [increasesWhileOpen]);

  function increase() {
    setIncreases(increases + 1);
    if (quickAdd.increase() !== 'choose') addProductToRecentSearches?.(product);
  }

  function decrease() {
    quickAdd.decrease(product);
    addProductToRecentSearches?.(product);
  }

  const hasStepper = !isMyListAddProduct && !product.outOfStock;
  return (
    <View>
      <DealStrip product={product} />
      <View style={styles.line}>
        <Pressable
          accessibilityRole={isMyListAddProduct ? 'checkbox' : 'button'}
          aria-checked={isMyListAddProduct ? isListItem : undefined}
          onPress={() =>
            isMyListAddProduct
              ? toggleListItem(product, isEditMyList)
              : openPDP({ ...page, addProductToRecentSearches })
          }
          style={({ pressed }) => [styles.product, hasStepper && styles.besideStepper, pressed && styles.pressed]}
        >
          <Image
            source={product.imageURL ? { uri: `${product.imageURL}?thumbnail` } : null}
            recyclingKey={product.id}
            contentFit="contain"
            accessibilityLabel=""
            style={styles.image}
          />
          <View style={styles.naming}>
            <CustomText value={name} numberOfLines={3} fontSize={14} fontColor={colors.charcoalDark} />
            {product.outOfStock ? <OutOfStockPill text="Out of Stock" /> : <DeliveryPill {...delivery} />}
          </View>
          <Prices product={product} />
          {isMyListAddProduct && <RadioButton size={25} isChecked={isListItem} />}
        </Pressable>
        {quickAdd.isActive && (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel="Close"
            onPress={quickAdd.closeStepper}
            style={styles.veil}
          />
        )}
        {hasStepper && (
          <View style={styles.stepper}>
            <QuantitySetter
              productId={product.id}
              productName={name}
              quantity={quickAdd.quantity}
              isActive={quickAdd.isActive}
              setActive={quickAdd.openStepper}
              onQuickAddPress={increase}
              onIncreasePress={increase}
              onDecreasePress={decrease}
            />
          </View>
        )}
      </View>
    </View>
  );
}

function Prices({ product }: { product: Product }) {
  const { price, bonusBuy, unitOfMeasure, variableWeightOptions } = product;
  const format = (rands: number) => `${product.currencySymbol ?? ''}${rands.toFixed(2)}`;
  return (
    <View style={styles.prices}>
      <CustomText
        value={format(getWeightedPrice(getBonusBuyPrice(product) ?? price, variableWeightOptions?.[0]))}
        fontColor={determinePromotionDisplayColor(product, colors.greyLighter)}
        style={styles.price}
      />
      {bonusBuy && !isWordedDeal(bonusBuy) && (
        <CustomText
          value={`${format(price)}${unitOfMeasure === 'KG' ? ' /kg' : ''}`}
          fontColor={colors.greyLighter}
          textDecorationLine="line-through"
          style={styles.price}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { justifyContent: 'center' },
  product: {
    paddingVertical: 12,
    paddingHorizontal: theme.margin,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
  },
  besideStepper: { paddingRight: theme.margin + 44 },
  pressed: { opacity: 0.7 },
  image: { width: 50, height: 50 },
  naming: { flex: 1, alignItems: 'flex-start', gap: 4 },
  prices: { alignItems: 'flex-end' },
  price: { fontSize: 14, fontFamily: Fonts.OpenSansBold700 },
  veil: { position: 'absolute', inset: 0, backgroundColor: colors.white, opacity: 0.7 },
  stepper: {
    position: 'absolute',
    right: theme.margin,
    width: 130,
    height: 40,
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
});
