import { ask, generateTestId, type ScreenProps, safeNavigate } from 'kad-engine';
import { Button, CustomText, Fonts, type TextInputHandle, theme } from 'kad-ui-library';
import { useRef } from 'react';
import { Keyboard, type ScrollView, StyleSheet, View } from 'react-native';
import { OrderSummaryScreenState as Step, TotalsToDisplay } from '../../../customer/orders/constants';
import { formatCardExpiryMonth } from '../../../customer/payments/rules/methods';
import { goBackOrHome } from '../../../navigation/resets';
import { toRands } from '../../../text/money';
import { HorizontalLineDivider } from '../../../ui/dividers';
import { GenericPopup } from '../../../ui/modals/GenericPopup';
import { PageContentContainer } from '../../../ui/PageContentContainer';
import { PaymentDetails } from '../../checkout/payment-details/PaymentDetails';
import { getActionButtonText } from '../../checkout/rules/screenState';
import { FinancialSummarySection } from '../../orders/totals/FinancialSummarySection';
import { DigitalBadge } from '../DigitalBadge';
import { Page } from '../Page';
import { text } from '../textStyles';
import { DigitalDeliverySection } from './DigitalDeliverySection';
import { useDigitalPurchase } from './useDigitalPurchase';

const { colors } = theme;

const WENT_WRONG = 'Something went wrong';

const FAILURE_TEXTS = {
  failed: { heading: WENT_WRONG, body: 'Something went wrong. Please try again' },
  changed: { heading: 'Something has changed', body: 'Please check the new total before you pay.' },
  unavailable: { heading: WENT_WRONG, body: 'This product is not available at the moment.' },
  unconfirmed: {
    heading: WENT_WRONG,
    body: 'We could not confirm your purchase. Please check Airtime, Vouchers & Bill Payments in My Profile before you try again.',
  },
};

type Props = ScreenProps<'kad-module-rushko-DigitalOrderSummary'>;

/** An open summary may be handed another product or recipient, and then begins anew. */
export function DigitalOrderSummary(props: Props) {
  const { product, recipient } = props.route.params;
  return <Summary key={`${product.id} ${recipient?.id}`} {...props} />;
}

function Summary({ route, navigation }: Props) {
  const { product, recipient } = route.params;
  const purchase = useDigitalPurchase(product, recipient);
  const { options, totals, step, failure } = purchase;
  const priced = totals ? { ...product, price: toRands(totals.cartTotal, totals.priceFactor) } : product;
  const scroller = useRef<ScrollView>(null);
  const cvvField = useRef<TextInputHandle>(null);

  const goToPaymentMethods = () =>
    safeNavigate('kad-module-rushko-OrderSummaryPaymentMethods', {
      paymentMethods: options?.paymentOptions?.map(formatCardExpiryMonth) ?? [],
      enabledPaymentMethods: options?.enabledPaymentMethods ?? [],
    });

  const askToCancel = () =>
    ask({
      bodyContent: <CancelQuestion />,
      primary: ['Go Back'],
      secondary: ['Cancel Purchase', () => goBackOrHome(navigation)],
    });

  function askForCvv() {
    scroller.current?.scrollToEnd();
    cvvField.current?.focus();
  }

  function takeStep() {
    Keyboard.dismiss();
    if (step === Step.MakePayment) purchase.onMakePayment();
    else if (step === Step.AddPaymentMethod) goToPaymentMethods();
    else askForCvv();
  }

  const buttons = (
    <>
      <Button
        testID={generateTestId('digital-order-summary-make-payment-btn')}
        title={getActionButtonText(step)}
        width="100%"
        fontFamily={Fonts.OpenSansBold700}
        borderRadius={theme.borderRadius}
        titleColor={colors.white}
        buttonColor={step === Step.MakePayment ? colors.raDerizuFauxSalmon : colors.brindleTeal}
        disabled={!totals}
        onPress={takeStep}
      />
      <Button variant="primary" negative title="Cancel" onPress={askToCancel} />
    </>
  );

  return (
    <Page heading="Order Summary" buttons={buttons}>
      <PageContentContainer backgroundColour={colors.white} scrollViewRef={scroller} onRefresh={purchase.priceAgain}>
        <DigitalDeliverySection product={priced} recipient={recipient} onDeleteDigitalItem={askToCancel} />
        {purchase.needsMethod && (
          <>
            <PaymentDetails
              method={purchase.method}
              cvv={purchase.cvv}
              setCvv={purchase.setCvv}
              cvvField={cvvField}
              goToPaymentMethods={goToPaymentMethods}
            />
            <HorizontalLineDivider height={theme.margin / 2} color={colors.skyLight} />
          </>
        )}
        <FinancialSummarySection
          summaryDescription="Payment Amount"
          totals={totals}
          totalsToDisplay={TotalsToDisplay.DigitalTotals}
        />
      </PageContentContainer>
      {failure && (
        <GenericPopup
          visible
          {...FAILURE_TEXTS[failure]}
          primaryButtonText="Okay, got it"
          primaryButtonOnSelected={purchase.dismissFailure}
          onRequestClose={purchase.dismissFailure}
        />
      )}
    </Page>
  );
}

function CancelQuestion() {
  return (
    <View style={styles.question}>
      <DigitalBadge />
      <CustomText
        value="Are you sure you want to cancel this purchase?"
        accessibilityRole="header"
        style={[text.bold, text.centred, styles.questionText]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  question: { alignItems: 'center', gap: 16, paddingHorizontal: theme.margin },
  questionText: { fontSize: 18 },
});
