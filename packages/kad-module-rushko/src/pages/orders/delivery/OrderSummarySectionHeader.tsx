/*
 * Draws the header of one delivery: a pill with its slot, a short stack of text lines and, when
 * the order's display options allow editing, a button to cancel. What it shows is derived from the
 * order and its place in the group. The text lines go through one helper that draws nothing for
 * missing text, so optional values are passed to it unchecked. Whether the guarantee modal is open
 * is kept in the small component that draws the guarantee, not in the header itself.
 */
import type { Order } from 'kad-contracts/orders';
import { theme } from 'kad-ui-library';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DisplayOptions } from '../../../customer/orders/constants';
import { formatDeliveryTime, getOrderDeliveryEta } from '../../../customer/orders/rules/times';
import { isOrderOnReturningStatus } from '../../../customer/orders/status';
import { serviceOptionId } from '../../../serviceOptions';
import { StyledText } from '../../../ui/text/StyledText';
import { DeliveryPillComponent } from '../DeliveryPillComponent';
import { ServiceGuaranteeButton } from '../guarantee/ServiceGuaranteeButton';
import { ServiceGuaranteeModal } from '../guarantee/ServiceGuaranteeModal';
import { CancelDeliveryButton } from './CancelDeliveryButton';

const { colors } = theme;

export interface DeliveryProps {
  order: Order;
  /** Its place in the group, from 1. */
  deliveryNumber: number;
  totalDeliveries: number;
}

/** Which delivery this is, and when it comes or what became of it. */
export function OrderSummarySectionHeader({ order, deliveryNumber, totalDeliveries }: DeliveryProps) {
  const { status, displayOptions, serviceGuaranteeInfo: guarantee } = order;
  // An order without a status counts as not called off, so its pill stays active. When this is
  // true the pill turns inactive and the customer-facing status message follows as the last line.
  const isCalledOff = status?.code === 'failed' || status?.code === 'cancelled';
  const color = order.serviceOptionId === serviceOptionId.OneDay ? colors.brindleHyperGreen : colors.brindleTeal;

  // The two display options fail in opposite directions: the count line appears unless it is
  // switched off, while the cancel button needs an explicit ShowAndEdit. An order without display
  // options therefore shows its count but cannot be cancelled here.
  return (
    <>
      <View style={styles.row}>
        <View style={styles.facts}>
          <DeliveryPillComponent
            serviceOption={order.serviceOptionId}
            legacySlot={order.deliverySlot}
            label={order.slot?.displayName}
            isActive={!isCalledOff}
          />
          <View style={styles.texts}>
            <HeaderLine text={timeLine(order)} />
            {displayOptions?.deliveryCount !== DisplayOptions.DontShow && (
              <HeaderLine text={`Delivery ${deliveryNumber} (of ${totalDeliveries})`} color={color} />
            )}
            {isCalledOff && <HeaderLine text={order.statuses?.currentState?.customerFacingStatusMessage} />}
          </View>
        </View>
        {displayOptions?.dustbinIcon === DisplayOptions.ShowAndEdit && <CancelDeliveryButton order={order} />}
      </View>
      {(guarantee?.isLateDeliveryTriggeredBeyond || guarantee?.isPickFailTriggered) && (
        <ServiceGuarantee order={order} />
      )}
    </>
  );
}

/**
 * The first matching case wins: delivered, then returning, then the estimate. The result may be
 * undefined or empty, and HeaderLine then leaves the line out.
 */
function timeLine(order: Order) {
  const { status, orderDelivery } = order;
  // Should the time format to an empty string, trim removes the space after the word and the line
  // reads just "Delivered".
  if (status?.code === 'delivered') return `Delivered ${formatDeliveryTime(orderDelivery?.timeDelivered)}`.trim();
  if (isOrderOnReturningStatus(status?.code)) return status?.orderStatus;
  const eta = getOrderDeliveryEta(order, true);
  // An empty estimate is returned as it is, so a bare "ETA" never appears.
  return eta && `ETA ${eta}`;
}

function HeaderLine({ text, color = colors.greyLight }: { text?: string; color?: string }) {
  if (!text) return null;
  return (
    <StyledText fontSize={16} fontWeight="700" fontColor={color} textAlign="right">
      {text}
    </StyledText>
  );
}

/**
 * Mounted by the header when either guarantee flag is set. The modal stays mounted beside the
 * button and is switched through visible; a missing delivery fee reaches the button as 0.
 */
function ServiceGuarantee({ order }: { order: Order }) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View style={styles.guarantee}>
      <ServiceGuaranteeButton
        deliveryFee={order.orderDelivery?.DeliveryFee ?? 0}
        onServiceGuaranteeButtonPressed={() => setIsOpen(true)}
      />
      <ServiceGuaranteeModal visible={isOpen} order={order} onClose={() => setIsOpen(false)} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16 },
  // On a small phone the texts go under the pill.
  facts: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8, rowGap: 4 },
  texts: { flexShrink: 1, marginLeft: 'auto' },
  guarantee: { marginTop: 16, marginHorizontal: 16 },
});
