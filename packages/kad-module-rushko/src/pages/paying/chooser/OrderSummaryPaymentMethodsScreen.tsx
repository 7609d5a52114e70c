import type { PaymentMethod } from 'kad-contracts/payments';
import { generateTestId, type ScreenProps, useSendOnce, withLoader } from 'kad-engine';
import { Button } from 'kad-ui-library';
import { useState } from 'react';
import { PaymentMethodType } from '../../../customer/payments/constants';
import { onFetchUserPaymentMethodsApiCall } from '../../../customer/payments/methods';
import { determineCartIds, getPaymentMethodToAutoSelect } from '../../../customer/payments/rules/methods';
import { PageBody, PageTitle, PaymentMethodsErrorScreen, PaymentPage } from '../../../customer/payments/ui/PaymentPage';
import { useLoadUnderLoader } from '../../../customer/payments/ui/useLoadUnderLoader';
import { selectUserIdentifier } from '../../../session/selectors';
import { deliveryActions, deliveryState, useDelivery } from '../../../store';
import { AvailablePaymentMethods } from './AvailablePaymentMethods';
import { PreviouslyUsedPaymentMethods } from './PreviouslyUsedPaymentMethods';

/** Chooses what the checkout pays with. The checkout asks for the CVV itself. */
export function OrderSummaryPaymentMethodsScreen({
  route,
  navigation,
}: ScreenProps<'kad-module-rushko-OrderSummaryPaymentMethods'>) {
  const { paymentMethods, enabledPaymentMethods } = route.params ?? {};
  const hasCustomer = !!useDelivery(selectUserIdentifier);
  const { checkoutServiceOption, sixtyMinCart, oneDayCart } = useDelivery(({ cart }) => cart);
  const cartIds = determineCartIds(checkoutServiceOption, sixtyMinCart, oneDayCart);
  const [selected, setSelected] = useState(() => deliveryState().cart.selectedPaymentMethod);

  const mustLoad = !paymentMethods && !enabledPaymentMethods && cartIds.some(Boolean);
  const loadMethods = () => onFetchUserPaymentMethodsApiCall({ cartIds });
  const { data, reload } = useLoadUnderLoader(['payment methods', { cartIds }], loadMethods, mustLoad && hasCustomer);
  const methods = paymentMethods ?? data?.paymentOptions ?? [];

  // Once only: a second press would leave the checkout too.
  const { send: leaveWith } = useSendOnce(async (_attempt, method?: PaymentMethod | null) => {
    if (method) deliveryActions().cart.updateSelectedPaymentMethod(method);
    navigation.goBack();
    return true;
  });

  const leaveWithNewestCard = async () => {
    const { result } = await withLoader(loadMethods);
    leaveWith(getPaymentMethodToAutoSelect(result?.paymentOptions, true));
  };

  if (!hasCustomer) return <PaymentMethodsErrorScreen heading="PAYMENT METHODS" />;
  const confirm = methods.length > 0 && (
    <Button
      variant="primary"
      title="Confirm"
      testID={generateTestId('payment-method-confirm-btn')}
      disabled={!selected}
      onPress={() => leaveWith(selected)}
    />
  );
  return (
    <PaymentPage heading="PAYMENT METHODS">
      <PageTitle value="Payment Methods" />
      {(data || !mustLoad) && (
        <PageBody buttons={confirm}>
          <PreviouslyUsedPaymentMethods
            paymentMethods={methods}
            selectedPaymentMethod={selected}
            onSelectedPaymentMethod={setSelected}
          />
          <AvailablePaymentMethods
            enabledPaymentMethods={enabledPaymentMethods ?? data?.enabledPaymentMethods}
            onAddingEnded={(isCardAdded) => (isCardAdded ? leaveWithNewestCard() : reload())}
            onPressedCapitecPay={() => leaveWith({ type: PaymentMethodType.StitchCapitecPay })}
          />
        </PageBody>
      )}
    </PaymentPage>
  );
}
