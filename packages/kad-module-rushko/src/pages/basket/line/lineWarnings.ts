/**
 * Decides from a line's state which of its six notes are shown. It first settles whether the line
 * can be ordered at all, then whether its own warning shows, and that warning hides the delay,
 * price and limit notes. The out-of-stock and unavailable notes do not depend on it.
 */
interface LineState {
  enableSlotDisplayV2: boolean;
  isBasketSlotUnavailable?: boolean;
  isUnavailableForDelivery?: boolean;
  isLineItemInStock: boolean;
  lineItemWarning?: string;
  hasPriceChanged?: boolean;
  delayedWarningText?: string;
  /** One more would be too many. */
  productLimitExceeded?: boolean;
}

/** Which notes a line shows: the weightier ones silence the others. */
export function getBasketLineItemWarningVisibility(line: LineState) {
  const { enableSlotDisplayV2, isLineItemInStock, isBasketSlotUnavailable, isUnavailableForDelivery } = line;
  const isSlotBlocked = enableSlotDisplayV2 && !!isBasketSlotUnavailable;
  // With `enableSlotDisplayV2` off, stock alone counts, so a line unavailable for delivery can
  // still show its warning or price change.
  const canBeOrdered = isLineItemInStock && !isSlotBlocked && !(enableSlotDisplayV2 && isUnavailableForDelivery);
  // With the flag on, a line out of stock says nothing of delivery; with it off, a delay can stand
  // beside the out-of-stock note.
  const tellsOfDelivery = !enableSlotDisplayV2 || isLineItemInStock;
  const showLineItemWarning = canBeOrdered && !!line.lineItemWarning;
  return {
    showLineItemWarning,
    showDeliveryDelayed: !showLineItemWarning && !!line.delayedWarningText && tellsOfDelivery,
    showOutOfStock: !isLineItemInStock && !isSlotBlocked,
    showPriceChange: !showLineItemWarning && canBeOrdered && !!line.hasPriceChanged,
    showProductLimitTag: !showLineItemWarning && canBeOrdered && !!line.productLimitExceeded,
    showUnavailableForDeliveryTag: !!isUnavailableForDelivery && !isBasketSlotUnavailable && tellsOfDelivery,
  };
}
