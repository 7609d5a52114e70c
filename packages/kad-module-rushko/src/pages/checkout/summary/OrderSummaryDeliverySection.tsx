import type { CartDeliverySlot } from 'kad-contracts/capacity';
import type { DeliveryCart } from 'kad-contracts/orders';
import { theme } from 'kad-ui-library';
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatOrderDeliverySlot, formatOrderSummaryEta } from '../../../customer/orders/rules/times';
import { NO_TIP } from '../../../customer/orders/rules/tips';
import { ClockIcon, DriverTipIcon, NoteIcon } from '../../../icons/checkoutIcons';
import type { Product } from '../../../shop/catalogue/product';
import { StyledDivider } from '../../../ui/dividers';
import type { ActiveModal } from '../../orders/sheets/OrderModals';
import { OrderInfoSection } from '../../orders/ui/OrderInfoSection';
import { TipAmountList } from '../../orders/ui/TipAmountList';
import type { Checkout } from '../session/useCheckout';
import { DeliveryItems } from './DeliveryItems';
import { DeliverySummarySectionHeader } from './DeliverySummarySectionHeader';

const { colors } = theme;

const ROW = { StyledOrderInfoSectionMarginTop: 8, contentContainerMarginLeft: 8 };

interface OrderSummaryDeliverySectionProps {
  ref?: Ref<View>;
  cart: DeliveryCart;
  checkout: Checkout;
  products: Product[];
  openModal: (modal: ActiveModal) => void;
}

/** One delivery: its time, products, tip and note. */
export function OrderSummaryDeliverySection({
  ref,
  cart,
  checkout,
  products,
  openModal,
}: OrderSummaryDeliverySectionProps) {
  const { quote, tips, notes, driverTipAmounts } = checkout.visit;
  const option = cart.serviceOptionId;
  const slotList = quote?.deliverySlots?.[cart.id];
  const slotText = slotTextOf(cart.deliverySlot);
  const tip = tips[option] ?? NO_TIP;
  const note = notes[option];

  return (
    <View ref={ref} style={styles.card}>
      <DeliverySummarySectionHeader cart={cart} basket={checkout.basket} availableDeliverySlots={slotList} />
      <StyledDivider color={colors.skyLight} />
      <OrderInfoSection
        {...ROW}
        headerText={slotText && 'View or change your delivery time'}
        bodyText={slotText || 'Choose Timeslot'}
        leftIcon={<ClockIcon />}
        showButtonBackground={!slotText}
        buttonBackgroundColor={colors.skyLight}
        shouldDisableCTA={!slotList?.slots?.length}
        onPress={() => openModal({ key: 'deliverySlot', option })}
      />
      <DeliveryItems cart={cart} products={products} medicalAidClaimViews={quote?.medicalAidClaimViews} />
      <OrderInfoSection
        {...ROW}
        headerText={tip.amount ? 'Change Driver Tip' : undefined}
        bodyText={tip.amount ? undefined : 'Add Driver Tip'}
        leftIcon={<DriverTipIcon />}
        hideRightIcon
        sectionBodyComponent={
          !!driverTipAmounts?.driverTipAmounts.length && (
            <TipAmountList
              driverTipAmounts={driverTipAmounts}
              serviceOption={option}
              selectedTipAmount={tip.amount}
              customTipAmount={tip.custom}
              showCustomTipAmount
              onTipAmountPressed={(amount) => checkout.session.chooseTip(amount, option)}
              onCustomTipAmountPressed={() => openModal({ key: 'customDriverTip', option })}
            />
          )
        }
      />
      <OrderInfoSection
        {...ROW}
        headerText={note && 'Update delivery note'}
        bodyText={note || 'Add delivery note'}
        leftIcon={<NoteIcon />}
        onPress={() => openModal({ key: 'deliveryInstructions', option })}
      />
    </View>
  );
}

const slotTextOf = (choice?: CartDeliverySlot | null) =>
  choice?.immediateDeliverySelected
    ? `60 Minutes (${formatOrderSummaryEta(choice)})`
    : formatOrderDeliverySlot(choice?.selectedSlot);

const styles = StyleSheet.create({
  card: { paddingBottom: 16, borderRadius: 15, backgroundColor: colors.white },
});
