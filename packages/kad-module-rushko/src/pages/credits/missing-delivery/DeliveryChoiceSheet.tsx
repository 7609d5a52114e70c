/*
 * Asks which delivery of an order group went missing. The orders are split by whether they were
 * delivered within the last hour: the recent ones come first and can be pressed, the others follow
 * greyed out with the reason. Pressing an open row hands its order to onChoose; closing the sheet
 * is left to the caller.
 */
import type { Order, OrderGroup } from 'kad-contracts/orders';
import { getTime } from 'kad-engine';
import { CustomText, Fonts, theme } from 'kad-ui-library';
import { Fragment } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { ONE_HOUR_MS } from '../../../constants';
import { ChevronRightIcon } from '../../../icons/kitIcons';
import { ShippingMethodIndicator } from '../../../shop/slots/badges/ShippingMethodIndicator';
import { HorizontalLineDivider } from '../../../ui/dividers';
import { getOrdersDeliveredOutsideTimeframe, getOrdersDeliveredWithinTimeframe } from '../rules/claimWindows';
import { OptionsSheet } from '../ui/OptionsSheet';

const { colors } = theme;

interface DeliveryChoiceSheetProps {
  orderGroup: OrderGroup;
  onChoose: (order: Order) => void;
  onClose: () => void;
}

export function DeliveryChoiceSheet({ orderGroup, onChoose, onClose }: DeliveryChoiceSheetProps) {
  // Kept apart from the joined list because it also decides which rows are open. Both calls must
  // get the same window, or an order could be listed twice or be left out.
  const recent = getOrdersDeliveredWithinTimeframe(orderGroup, ONE_HOUR_MS);
  // Spreading keeps the same order objects, which recent.includes needs, as it compares by
  // reference. With A delivered 20 minutes ago and B 90 minutes ago the list is [A, B], and just A
  // is open.
  const orders = [...recent, ...getOrdersDeliveredOutsideTimeframe(orderGroup, ONE_HOUR_MS)];
  return (
    <OptionsSheet visible heading="Which delivery was not received?" onCloseButtonPress={onClose}>
      {orders.map((order, index) => (
        <Fragment key={order.id}>
          {index > 0 && <HorizontalLineDivider />}
          <DeliveryRow order={order} isOpen={recent.includes(order)} onPress={() => onChoose(order)} />
        </Fragment>
      ))}
    </OptionsSheet>
  );
}

/**
 * A closed row is disabled, loses its arrow and gains the note. The note spells out 60 minutes in
 * words, so it has to be edited along with ONE_HOUR_MS. Without a delivery time the row reads
 * "Delivered" and nothing more.
 */
function DeliveryRow({ order, isOpen, onPress }: { order: Order; isOpen: boolean; onPress: () => void }) {
  return (
    <TouchableOpacity accessibilityRole="button" disabled={!isOpen} onPress={onPress} style={styles.delivery}>
      <View style={styles.row}>
        <ShippingMethodIndicator
          serviceOption={order.serviceOptionId}
          withText
          active={isOpen}
          showDeliveryServiceOptions={isOpen}
        />
        <CustomText
          value={`Delivered  ${getTime(order.orderDelivery?.timeDelivered) ?? ''}`}
          fontColor={isOpen ? colors.charcoalbase : colors.greyLighter}
          style={styles.time}
        />
        {isOpen && <ChevronRightIcon />}
      </View>
      {!isOpen && (
        <CustomText value="The 60-minute window to report this delivery as missing has closed." style={styles.note} />
      )}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  delivery: { gap: 4 },
  row: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: 6 },
  time: { flex: 1, fontFamily: Fonts.OpenSansBold700, fontSize: 16 },
  note: { fontFamily: Fonts.OpenSansRegular400, fontSize: 12, color: colors.greyLighter },
});
