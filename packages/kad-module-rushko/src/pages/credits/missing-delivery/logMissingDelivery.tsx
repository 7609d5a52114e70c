import type { DeliveryNotReceivedResponse } from 'kad-contracts/claims';
import type { Order } from 'kad-contracts/orders';
import { ask, rememberCustomer, safeNavigate, withLoader } from 'kad-engine';
import { sendChecked } from '../../returns/sendChecked';
import { lookAtOrder, setOrderToDeliveryNotReceived } from '../api';
import { getMissingDeliveryTotal } from '../rules/refunds';
import { DateAndTime } from '../ui/DateAndTime';
import { DialogMessage, DialogTitle } from '../ui/ModalText';

export async function logMissingDelivery({ retry }: { retry: () => void }, order: Order) {
  const isSameCustomer = rememberCustomer();
  const { result } = await withLoader(() =>
    sendChecked(`missing delivery ${order.id}`, {
      send: () => setOrderToDeliveryNotReceived(order.id),
      look: () => lookAtOrder(order.id, findReport),
    }),
  );
  if (!isSameCustomer()) return;

  if (result?.success) {
    safeNavigate('kad-module-rushko-Home', {
      showDeliveryNotReceivedModal: true,
      deliveryNotReceivedData: {
        orderTotal: getMissingDeliveryTotal(order),
        orderServiceOptionId: order.serviceOptionId,
        dnrPromiseTimeInMinutes: result.items?.dnrOrderTimerMinutes ?? 0,
      },
    });
  } else {
    ask({
      title: "Something's gone wrong",
      message: 'It’s not you, it’s us. If the problem persists, please give it 5 minutes and try again.',
      primary: ['Try Again', retry],
      secondary: ['Try Again Later'],
    });
  }
}

/** The report stays on the order after the search has ended. */
const findReport = ({ deliveryNotReceived: report }: Order): DeliveryNotReceivedResponse | null =>
  report?.createdOn ? { success: true, items: report } : null;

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
