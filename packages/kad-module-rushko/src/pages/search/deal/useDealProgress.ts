/*
 * Works out a deal's progress from the discounts on the line items and tells the customer when it
 * gets completed. The store selector recomputes the progress, the component renders with it, and
 * an effect then compares it with the value of the previous run.
 */
import type { LineItem } from 'kad-contracts/orders';
import { ButtonVariant, safeNavigate, showToast, ToastyType } from 'kad-engine';
import { useEffect, useRef } from 'react';
import { selectOrderLineItems } from '../../../customer/orders/amendment/selectors';
import { useDelivery } from '../../../store';

type DealProgress = 'unknown' | 'incomplete' | 'complete';

/** How far the basket, or the order that is being changed, is from a deal. Completing it is told with a toast. */
export function useDealProgress(dealId: string, isAmendingOrder: boolean) {
  const progress = useDelivery((delivery) =>
    progressOf(dealId, isAmendingOrder ? selectOrderLineItems(delivery) : delivery.cart.cartLineItems),
  );

  // Starting from the current progress means that a deal already complete on mounting shows no
  // toast. Only the step from incomplete to complete does; unknown to complete stays silent.
  const before = useRef(progress);
  useEffect(() => {
    if (before.current === 'incomplete' && progress === 'complete') {
      showToast({
        message: "Nice work! You've got the deal!",
        type: ToastyType.Info,
        primaryActionTitle: 'Open Basket',
        primaryActionButtonVariant: ButtonVariant.SecondaryAction,
        primaryAction: () => safeNavigate('kad-module-rushko-Basket'),
      });
    }
    before.current = progress;
  }, [progress]);

  return progress;
}

function progressOf(dealId: string, lines: LineItem[]): DealProgress {
  const isDeal = ({ id }: { id: string }) => id === dealId;
  // A missed discount on one line outweighs a triggered one on another, so a deal that is won once
  // and begun again counts as incomplete.
  if (lines.some(({ missedDiscounts }) => missedDiscounts?.some(isDeal))) return 'incomplete';
  return lines.some(({ triggeredDiscounts }) => triggeredDiscounts?.some(isDeal)) ? 'complete' : 'unknown';
}
