import type { DeliveryCart } from 'kad-contracts/orders';
import { theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import { DeliverySlotText, serviceOptionId } from '../../../serviceOptions';
import { ShippingMethodIndicator } from '../../../shop/slots/badges/ShippingMethodIndicator';
import { formatDeliveryPillDate } from '../../../shop/slots/slotText';
import { GenericPopup } from '../../../ui/modals/GenericPopup';
import { BoldText } from '../../../ui/text/StyledText';
import type { Basket } from '../basket';
import { CartPill, getSlotName, LOUD_HEADING, Paragraph } from './popupParts';

interface CombineAndSaveInformationProps {
  basket: Basket;
  onCombine: () => void;
  onClose: () => void;
}

export function CombineAndSaveInformation({ basket, onCombine, onClose }: CombineAndSaveInformationProps) {
  const { enableSlotDisplayV2, sixtyMinCart, oneDayCart } = basket;
  return (
    <GenericPopup
      visible
      topComponent={enableSlotDisplayV2 && <CartPill cart={oneDayCart} />}
      heading="COMBINE INTO SINGLE DELIVERY"
      headingStyle={enableSlotDisplayV2 ? undefined : LOUD_HEADING}
      popupBodyComponent={
        enableSlotDisplayV2 ? (
          <Paragraph>
            You can combine your <BoldText>{deliveryName(sixtyMinCart)}</BoldText> with your{' '}
            <BoldText>{deliveryName(oneDayCart)}</BoldText> for a single delivery.
          </Paragraph>
        ) : (
          <CombineAndSavePopupBody basket={basket} />
        )
      }
      primaryButtonText="Combine Deliveries"
      primaryButtonOnSelected={onCombine}
      secondaryButtonText="No, Thanks"
      secondaryButtonOnSelected={onClose}
      onRequestClose={onClose}
    />
  );
}

const deliveryName = ({ slot }: DeliveryCart) => `${getSlotName(slot) ?? ''} delivery`.trim();

function CombineAndSavePopupBody({ basket }: { basket: Basket }) {
  const timeslot = formatDeliveryPillDate(basket.firstDeliverySlot?.firstAvailableSlotOneDay, serviceOptionId.OneDay);
  return (
    <View style={styles.body}>
      <Paragraph style={styles.grey}>
        Combine your <BoldText>{DeliverySlotText.sixtyMin}</BoldText> with your later
        <BoldText> {timeslot} Hyper</BoldText> order for a single delivery?
      </Paragraph>
      <ShippingMethodIndicator
        serviceOption={serviceOptionId.OneDay}
        withText
        withTimeslot
        timeslot={timeslot}
        height={35}
        timeSlotTextColor={theme.colors.brindleHyperGreen}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  body: { alignItems: 'center', gap: 16 },
  grey: { color: theme.colors.greyLight },
});
