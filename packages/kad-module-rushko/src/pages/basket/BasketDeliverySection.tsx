import type { DeliveryCart, LineItem } from 'kad-contracts/orders';
import { theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import { removeLines } from '../../customer/cart/changeManyLines';
import { BasketPresentation } from '../../customer/cart/constants';
import { findExistingLineItem } from '../../customer/cart/lineItems';
import { hasUnavailableCartSlot } from '../../customer/cart/rules/availability';
import { getNumberOfDeliveries } from '../../customer/cart/rules/carts';
import { checkIfLineItemPriceHasChanged } from '../../customer/cart/totals';
import type { ProductRecords } from '../../customer/cart/useBasketProducts';
import { useDelivery } from '../../store';
import { BasketBrandGroup, RemoveButton } from './BasketBrandGroup';
import { type Basket, delayOf, isSixtyMin, spokenNameOf } from './basket';
import { getBrandCards } from './brandCards';
import { DeliveryFooter, DeliveryHeader } from './deliveryEdges';
import { KudoSavingsPlusDeliveryBanner } from './KudoSavingsPlusDeliveryBanner';
import { BasketLine } from './line/BasketLine';
import { LinesByDeal } from './line/LinesByDeal';

interface BasketDeliverySectionProps {
  basket: Basket;
  cart: DeliveryCart;
  records: ProductRecords;
  presentation: BasketPresentation;
  showPriceChange: boolean;
  /** False until the server has confirmed the carts, which show before that. */
  canCheckOut: boolean;
  onClearCart: () => void;
  onCheckout: () => void;
  /** On a saving that was earned by spending in a category. */
  handleInfoIconPress: () => void;
}

/** One delivery: when it comes, and its lines as one list or on a card for each brand. */
export function BasketDeliverySection(props: BasketDeliverySectionProps) {
  const { basket, cart, records, showPriceChange, onClearCart, handleInfoIconPress } = props;
  const { enableSlotDisplayV2 } = basket;
  const previousCart = useDelivery((delivery) => delivery.cart.previousCart);
  const previousLines = previousCart[isSixtyMin(cart) ? 'previousSixtyMinCart' : 'previousOneDayCart'].lineItems;
  const { delayedDeliveries } = delayOf(basket, cart);
  const hasBrandCards = props.presentation === BasketPresentation.BasketSummaryIsland;
  const removeLabel = `Remove ${spokenNameOf(cart)}.`;

  const renderLine = (line: LineItem) => {
    const previousLine = findExistingLineItem(previousLines, line.productId, line.selectedWeightRange);
    return (
      <BasketLine
        lineId={line.id}
        product={records[line.productId]}
        enableSlotDisplayV2={enableSlotDisplayV2}
        isBasketSlotUnavailable={enableSlotDisplayV2 && hasUnavailableCartSlot(cart)}
        hasPriceChanged={showPriceChange && checkIfLineItemPriceHasChanged(line, previousLine)}
        delayMessage={delayedDeliveries?.find(({ lineItemId }) => lineItemId === line.id)?.message}
      />
    );
  };
  const renderLines = (lines: LineItem[]) => (
    <LinesByDeal
      lines={lines}
      renderLine={renderLine}
      hasTopDivider={!hasBrandCards}
      handleInfoIconPress={handleInfoIconPress}
    />
  );

  return (
    <View testID={`basket-section-${cart.serviceOptionId}`} style={[styles.section, hasBrandCards && styles.tight]}>
      <DeliveryHeader basket={basket} cart={cart}>
        {!hasBrandCards && <RemoveButton label={removeLabel} onPress={onClearCart} />}
      </DeliveryHeader>
      <KudoSavingsPlusDeliveryBanner cart={cart} />
      {hasBrandCards ? (
        <View style={styles.cards}>
          {getBrandCards(cart).map((card) => (
            <BasketBrandGroup
              key={card.brandName ?? ''}
              card={card}
              removeAccessibilityLabel={
                card.isWholeDelivery ? removeLabel : `Remove ${card.brandName ?? 'other'} items.`
              }
              onRemove={card.isWholeDelivery ? onClearCart : () => removeLines(card.lines)}
            >
              {renderLines(card.lines)}
            </BasketBrandGroup>
          ))}
        </View>
      ) : (
        renderLines(cart.lineItems ?? [])
      )}
      {getNumberOfDeliveries(basket) > 1 && (
        <DeliveryFooter
          basket={basket}
          cart={cart}
          hasDivider={!hasBrandCards}
          canCheckOut={props.canCheckOut}
          onCheckout={props.onCheckout}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  section: {
    marginTop: theme.margin / 2,
    marginHorizontal: theme.margin / 2,
    padding: 16,
    borderRadius: 15,
    backgroundColor: theme.colors.white,
  },
  tight: { padding: 12 },
  cards: { gap: 12 },
});
