/*
 * Builds the accessibility props that let a screen reader treat a product card as a single
 * control. The label and hint come from cardLabels. The actions offered depend on which callbacks
 * the card was given, and the handler matches them by name, runs the callback and then speaks the
 * new state.
 */
import { announceMessage } from 'kad-engine';
import type { ProductCardAccessibility } from 'kad-ui-library';
import type { Product } from '../../../shop/catalogue/product';
import { getCardLabel, getQuantitySetterHint } from './cardLabels';

interface SpokenCard {
  product: Product;
  activeQuantity: number;
  hasDeliverySlot: boolean;
  bypassDeliverySlotCheck?: boolean;
  /** With both, the quantity can be changed by sliding. */
  onAccessibilityIncrease?: () => void;
  onAccessibilityDecrease?: () => void;
  onViewBonusBuyDetailForAccessibility?: () => void;
}

/**
 * React Native's standard action names for an adjustable control. The handler below compares with
 * the same strings, so a change here must be made there too.
 */
const quantityActions = [
  { name: 'increment', label: 'Quick Add Product' },
  { name: 'decrement', label: 'Quick Remove Product' },
];
const dealAction = { name: 'completeBonusBuy', label: 'Complete Bonus Buy' };

/** Makes a card one stop with actions for a screen reader. Both card bodies take it. */
export function getProductCardAccessibilityConfig(card: SpokenCard): ProductCardAccessibility {
  const { product, activeQuantity, hasDeliverySlot, bypassDeliverySlotCheck } = card;
  const { onAccessibilityIncrease, onAccessibilityDecrease, onViewBonusBuyDetailForAccessibility } = card;
  // One callback alone isn't enough: the card then stays a button, without the quantity actions or
  // the sliding hint.
  const isAdjustable = !!onAccessibilityIncrease && !!onAccessibilityDecrease;
  const label = (quantity: number, isRemoval = false) =>
    getCardLabel(product, quantity, hasDeliverySlot, isRemoval, bypassDeliverySlotCheck);

  return {
    accessible: true,
    accessibilityRole: isAdjustable ? 'adjustable' : 'button',
    accessibilityLabel: label(activeQuantity),
    accessibilityHint: isAdjustable ? getQuantitySetterHint(activeQuantity) : undefined,
    accessibilityActions: [
      ...(isAdjustable ? quantityActions : []),
      ...(onViewBonusBuyDetailForAccessibility ? [dealAction] : []),
    ],
    // The quantity is the one from when this config was built, so the new one is worked out here
    // and not read back after the callback. From 1, a decrement announces quantity 0 as a removal.
    // At 0 the callback still runs, but nothing is announced.
    onAccessibilityAction({ nativeEvent: { actionName } }) {
      if (actionName === 'increment') {
        onAccessibilityIncrease?.();
        announceMessage(label(activeQuantity + 1));
      } else if (actionName === 'decrement') {
        onAccessibilityDecrease?.();
        if (activeQuantity > 0) announceMessage(label(activeQuantity - 1, true));
      } else if (actionName === dealAction.name) {
        onViewBonusBuyDetailForAccessibility?.();
      }
    },
  };
}
