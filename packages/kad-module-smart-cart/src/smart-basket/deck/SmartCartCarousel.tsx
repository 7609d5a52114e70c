/*
 * Draws the deck from its state: the card at the current index on top, and the next visible ones
 * shifted and shrunk behind it. Swiped-away cards are left out of both the stack and the search
 * for the previous card. The handlers pass straight through to the top card, so nothing here
 * changes the deck.
 */
import { InertView } from 'kad-platform/overlay';
import { useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { DeckCard } from '../cards/DeckCard';
import type { NimbiDeckCard } from '../cards/mapping';
import { type Deck, hiddenIn } from './deck';
import { BACKGROUND_CARDS, findBackgroundStack, findPrevVisible, getSmartCartDeckScale } from './rules';
import { TopCard, type TopCardHandlers } from './TopCard';

const REVEAL_STEP_MS = 50;

/** The top card, and those that peek out behind it. */
export function SmartCartCarousel({ deck, ...handlers }: TopCardHandlers & { deck: Deck }) {
  const { width, height } = useWindowDimensions();
  const { products, index, undone } = deck;
  const hidden = hiddenIn(deck);
  // Undefined while the deck has no cards, and then no top card is drawn.
  const card = products[index];
  const revealedLayerCount = useRevealedLayerCount();
  const background = findBackgroundStack(index, products.length, hidden)
    .slice(0, revealedLayerCount)
    .flatMap((each) => products[each] ?? []);

  // Later siblings are painted over earlier ones, so the list is reversed to put the deepest card
  // first. Layers are numbered before that, so layer 1 is still the nearest.
  return (
    <View style={[styles.stack, { transform: [{ scale: getSmartCartDeckScale(width, height) }] }]}>
      {background.map((each, depth) => <BackgroundCard key={each.cardId} card={each} layer={depth + 1} />).reverse()}
      {card && (
        <TopCard
          {...handlers}
          key={card.cardId}
          card={card}
          index={index}
          previous={products[findPrevVisible(index, hidden) ?? -1]}
          undone={undone}
        />
      )}
    </View>
  );
}

/** When the deck first shows, the cards behind the top one appear one after another. */
function useRevealedLayerCount() {
  const [count, setCount] = useState(1);
  useEffect(() => {
    // Each new count sets one timer for the next, until all layers are shown.
    if (count === BACKGROUND_CARDS) return;
    const timer = setTimeout(() => setCount(count + 1), REVEAL_STEP_MS);
    return () => clearTimeout(timer);
  }, [count]);
  return count;
}

function BackgroundCard({ card, layer }: { card: NimbiDeckCard; layer: number }) {
  // Layer 2, for example, is moved 24 to the right and drawn at 0.96 of its width and 0.84 of its
  // height.
  const transform = [{ translateX: 12 * layer }, { scaleX: 1 - 0.02 * layer }, { scaleY: 1 - 0.08 * layer }];
  return (
    <InertView isInert aria-hidden style={[styles.background, { transform }]}>
      <DeckCard card={card} place="background" />
    </InertView>
  );
}

const styles = StyleSheet.create({
  stack: { flex: 1, alignItems: 'center', justifyContent: 'center', marginBottom: 16, pointerEvents: 'box-none' },
  background: { position: 'absolute', maxWidth: 360, pointerEvents: 'none' },
});
