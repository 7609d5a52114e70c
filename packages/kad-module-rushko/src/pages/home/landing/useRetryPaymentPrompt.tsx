import { useIsFocused } from '@react-navigation/native';
import type { OrderGroup } from 'kad-contracts/orders';
import { ask, safeNavigate, showToast, ToastyType, whenScreenIsFree, withLoader, writeFailureText } from 'kad-engine';
import { Fonts, theme } from 'kad-ui-library';
import { useEffect, useRef } from 'react';
import { cancelOrderGroup } from '../../../customer/orders/api';
import { getSingleOrderGroupAndCommitToStore } from '../../../customer/orders/loading/singleGroup';
import { sendCanceledOrderAnalytics, sendFailedPaymentAnalytics } from '../../../customer/orders/orderEvents';
import { getRetryPaymentOrderGroups } from '../../../customer/orders/status';
import type { PaidThing } from '../../../customer/payments/owners';
import { FeatureFlagKey } from '../../../session/flags';
import { isUserFeatureFlagEnabled } from '../../../session/selectors';
import { type DeliveryState, deliveryActions, deliveryState, useDelivery } from '../../../store';
import { BoldMarkdownStyledText } from '../../../ui/text/BoldMarkdownStyledText';
import { fetchDigitalSubOrder } from '../../digital/api';
import { cancelPaymentMessage, getCancelPaymentMessageV2 } from './cancellationTexts';

const selectUnpaidGroups = ({ orders }: DeliveryState) => getRetryPaymentOrderGroups(orders.orderGroups);

/** After a failed payment, offers each unpaid order once per visit to Home. */
export function useRetryPaymentPrompt(hasFailed: boolean) {
  const isFocused = useIsFocused();
  const unpaidIds = useDelivery((delivery) =>
    selectUnpaidGroups(delivery)
      .map(({ id }) => id)
      .join(),
  );
  const offeredIds = useRef(new Set<string>());

  useEffect(() => {
    const offered = offeredIds.current;
    if (!isFocused) offered.clear();
    if (!isFocused || !hasFailed || !unpaidIds) return;
    return whenScreenIsFree(() => {
      const group = selectUnpaidGroups(deliveryState()).find(({ id }) => !offered.has(id));
      if (!group) return;
      offered.add(group.id);
      offerToPayAgain(group);
    });
  }, [isFocused, hasFailed, unpaidIds]);
}

function offerToPayAgain(group: OrderGroup) {
  const reason = group.latestPaymentMethod?.method?.failureMessage;
  sendFailedPaymentAnalytics(group);
  askAboutFailedPayment(
    `${reason ? `Reason: ${reason}\n\n` : ''}Please retry payment to process your order.`,
    { paidFor: 'order', orderGroupId: group.id, previousPageName: 'HOME' },
    () => withLoader(() => cancel(group)),
  );
}

export async function offerToPayDigitalOrderAgain(digitalOrderId: string) {
  const payment = (await fetchDigitalSubOrder(digitalOrderId)).result?.paymentDetails;
  if (payment?.status !== 'failed') return;
  whenScreenIsFree(() => askAboutFailedPayment(payment.failureReason, { paidFor: 'digitalOrder', digitalOrderId }), {
    onlyOnTabs: true,
  });
}

function askAboutFailedPayment(
  message: string | undefined,
  order: PaidThing & { previousPageName?: string },
  onCancel?: () => void,
) {
  ask({
    title: 'Order Payment Failed',
    message,
    dismissable: false,
    primary: ['Retry Payment', () => safeNavigate('kad-module-rushko-RetryPaymentMethods', order)],
    primaryButtonColor: theme.colors.raDerizuFauxSalmon,
    secondary: ['Cancel Order', onCancel],
  });
}

async function cancel(group: OrderGroup) {
  const outcome = await cancelOrderGroup(group.id);
  if (outcome === 'signed out') return;
  // Whatever the outcome: it may have been cancelled elsewhere, and must not be offered again then.
  const reloaded = await getSingleOrderGroupAndCommitToStore(group.id, 'kad-module-rushko-Home', true);
  const provesCancelled = !!reloaded?.orders?.every(({ status }) => status?.code === 'cancelled');
  if (outcome.state !== 'done' && !provesCancelled) {
    const message = writeFailureText(outcome, 'Your delivery could not be cancelled.');
    showToast({ message, type: ToastyType.Error });
    return;
  }
  if (!reloaded) {
    const others = deliveryState().orders.orderGroups?.filter(({ id }) => id !== group.id);
    if (others) deliveryActions().orders.updateOrderGroups(others);
  }
  sendCanceledOrderAnalytics(group);
  tellOfCancellation(group);
}

function tellOfCancellation(group: OrderGroup) {
  if (!isUserFeatureFlagEnabled(FeatureFlagKey.EnableSlotDisplayV2)) {
    const message = cancelPaymentMessage(group.orders?.[0]?.serviceOptionId, group.orders?.length ?? 0);
    showToast({ message, type: ToastyType.Success });
    return;
  }
  const message = (
    <BoldMarkdownStyledText
      text={getCancelPaymentMessageV2(group)}
      fontColor={theme.colors.greyLight}
      fontFamily={Fonts.OpenSansSemiBold600}
      textAlign="left"
    />
  );
  showToast({ message, type: ToastyType.Error, hasDismissButton: true });
}
