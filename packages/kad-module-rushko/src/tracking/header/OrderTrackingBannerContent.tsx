/*
 * Shows one banner entry and decides what a press on it does. Orders and returns share the row but
 * differ in the sheet they open and the page they lead to. Whether the sheet is open is kept here,
 * per row, and a change of status code can close it.
 */
import { lazyView, safeNavigate } from 'kad-engine';
import { useState } from 'react';
import { routeOf, Screens } from '../../constants';
import { isOrderNotActiveForDriverOrPicking } from '../../orders/status';
import { OrderTrackingButton } from './OrderTrackingButton';
import { PendingOrderModal } from './PendingOrderModal';
import type { TrackingEntry } from './trackingEntries';

/**
 * Loaded only once a return's sheet is first drawn.
 */
const ReturnTrackingModal = lazyView(async () => (await import('../sheets/ReturnTrackingModal')).ReturnTrackingModal);

/** A row of the banner, with the sheet that it opens. */
export function OrderTrackingBannerContent({ order, index }: { order: TrackingEntry; index: number }) {
  const { id, orderGroupId = '', isReturn, code } = order;
  const [isOpen, setIsOpen] = useState(false);
  const [knownCode, setKnownCode] = useState(code);
  // State is set while rendering, so the sheet closes without first being drawn with the new code.
  // Storing the code makes this condition false on the next pass, which keeps it from looping.
  if (code !== knownCode) {
    setKnownCode(code);
    // Live shopping or the driver's map takes over.
    if (!isReturn && isOrderNotActiveForDriverOrPicking(code)) setIsOpen(false);
  }

  const close = () => setIsOpen(false);
  const open = () => {
    // A failed or cancelled entry has no progress to follow, so it leads to its detail page
    // instead of a sheet.
    if (code !== 'failed' && code !== 'cancelled') setIsOpen(true);
    else if (isReturn) safeNavigate(routeOf(Screens.ReturnDetail), { returnId: id });
    else safeNavigate(routeOf(Screens.OrderDetail), { orderId: id, orderGroupId });
  };

  return (
    <>
      <OrderTrackingButton order={order} index={index} onPress={open} />
      {isOpen && isReturn && <ReturnTrackingModal visible onCloseButtonPress={close} />}
      {isOpen && !isReturn && <PendingOrderModal orderId={id} onClose={close} />}
    </>
  );
}
