import { safeNavigate } from 'kad-engine';
import { type TextInputHandle, theme } from 'kad-ui-library';
import { useRef, useState } from 'react';
import { Keyboard, type ScrollView, StyleSheet, View } from 'react-native';
import { useBasketProducts } from '../../../customer/cart/useBasketProducts';
import { OrderSummaryScreenState as Step } from '../../../customer/orders/constants';
import { serviceOptionId } from '../../../serviceOptions';
import { deliveryState } from '../../../store';
import { HeaderWithHeading, HeaderWithHeadingTheme } from '../../../ui/HeaderWithHeading';
import { PageContentContainer } from '../../../ui/PageContentContainer';
import { ScreenContainer } from '../../../ui/ScreenContainer';
import { StyledKeyboardContainer } from '../../../ui/StyledScreenContainer';
import { VeiledView } from '../../../ui/VeiledView';
import { type ActiveModal, OrderModals } from '../../orders/sheets/OrderModals';
import { usePaymentsFallbackCountdown } from '../../paying/flow/fallbackCountdown';
import { OutOfStockPopup } from '../pop-ups/OutOfStockPopup';
import { screenStateToServiceOption } from '../rules/screenState';
import { useCheckout } from '../session/useCheckout';
import { ActionButton } from './ActionButton';
import { AddressSection } from './AddressSection';
import { BillSection } from './BillSection';
import { OrderSummaryDeliverySection } from './OrderSummaryDeliverySection';

const { colors } = theme;

/** How much of the page stays in view above a delivery that is scrolled to. */
const ROOM_ABOVE_DELIVERY = 120;

const goToPaymentMethods = () => safeNavigate('kad-module-rushko-OrderSummaryPaymentMethods', {});

const goToAddresses = () =>
  safeNavigate('kad-module-rushko-SavedLocations', { allowAddressChange: true, previousPageName: 'OrderSummary' });

export function OrderSummary() {
  const checkout = useCheckout();
  const { session, visit, step } = checkout;
  const { products } = useBasketProducts(
    checkout.carts.flatMap(({ lineItems }) => lineItems ?? []),
    checkout.isFocused,
  );
  const { initiateFallbackCountdown } = usePaymentsFallbackCountdown();
  const [activeModal, setActiveModal] = useState<ActiveModal>();
  const scroller = useRef<ScrollView>(null);
  const cvvField = useRef<TextInputHandle>(null);
  const page = useRef<View>(null);
  const sixtyMinSection = useRef<View>(null);
  const oneDaySection = useRef<View>(null);

  function confirmAddress() {
    // The service refuses every order to a deleted address.
    if (deliveryState().deliveryAddress.isDeleted) goToAddresses();
    else session.visit.set({ deliveryAddressConfirmed: true });
  }

  function askForSlot(option: serviceOptionId) {
    setActiveModal({ key: 'deliverySlot', option });
    const section = option === serviceOptionId.SixtyMinute ? sixtyMinSection : oneDaySection;
    if (!page.current) return;
    section.current?.measureLayout(page.current, (_x, y) => scroller.current?.scrollTo({ y: y - ROOM_ABOVE_DELIVERY }));
  }

  function askForCvv() {
    scroller.current?.scrollToEnd();
    cvvField.current?.focus();
  }

  async function takeStep() {
    Keyboard.dismiss();
    if (!visit.quote) {
      // With totals and slots the next step may be another one, which the customer should see first.
      if ((await session.retryPricing()) && step === Step.ConfirmDeliveryAddress) confirmAddress();
      return;
    }
    const optionWithoutSlot = screenStateToServiceOption(step);
    if (optionWithoutSlot) askForSlot(optionWithoutSlot);
    else if (step === Step.ConfirmDeliveryAddress) confirmAddress();
    else if (step === Step.AddPaymentMethod) goToPaymentMethods();
    else if (step === Step.EnterCVV) askForCvv();
    else session.makePayment(products, initiateFallbackCountdown);
  }

  return (
    <StyledKeyboardContainer behavior="height">
      <ScreenContainer
        backgroundColour={colors.white}
        renderHeaderComponent={() => (
          <HeaderWithHeading heading="Order Summary" headerTheme={HeaderWithHeadingTheme.Light} fontSize={28} />
        )}
      >
        <PageContentContainer backgroundColour={colors.white} scrollViewRef={scroller}>
          <View ref={page}>
            {/* Once the order exists, a change here would not reach it. */}
            <VeiledView isVeiled={visit.phase === 'unauthorised'}>
              <AddressSection
                isConfirmed={visit.deliveryAddressConfirmed}
                phoneNumber={visit.contactDetails?.phoneNumber}
                onConfirm={confirmAddress}
                onChange={goToAddresses}
                openModal={setActiveModal}
              />
              <VeiledView isVeiled={!visit.deliveryAddressConfirmed}>
                <View style={styles.deliveries}>
                  {checkout.carts.map((cart) => (
                    <OrderSummaryDeliverySection
                      key={cart.serviceOptionId}
                      ref={cart.serviceOptionId === serviceOptionId.SixtyMinute ? sixtyMinSection : oneDaySection}
                      cart={cart}
                      checkout={checkout}
                      products={products}
                      openModal={setActiveModal}
                    />
                  ))}
                </View>
                <BillSection
                  checkout={checkout}
                  cvvField={cvvField}
                  openDiscountModal={() => setActiveModal({ key: 'discountCode' })}
                  goToPaymentMethods={goToPaymentMethods}
                />
              </VeiledView>
            </VeiledView>
          </View>
        </PageContentContainer>
        <ActionButton
          orderSummaryScreenState={step}
          disabled={checkout.isDisabled}
          handleActionButtonPressed={takeStep}
        />
        <OutOfStockPopup visible={visit.isOutOfStock && checkout.isFocused} />
        <OrderModals
          checkout={checkout}
          activeModal={checkout.isFocused ? activeModal : undefined}
          setActiveModal={setActiveModal}
        />
      </ScreenContainer>
    </StyledKeyboardContainer>
  );
}

const styles = StyleSheet.create({
  deliveries: { gap: 8, padding: 8, backgroundColor: colors.skyLight },
});
