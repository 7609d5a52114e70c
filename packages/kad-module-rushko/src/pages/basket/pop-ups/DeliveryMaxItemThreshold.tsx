import type { DeliveryCart } from 'kad-contracts/orders';
import { getTime } from 'kad-engine/time';
import { CustomText, Fonts, theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import { getBasketSize } from '../../../customer/cart/lineItems';
import { getMaxBasketSize } from '../../../customer/cart/rules/limits';
import { DeliverySlotText } from '../../../serviceOptions';
import { ShippingMethodIndicator } from '../../../shop/slots/badges/ShippingMethodIndicator';
import { GenericPopup } from '../../../ui/modals/GenericPopup';
import { CartPill, LOUD_HEADING, Paragraph } from './popupParts';

const { colors } = theme;

interface DeliveryMaxItemThresholdProps {
  /** The one that is over its limit. */
  cart: DeliveryCart;
  enableSlotDisplayV2?: boolean;
  onClose: () => void;
}

export function DeliveryMaxItemThreshold({ onClose, ...delivery }: DeliveryMaxItemThresholdProps) {
  return (
    <GenericPopup
      visible
      heading="YOU'VE REACHED YOUR ITEM LIMIT"
      headingStyle={LOUD_HEADING}
      popupBodyComponent={<DeliveryMaxItemThresholdPopupBody {...delivery} />}
      primaryButtonText="Okay, got it"
      primaryButtonOnSelected={onClose}
      onRequestClose={onClose}
    />
  );
}

function DeliveryMaxItemThresholdPopupBody({
  cart,
  enableSlotDisplayV2,
}: Omit<DeliveryMaxItemThresholdProps, 'onClose'>) {
  const maximum = getMaxBasketSize(cart);
  const limit = `limited to a maximum of ${maximum} items. Please reduce the number of items before checking out.`;
  const count = <CustomText value={`${getBasketSize(cart)} items (Max ${maximum})`} style={styles.count} />;
  const eta = getTime(cart.slot?.startTime);

  return enableSlotDisplayV2 ? (
    <View style={styles.body}>
      <Paragraph>This type of delivery is {limit}</Paragraph>
      <View style={styles.row}>
        <CartPill cart={cart} />
        {count}
      </View>
    </View>
  ) : (
    <View style={styles.body}>
      <View style={styles.row}>
        <ShippingMethodIndicator
          serviceOption={cart.serviceOptionId}
          withText
          customLeftText={DeliverySlotText.sixtyMin}
        />
        <View>
          {!!eta && <CustomText value={`ETA ${eta}`} style={styles.eta} />}
          {count}
        </View>
      </View>
      <Paragraph>NOW deliveries are {limit}</Paragraph>
    </View>
  );
}

const styles = StyleSheet.create({
  body: { gap: 16 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-around', gap: 8 },
  eta: { fontSize: 14, color: colors.greyLighter, textAlign: 'right' },
  count: { fontSize: 14, fontFamily: Fonts.OpenSansBold700, color: colors.raDerizuFauxSalmon, textAlign: 'right' },
});
