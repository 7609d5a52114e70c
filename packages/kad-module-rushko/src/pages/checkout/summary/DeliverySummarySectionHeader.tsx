import type { DeliverySlotList } from 'kad-contracts/capacity';
import type { DeliveryCart } from 'kad-contracts/orders';
import { useStoreState } from 'kad-engine';
import { CustomText, Fonts, theme } from 'kad-ui-library';
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { clearCart } from '../../../customer/cart/changeManyLines';
import { cartHasItems, getDeliveryIndex, getNumberOfDeliveries } from '../../../customer/cart/rules/carts';
import type { CheckoutCarts } from '../../../customer/cart/rules/cartsInfo';
import { getDeliveryType } from '../../../customer/orders/rules/display';
import { formatOrderSummaryEta } from '../../../customer/orders/rules/times';
import { DeleteIcon } from '../../../icons/basketIcons';
import { serviceOptionId } from '../../../serviceOptions';
import { FeatureFlagKey } from '../../../session/flags';
import { selectUserFeatureFlag } from '../../../session/selectors';
import { ServiceOptionIndicator } from '../../../shop/slots/badges/ServiceOptionIndicator';
import { ShippingMethodIndicator } from '../../../shop/slots/badges/ShippingMethodIndicator';
import { lookOf } from '../../../shop/slots/serviceOptionConfig';
import { formatDeliveryPillDate } from '../../../shop/slots/slotText';
import { deliveryActions, deliveryState } from '../../../store';
import { GenericPopup } from '../../../ui/modals/GenericPopup';
import { DeliveryRemovalPopup } from '../../basket/pop-ups/DeliveryRemovalPopup';

const { SixtyMinute, OneDay, AllDeliveries } = serviceOptionId;

interface DeliverySummarySectionHeaderProps {
  cart: DeliveryCart;
  basket: CheckoutCarts;
  availableDeliverySlots?: DeliverySlotList;
}

export function DeliverySummarySectionHeader({
  cart,
  basket,
  availableDeliverySlots,
}: DeliverySummarySectionHeaderProps) {
  const hasSlotNames = useStoreState(selectUserFeatureFlag(FeatureFlagKey.EnableSlotDisplayV2));
  const [isAsking, setIsAsking] = useState(false);
  const option = cart.serviceOptionId;
  const firstSlot = availableDeliverySlots?.slots?.[0];
  const slot = availableDeliverySlots?.slots && (cart.deliverySlot?.selectedSlot ?? firstSlot);
  const isImmediate = !!cart.deliverySlot?.immediateDeliverySelected;
  const type = getDeliveryType(option);
  const remove = () => removeDelivery(option);
  const keep = () => setIsAsking(false);

  return (
    <View style={styles.header}>
      <View style={styles.facts}>
        {hasSlotNames ? (
          !!slot?.displayName && <ServiceOptionIndicator serviceOption={option} textOverride={slot.displayName} />
        ) : (
          <ShippingMethodIndicator
            serviceOption={option}
            withTimeslot
            timeslot={formatDeliveryPillDate(slot && { ...slot, allowASAPDelivery: isImmediate }, option)}
          />
        )}
        <View style={styles.texts}>
          {firstSlot && (
            <CustomText
              value={formatOrderSummaryEta(cart.deliverySlot, { startTime: firstSlot.start, endTime: firstSlot.end })}
              style={styles.text}
            />
          )}
          {cartHasItems(basket.sixtyMinCart) && cartHasItems(basket.oneDayCart) && (
            <CustomText
              value={placeAmongDeliveries(basket, option)}
              style={[styles.text, { color: lookOf(option).color }]}
            />
          )}
        </View>
      </View>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={`Remove ${option === SixtyMinute ? '60-minute' : 'Hyper'} Delivery`}
        onPress={() => setIsAsking(true)}
        style={styles.remove}
      >
        <DeleteIcon size={23} />
      </TouchableOpacity>

      {hasSlotNames ? (
        <DeliveryRemovalPopup
          showPopup={isAsking}
          serviceOption={option}
          textOverride={slot?.displayName}
          secondaryButtonLabel="Ignore"
          onPrimaryButtonClick={remove}
          onSecondaryButtonClick={keep}
        />
      ) : (
        <GenericPopup
          visible={isAsking}
          onRequestClose={keep}
          body={`Are you sure you want to cancel your ${type} delivery?`}
          primaryButtonText={`Remove ${type} Delivery`}
          primaryButtonOnSelected={remove}
          secondaryButtonText="Cancel"
          secondaryButtonOnSelected={keep}
        />
      )}
    </View>
  );
}

const placeAmongDeliveries = (basket: CheckoutCarts, option: serviceOptionId) =>
  basket.checkoutServiceOption === AllDeliveries
    ? `Delivery ${getDeliveryIndex(basket, option)} (of ${getNumberOfDeliveries(basket)})`
    : 'Delivery 1 (of 1)';

/** The checkout goes on with the other delivery, if it had one. */
function removeDelivery(option: serviceOptionId) {
  const wereBothCheckedOut = deliveryState().cart.checkoutServiceOption === AllDeliveries;
  const other = option === SixtyMinute ? OneDay : SixtyMinute;
  clearCart(option);
  deliveryActions().cart.updateCheckoutServiceOption(wereBothCheckedOut ? other : undefined);
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: theme.padding },
  facts: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 4,
  },
  texts: { marginLeft: 'auto' },
  text: {
    fontFamily: Fonts.OpenSansBold700,
    fontSize: 16,
    lineHeight: 20,
    color: theme.colors.charcoalDark,
    textAlign: 'right',
  },
  remove: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 13,
    backgroundColor: theme.colors.skyLighter,
  },
});
