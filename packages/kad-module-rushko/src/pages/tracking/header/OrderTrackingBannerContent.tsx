import { lazyView, safeNavigate, withLoader } from 'kad-engine';
import { useState } from 'react';
import { refreshOrderGroup } from '../../../customer/orders/loading/refreshOrderGroup';
import { selectOrderGroupById } from '../../../customer/orders/selectors';
import { isOrderNotActiveForDriverOrPicking } from '../../../customer/orders/status';
import { deliveryState } from '../../../store';
import { openPaymentChallenge } from '../../paying/flow/challenge';
import { OrderTrackingButton } from './OrderTrackingButton';
import { PendingOrderModal } from './PendingOrderModal';
import type { TrackingEntry } from './trackingEntries';

const ReturnTrackingModal = lazyView(
  async () => (await import('../../returns/tracking/ReturnTrackingModal')).ReturnTrackingModal,
);

/** An order that was loaded while it was being paid does not tell of the bank's page yet. */
async function findBankPage(orderGroupId: string) {
  const held = selectOrderGroupById(orderGroupId)(deliveryState())?.latestPaymentMethod?.challenge?.url;
  if (held) return held;
  const group = await withLoader(() => refreshOrderGroup(orderGroupId));
  return group?.latestPaymentMethod?.challenge?.url;
}

/** A row of the banner, with the sheet that it opens. */
export function OrderTrackingBannerContent({ order, index }: { order: TrackingEntry; index: number }) {
  const { id, orderGroupId = '', isReturn, code } = order;
  const [isOpen, setIsOpen] = useState(false);
  const [knownCode, setKnownCode] = useState(code);
  if (code !== knownCode) {
    setKnownCode(code);
    // Live shopping or the driver's map takes over.
    if (!isReturn && isOrderNotActiveForDriverOrPicking(code)) setIsOpen(false);
  }

  const close = () => setIsOpen(false);
  const open = async () => {
    const challengeUrl = code === 'payment-pending' && (await findBankPage(orderGroupId));
    if (challengeUrl) openPaymentChallenge(challengeUrl, { paidFor: 'order', orderGroupId });
    else if (code !== 'failed' && code !== 'cancelled') setIsOpen(true);
    else if (isReturn) safeNavigate('kad-module-rushko-ReturnDetail', { returnId: id });
    else safeNavigate('kad-module-rushko-OrderDetail', { orderId: id, orderGroupId });
  };

  return (
    <>
      <OrderTrackingButton order={order} index={index} onPress={open} />
      {isOpen && isReturn && <ReturnTrackingModal visible onCloseButtonPress={close} />}
      {isOpen && !isReturn && <PendingOrderModal orderId={id} onClose={close} />}
    </>
  );
}
