/*
 * Draws the pressable row and remembers whether its sheet is open. The sheet is mounted only while
 * `isOpen` is true, which is why `visible` is fixed: each opening mounts it anew and loads the
 * steps again, and closing it drops its state.
 */
import type { Order } from 'kad-contracts/orders';
import { theme } from 'kad-ui-library';
import { useState } from 'react';
import { OrderInfoSection } from '../../orders/ui/OrderInfoSection';
import { formatTrackDriverBodyText } from './deliveryTimeText';
import { OrderTrackingModal } from './OrderTrackingModal';
import { TrackingIcon } from './stepIcons';

/** The row of an order's page that opens its tracking sheet. */
export function OrderTrackingSection({ order }: { order: Order }) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <OrderInfoSection
        headerText="Track delivery"
        bodyText={formatTrackDriverBodyText(order)}
        leftIcon={<TrackingIcon size={23} color={theme.colors.charcoalDark} />}
        onPress={() => setIsOpen(true)}
      />
      {isOpen && <OrderTrackingModal visible order={order} onCloseButtonPress={() => setIsOpen(false)} />}
    </>
  );
}
