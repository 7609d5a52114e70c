/*
 * Reports an order as not received and, on success, sends the home page what it needs to explain
 * the next steps. A failure opens a dialog whose main button runs the caller's retry. A separate
 * notice covers orders whose reporting window has passed.
 */
import type { Order } from 'kad-contracts/orders';
import { ask, withLoader, writeFailureText } from 'kad-engine';
import { tellAtHome } from '../../home/tellAtHome';
import { setOrderToDeliveryNotReceived } from '../api';
import { getMissingDeliveryTotal } from '../rules/refunds';
import { DateAndTime } from '../ui/DateAndTime';
import { DialogMessage, DialogTitle } from '../ui/ModalText';

export async function logMissingDelivery({ retry }: { retry: () => void }, order: Order) {
  const outcome = await withLoader(() => setOrderToDeliveryNotReceived(order.id));
  // Tested first because this outcome is a plain string without a state to read; it ends the
  // attempt with no dialog.
  if (outcome === 'signed out') return;
  if (outcome.state !== 'done') {
    ask({
      title: "Something's gone wrong",
      message: writeFailureText(
        outcome,
        'It’s not you, it’s us. If the problem persists, please give it 5 minutes and try again.',
      ),
      primary: ['Try Again', retry],
      secondary: ['Try Again Later'],
    });
    return;
  }
  // The amount is worked out from the order, while the promised time comes from the response and
  // falls back to 0 minutes.
  tellAtHome({
    showDeliveryNotReceivedModal: true,
    deliveryNotReceivedData: {
      orderTotal: getMissingDeliveryTotal(order),
      orderServiceOptionId: order.serviceOptionId,
      dnrPromiseTimeInMinutes: outcome.result.items?.dnrOrderTimerMinutes ?? 0,
    },
  });
}

/**
 * Without onClose the notice has a single button; with it, a second one named Close is added.
 */
export function showLateDnrRequestModal(
  windowEnd: number,
  buttonText: string,
  onPress?: () => void,
  onClose?: () => void,
) {
  ask({
    title: <DialogTitle>This order can no longer be logged as a missing delivery</DialogTitle>,
    message: (
      <DialogMessage>
        The window for logging this delivery as missing expired <DateAndTime time={windowEnd} />.
      </DialogMessage>
    ),
    primary: [buttonText, onPress],
    secondary: onClose && ['Close', onClose],
  });
}
