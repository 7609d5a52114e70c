import type { DeliveryCart } from 'kad-contracts/orders';
import { pluralize } from 'kad-engine';
import { Button, CustomText, Fonts, theme } from 'kad-ui-library';
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { getBasketSize } from '../../customer/cart/lineItems';
import { getDeliveryIndex, getNumberOfDeliveries, hasAllOutOfStockItems } from '../../customer/cart/rules/carts';
import { getMaxBasketSize } from '../../customer/cart/rules/limits';
import { FreeDeliveryIcon } from '../../icons/checkoutIcons';
import { ServiceOptionIndicator } from '../../shop/slots/badges/ServiceOptionIndicator';
import { ShippingMethodIndicator } from '../../shop/slots/badges/ShippingMethodIndicator';
import { lookOf } from '../../shop/slots/serviceOptionConfig';
import { formatDeliveryPillDate } from '../../shop/slots/slotText';
import { type Basket, firstSlotOf, getDeliveryFee, spokenNameOf } from './basket';
import { formatSubtotal } from './brandCards';
import { CheckoutIcon } from './CheckoutButton';
import { DeliveryInfo } from './DeliveryInfo';
import { useFreeDelivery } from './KudoSavingsPlusDeliveryBanner';

// The head and the foot of a delivery's section.

const { colors } = theme;

const SMALL_PHONE_WIDTH = 360;

interface Delivery {
  basket: Basket;
  cart: DeliveryCart;
}

export function DeliveryHeader({ basket, cart, children }: Delivery & { children?: ReactNode }) {
  const option = cart.serviceOptionId;
  const deliveries = getNumberOfDeliveries(basket);
  const size = getBasketSize(cart);
  const maximum = getMaxBasketSize(cart);
  const isNarrow = useWindowDimensions().width < SMALL_PHONE_WIDTH;
  const firstSlot = firstSlotOf(basket, cart);
  const areSlotsKnown = !!(firstSlot || basket.firstDeliverySlot);
  return (
    <View style={styles.header}>
      {basket.enableSlotDisplayV2 && cart.slot ? (
        <ServiceOptionIndicator serviceOption={option} timeslot={cart.slot} variant={isNarrow ? 'pdp' : 'standard'} />
      ) : (
        <ShippingMethodIndicator
          serviceOption={option}
          withTimeslot
          showDeliverySlotWeekdayInline
          height={35}
          fontSize={isNarrow ? 12 : 14}
          timeslot={areSlotsKnown ? formatDeliveryPillDate(firstSlot, option) : ''}
        />
      )}
      <View style={styles.texts}>
        {deliveries > 1 && (
          <CustomText
            value={`Delivery ${getDeliveryIndex(basket, option)} (of ${deliveries})`}
            accessibilityRole="header"
            fontColor={lookOf(option).color}
            style={[styles.index, isNarrow && styles.small]}
          />
        )}
        <CustomText
          value={`${size} ${pluralize('item', size)}${maximum > 0 ? ` (Max ${maximum})` : ''}`}
          textAlign="right"
          style={[styles.quiet, isNarrow && styles.small]}
        />
      </View>
      {children}
    </View>
  );
}

export function DeliveryFooter({
  basket,
  cart,
  hasDivider,
  canCheckOut,
  onCheckout,
}: Delivery & { hasDivider: boolean; canCheckOut: boolean; onCheckout: () => void }) {
  const { enableSlotDisplayV2 } = basket;
  const { isEarned } = useFreeDelivery(cart);
  const deliveryFee = getDeliveryFee(basket, cart);
  const isFull = !enableSlotDisplayV2 && !!basket.firstDeliverySlot && !firstSlotOf(basket, cart);
  const isUnavailable = hasAllOutOfStockItems(cart.lineItems) || isFull;
  const disabled = !canCheckOut || isUnavailable;
  const icon = <CheckoutIcon serviceOption={cart.serviceOptionId} disabled={disabled} />;
  return (
    <View style={[styles.footer, hasDivider && styles.divided]}>
      <View style={styles.texts}>
        <CustomText value={`Sub-total ${formatSubtotal(cart.lineItems)}`} style={styles.subtotal} />
        {isEarned && (
          <DeliveryInfo icon={<FreeDeliveryIcon size={23} />} text="Free Delivery" fontSize={16} fontWeight="600" />
        )}
        {isEarned === false && deliveryFee != null && (
          <CustomText value={`Delivery fee R${deliveryFee}`} style={styles.quiet} />
        )}
      </View>
      <Button
        title="Checkout"
        accessibilityLabel={`Checkout ${spokenNameOf(cart)}.`}
        width={131}
        height={40}
        borderRadius={15}
        fontSize={14}
        fontFamily={Fonts.OpenSansBold700}
        titleColor={colors.white}
        buttonColor={colors.raDerizuFauxSalmon}
        LeadingIcon={enableSlotDisplayV2 && icon}
        Icon={!enableSlotDisplayV2 && icon}
        disabled={disabled}
        onPress={onCheckout}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: 8, marginBottom: 12 },
  texts: { flex: 1 },
  index: { fontSize: 14, fontFamily: Fonts.OpenSansBold700, textAlign: 'right' },
  quiet: { fontSize: 14, color: colors.greyLight },
  small: { fontSize: 12 },
  footer: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingTop: theme.padding },
  divided: { borderTopWidth: 1, borderTopColor: colors.skyLight },
  subtotal: { fontSize: 14, fontFamily: Fonts.OpenSansSemiBold600, color: colors.greyLighter },
});
