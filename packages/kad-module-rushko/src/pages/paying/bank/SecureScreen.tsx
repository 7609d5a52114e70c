import type { ScreenProps } from 'kad-engine';
import { useEffect, useEffectEvent } from 'react';
import { envConfig } from '../../../api/environment';
import { OrderService } from '../../../customer/orders/OrderService';
import { selectUserIdentifier } from '../../../session/selectors';
import { useDelivery } from '../../../store';
import { BankPage } from './BankPage';
import { authorizeSecuredPayment, whenSecureStepIsComplete } from './securePayment';

/** 3-D Secure in the first payment flow. The page tells the app nothing: the payment's status does. */
export function SecureScreen({ route: { params }, navigation }: ScreenProps<'kad-module-rushko-SecureScreen'>) {
  const { orderId, isAmendOrder } = params;
  const userId = useDelivery(selectUserIdentifier) ?? '';

  const authorize = useEffectEvent(() => {
    authorizeSecuredPayment(params, navigation.isFocused);
    navigation.setParams({ cvv: undefined });
  });
  useEffect(() => (orderId ? whenSecureStepIsComplete(orderId, () => authorize()) : undefined), [orderId]);

  // After "back" Home lists the order, which can be paid again from there.
  const showUnpaidOrder = useEffectEvent(() => {
    if (!isAmendOrder) OrderService.getOrderGroupsAndCommitToStore();
  });
  useEffect(() => () => showUnpaidOrder(), []);

  if (!orderId) return null;
  const uri = `${envConfig.PAYMENTS_BASE_URL}/api/v1/payments/3d-secure/${encodeURIComponent(orderId)}`;
  return <BankPage authenticated source={{ uri, headers: { userId } }} />;
}
