import { getFormattedAmount } from 'kad-engine';
import { InertView } from 'kad-platform/overlay';
import { theme } from 'kad-ui-library';
import { useEffect, useEffectEvent, useRef } from 'react';
import { type AccessibilityActionEvent, StyleSheet } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { SmartBasketJourney } from '../../constants';
import { shownPriceOf, useRushkoCart } from '../../delivery/bridge';
import type { Product } from '../../delivery/products';
import { showUpdateFailed } from '../../delivery/showUpdateFailed';
import { deliveryState } from '../../delivery/state';
import { DeckCard, type ProductCardHandle } from '../cards/DeckCard';
import { getChipLabel, type NimbiDeckCard } from '../cards/mapping';
import type { Direction, GestureRecord } from './rules';
import { useSwipe } from './useSwipe';

type Motion = ReturnType<typeof useSwipe>;

export interface TopCardHandlers {
  onSwiped: (direction: Direction, quantityBefore: number) => void;
  /** The product page opens. */
  onPress: () => void;
  /** The product page has closed. */
  onClose: (product: Product) => void;
}

interface TopCardProps extends TopCardHandlers {
  card: NimbiDeckCard;
  index: number;
  previous?: NimbiDeckCard;
  /** The swipe with which this card had left, when it comes back by an undo. */
  undone?: GestureRecord;
}

const swipeActions: { name: Direction; label: string }[] = [
  { name: 'left', label: 'Next' },
  { name: 'right', label: 'Previous' },
  { name: 'up', label: 'Dismiss' },
  { name: 'down', label: 'Add to basket' },
];

/** The card that the customer swipes. It is made anew for each card, so it always starts at rest. */
export function TopCard({ card, index, previous, undone, onSwiped, onPress, onClose }: TopCardProps) {
  const product = useRef<ProductCardHandle>(null);
  const { getAndUpdateAllCarts } = useRushkoCart();

  // The add may have failed, and then the unit in the basket is not the swipe's.
  const takeBackAdd = useEffectEvent(() => {
    if (undone?.direction !== 'down' || !product.current) return;
    if (product.current.getQuantity() > undone.quantityBefore) product.current.decreaseQuantity(card);
  });
  useEffect(() => takeBackAdd(), []);

  function allows(direction: Direction) {
    if (direction === 'right') return previous !== undefined;
    if (direction !== 'down') return true;
    // The add sets the line to one more than the phone knows of, which could be less than the basket holds.
    if (!deliveryState().cart.haveCartsLoaded) {
      showUpdateFailed();
      getAndUpdateAllCarts();
      return false;
    }
    const verdict = product.current?.canQuickAdd();
    if (verdict === 'choose') product.current?.openProduct();
    return verdict === 'add';
  }

  function handleSwipeComplete(direction: Direction) {
    const quantityBefore = product.current?.getQuantity() ?? 0;
    if (direction === 'down') {
      const { BASKET_JOURNEY, BASKET_TYPE } = SmartBasketJourney;
      product.current?.increaseQuantity(false, {
        basketJourney: BASKET_JOURNEY,
        basketType: BASKET_TYPE,
        position: index,
      });
    }
    onSwiped(direction, quantityBefore);
  }

  const motion = useSwipe({ entersFrom: undone?.direction, allows, onSwiped: handleSwipeComplete });

  function act({ nativeEvent: { actionName } }: AccessibilityActionEvent) {
    if (actionName === 'activate') product.current?.openProduct();
    else motion.swipe(swipeActions.find(({ name }) => name === actionName)?.name);
  }

  return (
    <>
      <GestureDetector gesture={motion.gesture}>
        <Animated.View
          accessible
          role="group"
          aria-label={`${getChipLabel(card)}, ${card.displayName ?? card.name}, ${getFormattedAmount(shownPriceOf(card))}`}
          accessibilityActions={[{ name: 'activate' }, ...swipeActions]}
          onAccessibilityAction={act}
          testID="main-card"
          style={[styles.top, motion.topCardStyle]}
        >
          <Animated.View style={[styles.shadow, motion.shadowStyle]} />
          <DeckCard
            ref={product}
            card={card}
            place="top"
            disableLongPress
            ignoresPress={motion.isCardPressSuppressed}
            onPress={onPress}
            onClose={onClose}
            addToBasketJourney={SmartBasketJourney.PDP_BASKET_JOURNEY}
            addToBasketPosition={index}
          />
        </Animated.View>
      </GestureDetector>
      {previous && <ForegroundCard card={previous} motion={motion.incomingCardStyle} />}
    </>
  );
}

/** The previous card, which a swipe to the right pulls in over the deck. */
function ForegroundCard({ card, motion }: { card: NimbiDeckCard; motion: Motion['incomingCardStyle'] }) {
  return (
    <Animated.View testID="foreground-card" style={[styles.foreground, motion]}>
      <InertView isInert aria-hidden>
        <DeckCard card={card} place="incoming" />
      </InertView>
    </Animated.View>
  );
}

const shadowOf = (opacity: number) => ({
  borderRadius: theme.borderRadius,
  boxShadow: `0 8px 12px rgba(0, 0, 0, ${opacity})`,
});

const styles = StyleSheet.create({
  top: { maxWidth: 360 },
  // A layer of its own: its opacity can follow the drag without the shadow being drawn anew.
  shadow: { position: 'absolute', inset: 0, ...shadowOf(0.2) },
  foreground: { position: 'absolute', zIndex: 100, maxWidth: 360, pointerEvents: 'none', ...shadowOf(0.15) },
});
