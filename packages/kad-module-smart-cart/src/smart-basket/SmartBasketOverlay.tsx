/*
 * Shows the deck of suggested products in a frame over the app, with help, undo and feedback
 * animations. The deck itself belongs to the parent: a swipe or an undo is reported as an
 * interaction and dispatched as an event, and the new deck comes back as a prop. Local state
 * covers only the opened frame, the help and two animation counters. Opening and closing run in
 * two steps, as the deck waits for the frame to open and `onClosed` is called when its closing
 * animation ends.
 */
import { useStoreState } from 'kad-engine';
import { holdBack } from 'kad-platform/back-button';
import { InertView } from 'kad-platform/overlay';
import { theme } from 'kad-ui-library';
import { useEffect, useEffectEvent, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { InteractionType } from '../constants';
import type { Product } from '../delivery/products';
import { usePreferenceState } from '../preferences/useCustomerPreferences';
import { assistantActions, assistantState } from '../store';
import { trackCloseNimbiEvent, trackSwipeDismissNimbiEvent } from './analytics';
import { sendNimbiInteractions } from './api';
import { closesByItself, type Deck, type DeckEvent } from './deck/deck';
import { EmptyMessage } from './deck/EmptyMessage';
import type { Direction } from './deck/rules';
import { SmartCartCarousel } from './deck/SmartCartCarousel';
import { BasketAnimation } from './feedback/BasketAnimation';
import { CloudExplosion } from './feedback/CloudExplosion';
import { frameBody, SmartBasket } from './frame/SmartBasket';
import { SmartBasketHelpHeader } from './help/SmartBasketHelpHeader';
import { SwipeTutorialOverlay } from './help/SwipeTutorialOverlay';
import { closeSmartBasket } from './opening';

const { colors } = theme;

interface SmartBasketOverlayProps {
  deck: Deck;
  /**
   * The only way in which this component changes the deck.
   */
  dispatch: (event: DeckEvent) => void;
  isOpen: boolean;
  /** The frame has shrunk away. */
  onClosed: () => void;
  onProductPageOpen: () => void;
  onProductPageClose: (product: Product) => void;
}

/** Covers all but the tab bar. It brings the gesture and animation libraries, so it loads at the first opening. */
export function SmartBasketOverlay({ deck, dispatch, isOpen, onClosed, ...page }: SmartBasketOverlayProps) {
  const tabBarHeight = useStoreState(({ ui }) => ui.tabBarHeight);
  const { nimbiFeedbackEnabled } = usePreferenceState();
  // Deck, end message and undo wait for this, so none of them is active while the frame is still
  // growing.
  const [hasFrameOpened, setHasFrameOpened] = useState(false);
  const [isHelpShown, setIsHelpShown] = useState(false);
  const [adds, setAdds] = useState(0);
  const [dismissals, setDismissals] = useState(0);
  // Setting state while rendering makes React render again before it shows the result, so the deck
  // is gone as soon as closing begins. The check of `hasFrameOpened` keeps this from looping.
  if (!isOpen && hasFrameOpened) setHasFrameOpened(false);

  const { products, index, gestureHistory, cardsRemaining } = deck;
  // The newest gesture tells where its card stood. With an empty history the index is -1, which
  // gives undefined, and there is nothing to undo.
  const lastRemoved = products[gestureHistory.at(-1)?.fromIndex ?? -1];

  function close() {
    // Reads the store at the moment of the call and not at the last render, so closing a basket
    // that is already hidden is not tracked again.
    if (!assistantState().smartCart.showSmartBasket) return;
    trackCloseNimbiEvent({ cardsRemaining, position: index });
    closeSmartBasket();
  }

  // Going back leaves the help first and the basket only at the next press.
  const goBack = () => (isHelpShown ? setIsHelpShown(false) : close());
  // The back handler is registered once, at mounting. The effect event lets it run the `goBack` of
  // the latest render; otherwise it would never learn that the help has been opened.
  const onBackKey = useEffectEvent(goBack);
  useEffect(() => holdBack('sheet', () => onBackKey()), []);

  // Up dismisses the card and down adds it; any other direction goes to the deck alone. Without a
  // card at the index nothing is reported, but the deck still gets the event.
  function applySwipe(direction: Direction, quantityBefore: number) {
    const card = products[index];
    if (card && direction === 'up') {
      sendNimbiInteractions([{ cardId: card.cardId, type: InteractionType.DISMISS }]);
      // A counter and not a flag, so that two dismissals in a row still hand the animation a new
      // value.
      setDismissals(dismissals + 1);
      trackSwipeDismissNimbiEvent(card, index);
    }
    if (card && direction === 'down') {
      // The counter in the store is raised apart from the local `adds`, which triggers the
      // animation in this overlay.
      assistantActions().smartCart.updateBasketAnimationCounter(assistantState().smartCart.basketAnimationCounter + 1);
      setAdds(adds + 1);
      sendNimbiInteractions([{ cardId: card.cardId, type: InteractionType.ADD_TO_CART }]);
    }
    dispatch({ type: 'swiped', direction, quantityBefore });
  }

  function undoLastGesture() {
    if (!lastRemoved || !hasFrameOpened) return;
    // `lastRemoved` was fixed at rendering, so it still names the right card after the dispatch.
    dispatch({ type: 'undone' });
    sendNimbiInteractions([{ cardId: lastRemoved.cardId, type: InteractionType.UNDO }]);
  }

  // Decides between the carousel and the end view, which are never shown together.
  const hasCard = products.length > 0 && !deck.isFinished;
  return (
    <View
      onAccessibilityEscape={goBack}
      style={[styles.overlay, { bottom: tabBarHeight }, isHelpShown && styles.opaque]}
    >
      <InertView isInert={isHelpShown} style={[styles.fill, isHelpShown && styles.underHelp]}>
        <View style={styles.fill}>
          <SmartBasket
            testID="smart-basket-container"
            isVisible={isOpen}
            onClose={close}
            onOpenAnimationComplete={() => setHasFrameOpened(true)}
            onCloseAnimationComplete={onClosed}
          />
          {hasFrameOpened && !hasCard && (
            <View style={styles.end}>
              <EndOfDeck deck={deck} />
            </View>
          )}
          <View style={styles.deck}>
            {hasFrameOpened && hasCard && (
              <SmartCartCarousel
                deck={deck}
                onSwiped={applySwipe}
                onPress={page.onProductPageOpen}
                onClose={page.onProductPageClose}
              />
            )}
            <BasketAnimation trigger={adds} enableFeedback={nimbiFeedbackEnabled} />
          </View>
          <CloudExplosion trigger={dismissals} enableFeedback={nimbiFeedbackEnabled} />
        </View>
        <SmartBasketHelpHeader
          canUndo={lastRemoved !== undefined}
          onHelpPress={() => setIsHelpShown(true)}
          onUndoPress={undoLastGesture}
        />
      </InertView>
      {isHelpShown && <SwipeTutorialOverlay onClose={() => setIsHelpShown(false)} />}
    </View>
  );
}

/** The day is said to be done only when the service has said so. */
function EndOfDeck({ deck }: { deck: Deck }) {
  // A deck that closes by itself shows no message on its way out.
  if (closesByItself(deck)) return null;
  if (deck.nextPage === 'ended') return <EmptyMessage />;
  if (deck.nextPage === 'failed') {
    return <EmptyMessage title="Suggestions could not be loaded." subtitle="Please try again later." />;
  }
  // Neither ended nor failed: more cards may still come, so a spinner is shown instead of a final
  // message.
  return <ActivityIndicator size="large" color={colors.white} aria-label="Loading" style={styles.spinner} />;
}

/**
 * With `box-none` the deck's own area lets touches through to the views below, while its children
 * still receive them. The end message and the spinner take no touches at all. In `end`,
 * `frameBody` is spread last, so its values win.
 */
const styles = StyleSheet.create({
  overlay: {
    position: 'absolute',
    top: 0,
    right: 0,
    left: 0,
    overflow: 'hidden',
    backgroundColor: `${colors.charcoalbase}D9`,
  },
  fill: { flex: 1 },
  // Neither Home nor the deck shows between the texts of the help.
  opaque: { backgroundColor: colors.charcoalbase },
  underHelp: { opacity: 0 },
  deck: { position: 'absolute', top: 120, right: 0, bottom: 0, left: 0, zIndex: 2, pointerEvents: 'box-none' },
  end: { position: 'absolute', right: 0, left: 0, pointerEvents: 'none', ...frameBody },
  spinner: { position: 'absolute', inset: 0, pointerEvents: 'none' },
});
