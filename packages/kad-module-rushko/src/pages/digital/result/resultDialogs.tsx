/*
 * Tells a customer, through dialogs of the engine's `ask`, how a digital purchase or its payment
 * ended. A button is a label with an optional callback, and the callbacks lead to the order's
 * details, a new purchase, another choice of payment method or back to the bank. Order and product
 * ids reach those pages through closures, so a dialog keeps nothing itself. The texts passed in
 * are optional down to the single field, and a dialog opens without them too.
 */
import { ask, safeNavigate } from 'kad-engine';
import { LinearGradient } from 'kad-platform/linear-gradient';
import { CustomText, theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import { retryDigitalOrder } from '../buyAgain';
import { digitalDeliveryImages } from '../pictures';
import { text } from '../textStyles';

/** Written by the service. */
export interface ResultTexts {
  title?: string;
  message?: string;
}

/**
 * The declared tuple type matters: without it TypeScript would infer an array of strings and
 * functions, which is no label followed by a callback.
 */
const viewDetails = (digitalOrderId: string): [string, () => void] => [
  'View Details',
  () => safeNavigate('kad-module-rushko-DigitalDeliveriesHistory', { digitalOrderId }),
];

export function tellPurchaseCompleted(digitalOrderId: string, texts?: ResultTexts) {
  // The title and message go into a custom body here, as they need their own styles below the
  // badge.
  ask({
    header: <SuccessfulDigitalOrderModal />,
    bodyContent: (
      <View style={styles.texts}>
        <CustomText
          value={texts?.title}
          accessibilityRole="header"
          style={[text.extraBold, text.centred, styles.title]}
        />
        <CustomText value={texts?.message} style={[text.regular, text.centred, styles.message]} />
      </View>
    ),
    primary: viewDetails(digitalOrderId),
    secondary: ['Continue Shopping'],
    isResult: true,
  });
}

/**
 * Starts again from the product, whereas a failed payment is retried on the order that already
 * exists. An undefined `productId` is passed on as it is.
 */
export function tellPurchaseFailed(productId: string | undefined, texts?: ResultTexts) {
  ask({
    title: texts?.title,
    message: texts?.message,
    primary: ['Try Again', () => retryDigitalOrder(productId)],
    secondary: ['Continue Shopping'],
    isResult: true,
  });
}

/** `beforeRetry` closes what would lie over the page of payment methods. */
export function tellPaymentFailed(digitalOrderId: string, texts?: ResultTexts, beforeRetry?: () => void) {
  // The order matters: `beforeRetry` runs first, so what it closes is dealt with before the page
  // of payment methods is asked for.
  const retry = () => {
    beforeRetry?.();
    safeNavigate('kad-module-rushko-RetryPaymentMethods', { paidFor: 'digitalOrder', digitalOrderId });
  };
  ask({
    title: texts?.title,
    message: texts?.message,
    primary: ['Retry Payment', retry],
    primaryButtonColor: theme.colors.raDerizuFauxSalmon,
    secondary: ['Cancel Order'],
    isResult: true,
    dismissable: false,
  });
}

/** For who no longer waits, and may have paid for the same in another way: to pay again, they see first what it is. */
export const tellEarlierPaymentFailed = (digitalOrderId: string) =>
  ask({
    title: 'Your digital purchase was not paid',
    primary: viewDetails(digitalOrderId),
    secondary: ['Close'],
    isResult: true,
  });

/** The bank still waits for the customer, who has left its page. */
export const tellPaymentWaits = (texts: ResultTexts | undefined, returnToBank: () => void) =>
  ask({
    title: texts?.title,
    message: texts?.message,
    primary: ['Continue Payment', returnToBank],
    primaryButtonColor: theme.colors.raDerizuFauxSalmon,
    secondary: ['Not Now'],
  });

/**
 * Both stops have the same colour and differ only in opacity, 0.2 to 0, so the band fades out
 * without changing its hue.
 */
function SuccessfulDigitalOrderModal() {
  return (
    <LinearGradient colors={['rgba(56, 168, 174, 0.2)', 'rgba(56, 168, 174, 0)']} style={styles.band}>
      <digitalDeliveryImages.success_badge />
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  band: { width: '100%', alignItems: 'center', paddingTop: 42, borderRadius: theme.borderRadius },
  texts: { gap: 4, paddingHorizontal: theme.padding },
  title: { fontSize: 24, lineHeight: 26 },
  message: { lineHeight: 18, paddingHorizontal: 24 },
});
