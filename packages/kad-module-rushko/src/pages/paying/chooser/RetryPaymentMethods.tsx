import type { PaymentMethod } from 'kad-contracts/payments';
import { generateTestId, type ScreenProps } from 'kad-engine';
import { Button } from 'kad-ui-library';
import { useState } from 'react';
import { PaymentMethodType } from '../../../customer/payments/constants';
import { paymentOwner } from '../../../customer/payments/owners';
import { canRetryPayment } from '../../../customer/payments/rules/methods';
import { PageBody, PageTitle, PaymentMethodsErrorScreen, PaymentPage } from '../../../customer/payments/ui/PaymentPage';
import { useLoadUnderLoader } from '../../../customer/payments/ui/useLoadUnderLoader';
import { selectUserIdentifier } from '../../../session/selectors';
import { useDelivery } from '../../../store';
import { AvailablePaymentMethods } from './AvailablePaymentMethods';
import { PreviouslyUsedPaymentMethods } from './PreviouslyUsedPaymentMethods';

/** Pays again for something whose payment has failed. */
export function RetryPaymentMethods({ route }: ScreenProps<'kad-module-rushko-RetryPaymentMethods'>) {
  const thing = route.params;
  const retry = paymentOwner(thing, 'retry');
  const hasCustomer = !!useDelivery(selectUserIdentifier);
  const [selected, setSelected] = useState<PaymentMethod>();
  const [cvvs, setCvvs] = useState<Record<string, string>>({});

  const { data, reload } = useLoadUnderLoader(['payment methods', thing], () => retry.fetchMethods(thing), hasCustomer);

  const cvvOf = (method?: PaymentMethod) => cvvs[method?.options?.token ?? ''] ?? '';
  const pay = (method: PaymentMethod) => retry.pay(thing, method, cvvOf(method));

  if (!hasCustomer) return <PaymentMethodsErrorScreen heading="PAYMENT METHODS" />;
  const makePayment = (
    <Button
      variant="primary"
      title="Make Payment"
      testID={generateTestId('payment-method-confirm-btn')}
      disabled={!canRetryPayment(selected, cvvOf(selected))}
      onPress={() => selected && pay(selected)}
    />
  );
  return (
    <PaymentPage heading="PAYMENT METHODS">
      <PageTitle value="Payment Methods" />
      {data && (
        <PageBody buttons={makePayment}>
          <PreviouslyUsedPaymentMethods
            paymentMethods={data.paymentOptions}
            selectedPaymentMethod={selected}
            onSelectedPaymentMethod={setSelected}
            cvv={cvvs}
            setCvv={(token, text) => setCvvs({ ...cvvs, [token]: text })}
          />
          <AvailablePaymentMethods
            enabledPaymentMethods={data.enabledPaymentMethods}
            onAddingEnded={reload}
            onPressedCapitecPay={() => pay({ type: PaymentMethodType.StitchCapitecPay })}
          />
        </PageBody>
      )}
    </PaymentPage>
  );
}
