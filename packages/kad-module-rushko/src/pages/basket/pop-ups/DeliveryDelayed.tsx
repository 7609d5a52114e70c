import type { DeliveryCart } from 'kad-contracts/orders';
import { theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import { lookOf } from '../../../shop/slots/serviceOptionConfig';
import { extractBoldText } from '../../../text/boldText';
import { GenericPopup, type GenericPopupProps } from '../../../ui/modals/GenericPopup';
import { BoldText } from '../../../ui/text/StyledText';
import { type Basket, delayOf, isSixtyMin } from '../basket';
import { CartPill, Paragraph } from './popupParts';

const HEADING = 'Your delivery time may be delayed';

interface Delays {
  basket: Basket;
  isSixtyMinDelayed: boolean;
  isOneDayDelayed: boolean;
}

export function DeliveryDelayed({
  onCheckout,
  onClose,
  ...delays
}: Delays & { onCheckout: () => void; onClose: () => void }) {
  const { enableSlotDisplayV2 } = delays.basket;
  return (
    <GenericPopup
      visible
      {...contentOf(delays)}
      primaryButtonText={enableSlotDisplayV2 ? 'Checkout Anyway' : 'Checkout'}
      primaryButtonBackgroundColor={theme.colors.raDerizuFauxSalmon}
      primaryButtonOnSelected={onCheckout}
      secondaryButtonText={enableSlotDisplayV2 ? 'Edit Basket' : 'Update Basket'}
      secondaryButtonOnSelected={onClose}
      onRequestClose={onClose}
    />
  );
}

function contentOf({ basket, isSixtyMinDelayed, isOneDayDelayed }: Delays): GenericPopupProps {
  const cart = isSixtyMinDelayed ? basket.sixtyMinCart : basket.oneDayCart;
  if (!basket.enableSlotDisplayV2) {
    return { heading: HEADING, popupBodyComponent: <DeliveryDelayedPopupBody basket={basket} cart={cart} /> };
  }

  const combinedWarning = basket.checkoutStatus.warning;
  if (isSixtyMinDelayed && isOneDayDelayed && combinedWarning) {
    return {
      heading: combinedWarning.title,
      popupBodyComponent: (
        <View style={styles.body}>
          <Paragraph>{combinedWarning.message}</Paragraph>
          <EarlierDelivery cart={basket.sixtyMinCart} />
          <EarlierDelivery cart={basket.oneDayCart} />
        </View>
      ),
    };
  }
  return {
    topComponent: <CartPill cart={cart} />,
    heading: cart.warning?.title || HEADING,
    body: cart.warning?.message,
  };
}

function DeliveryDelayedPopupBody({ basket, cart }: { basket: Basket; cart: DeliveryCart }) {
  const { currentDeliverySlot, deliverySlotAfterChanges } = delayOf(basket, cart);
  return (
    <Paragraph>
      Some products in your {isSixtyMin(cart) ? 'Grocery' : 'Hyper'} delivery are delaying your order to{' '}
      <BoldText>{currentDeliverySlot}</BoldText>. Remove these products for an earlier delivery at{' '}
      <BoldText>{deliverySlotAfterChanges}</BoldText>.
    </Paragraph>
  );
}

function EarlierDelivery({ cart }: { cart: DeliveryCart }) {
  const time = extractBoldText(cart.warning?.message);
  if (!time) return null;
  const { icon: Icon, color } = lookOf(cart.serviceOptionId);
  return (
    <View style={styles.row}>
      <View style={[styles.ring, { borderColor: color }]}>
        <Icon size={24} />
      </View>
      <Paragraph style={styles.earlier}>
        Earlier delivery at <BoldText>{time}</BoldText>
      </Paragraph>
    </View>
  );
}

const styles = StyleSheet.create({
  body: { gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  ring: { padding: 6, borderWidth: 2, borderRadius: 20 },
  earlier: { flex: 1, textAlign: 'left' },
});
