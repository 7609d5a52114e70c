import { type ScreenProps, withLoader } from 'kad-engine';
import { useEffect, useEffectEvent, useRef } from 'react';
import { envConfig } from '../../../api/environment';
import { stageOfChange } from '../../../customer/orders/amendment/stage';
import { useGroupPolling } from '../../../customer/orders/loading/useGroupPolling';
import { OrderService } from '../../../customer/orders/OrderService';
import { findGroupOf } from '../../../customer/orders/rules/groups';
import { isGroupCancelled } from '../../../customer/orders/status';
import { tellPaymentNotStarted } from '../../../customer/payments/messages';
import { selectUserIdentifier } from '../../../session/selectors';
import { useDelivery } from '../../../store';
import { findOutAndGoHome, goHomeWithResultOf } from '../flow/orderResult';
import { BankPage } from './BankPage';
import { authorizeSecuredPayment, whenSecureStepIsComplete } from './securePayment';
import { useWebviewFatalErrorHandler } from './useWebviewFatalErrorHandler';

/** 3-D Secure in the first payment flow. The page tells the app nothing: the payment's status does. */
export function SecureScreen({ route: { params }, navigation }: ScreenProps<'kad-module-rushko-SecureScreen'>) {
  const { orderId, isAmendOrder, orderGroupId } = params;
  const userId = useDelivery(selectUserIdentifier) ?? '';

  const isAuthorizing = useRef(false);
  const authorize = useEffectEvent(() => {
    isAuthorizing.current = true;
    authorizeSecuredPayment(params, navigation.isFocused);
    navigation.setParams({ cvv: undefined });
  });
  useEffect(() => (orderId ? whenSecureStepIsComplete(orderId, () => authorize()) : undefined), [orderId]);

  // After "back" Home lists the order, which can be paid again from there.
  const showUnpaidOrder = useEffectEvent(() => {
    if (!isAmendOrder) OrderService.getOrderGroupsAndCommitToStore();
  });
  useEffect(() => () => showUnpaidOrder(), []);

  // Nothing opens over this page: `useLapsedChange` tells on the one before that the shop has let the order go on.
  const hasLapsed = useDelivery((delivery) => !!isAmendOrder && stageOfChange(delivery) === 'lapsed');
  useEffect(() => {
    if (hasLapsed) navigation.goBack();
  }, [hasLapsed, navigation]);
  useGroupPolling(orderGroupId);

  // Another phone may cancel the order, and the bank's page then has no way on.
  const cancelledGroup = useDelivery(({ orders }) => {
    const group = isAmendOrder ? undefined : findGroupOf(orderId, orders.orderGroups);
    return group && isGroupCancelled(group) ? group : undefined;
  });
  useEffect(() => {
    if (cancelledGroup) goHomeWithResultOf(cancelledGroup);
  }, [cancelledGroup]);

  const errorHandler = useWebviewFatalErrorHandler(() => {
    // The bank's last page may fail when its work is done.
    if (isAuthorizing.current || !navigation.isFocused()) return;
    tellPaymentNotStarted();
    // An order's change is paid again from the page before this one.
    if (isAmendOrder) navigation.goBack();
    else withLoader(() => findOutAndGoHome(orderId));
  });

  if (!orderId) return null;
  const uri = `${envConfig.PAYMENTS_BASE_URL}/api/v1/payments/3d-secure/${encodeURIComponent(orderId)}`;
  return <BankPage {...errorHandler} authenticated source={{ uri, headers: { userId } }} />;
}
