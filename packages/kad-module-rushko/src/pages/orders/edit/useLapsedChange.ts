import { captureException, whenScreenIsFree } from 'kad-engine';
import { useEffect } from 'react';
import { stageOfChange } from '../../../customer/orders/amendment/stage';
import { useDelivery } from '../../../store';

/** Leads away from the change of an order that the shop has let go on, wherever the customer is. */
export function useLapsedChange() {
  const hasLapsed = useDelivery((delivery) => stageOfChange(delivery) === 'lapsed');
  useEffect(() => (hasLapsed ? whenScreenIsFree(leave) : undefined), [hasLapsed]);
}

/** Loads late, so that the carts stay out of the first screen's script. */
function leave() {
  import('../../../customer/orders/amendment/payment').then((payment) => payment.leaveLapsedChange(), captureException);
}
