import type { PaymentMethod } from 'kad-contracts/payments';
import { type TextInputHandle, theme } from 'kad-ui-library';
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { getCardType } from '../../../customer/payments/rules/cardType';
import { getUsedPaymentMethodDisplayText, isCapitecPay } from '../../../customer/payments/rules/methods';
import { PaymentMethodTypeIcon } from '../../../customer/payments/ui/PaymentCardIcon';
import { AddCardIcon } from '../../../icons/checkoutIcons';
import { useUser } from '../../../session/selectors';
import { OrderInfoSection } from '../../orders/ui/OrderInfoSection';
import { CvvInput } from './CvvInput';

interface PaymentDetailsProps {
  method?: PaymentMethod | null;
  cvv: string;
  setCvv: (cvv: string) => void;
  cvvField?: Ref<TextInputHandle>;
  goToPaymentMethods: () => void;
}

/** How an order will be paid. A card is asked for its CVV when it needs one, or until the customer opts out. */
export function PaymentDetails({ method, cvv, setCvv, cvvField, goToPaymentMethods }: PaymentDetailsProps) {
  const isPrompted = !useUser()?.dontPopUpCVV;
  return (
    <View style={styles.section}>
      <OrderInfoSection
        headerText={method ? 'Payment details' : undefined}
        bodyText={method ? getUsedPaymentMethodDisplayText(method) : 'Add Payment Method'}
        leftIcon={method ? <PaymentMethodTypeIcon paymentMethod={method} /> : <AddCardIcon />}
        showButtonBackground={!method}
        buttonBackgroundColor={theme.colors.skyLight}
        StyledOrderInfoSectionMarginTop={0}
        onPress={goToPaymentMethods}
      />
      {method && !isCapitecPay(method) && (method.options?.cvvRequired || isPrompted) && (
        <View style={styles.cvv}>
          <CvvInput ref={cvvField} cardType={getCardType(method.options?.maskedCardNumber)} cvv={cvv} setCvv={setCvv} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { paddingVertical: 8 },
  cvv: { marginTop: 8, marginLeft: 68, marginRight: theme.margin },
});
