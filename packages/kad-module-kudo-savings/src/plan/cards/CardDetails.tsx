import {
  ask,
  generateTestId,
  type ScreenProps,
  showToast,
  ToastyType,
  useWrite,
  withLoader,
  writeFailureText,
} from 'kad-engine';
import { Button, TextInput } from 'kad-ui-library';
import { useState } from 'react';
import { getDayWithOrdinal } from '../../format/dates';
import { currentSession } from '../../profile';
import { billCard, billingInformationFor } from '../api';
import { FormBody, FormPage } from '../payment/FormPage';
import { KudoSavingsPlusCVVTsAndCs } from '../payment/KudoSavingsPlusCVVTsAndCs';
import { useKsPlusSubscriptionStatus } from '../useSubscriptionStatus';

export function CardDetails({ route, navigation }: ScreenProps<'module-kudo-savings-CardDetails'>) {
  const { mongoUserId, cardToken, maskedCardNumber = '', expiryMonth, expiryYear } = route.params;
  const nextBillingAt = useKsPlusSubscriptionStatus().subscription?.nextBillingAt;
  const [isDisabled, setIsDisabled] = useState(true);
  const goBack = () => navigation.goBack();

  const bill = () => billCard({ uid: currentSession().uid, billing: billingInformationFor(mongoUserId, cardToken) });
  const { send: billThisCard } = useWrite(() => withLoader(bill), {
    done() {
      showToast({ type: ToastyType.Success, message: 'Payment method updated' });
      goBack();
    },
    failed: (failure, retry) =>
      ask({
        title: 'Something went wrong',
        message: writeFailureText(failure, 'Please try again later.'),
        primary: ['Try again', retry],
        secondary: ['Thanks, I Will Do This Later', goBack],
      }),
  });

  const buttons = (
    <>
      <Button
        variant="primary"
        title="Use this card"
        disabled={isDisabled}
        onPress={() => billThisCard()}
        testID={generateTestId('use-this-card-btn')}
      />
      <Button variant="primary" negative title="Back" onPress={goBack} testID={generateTestId('back-btn')} />
    </>
  );

  return (
    <FormPage heading="CARD DETAILS">
      <FormBody footer={buttons}>
        <ReadOnlyField label="Card Number" value={maskedCardNumber} />
        <ReadOnlyField
          label="Expiry Date"
          value={expiryMonth && expiryYear ? `${String(expiryMonth).padStart(2, '0')}/${expiryYear}` : ''}
        />
        <KudoSavingsPlusCVVTsAndCs
          nextBillingDate={nextBillingAt && getDayWithOrdinal(nextBillingAt)}
          setPrimaryActionDisabled={setIsDisabled}
        />
      </FormBody>
    </FormPage>
  );
}

const ReadOnlyField = ({ label, value }: { label: string; value: string }) => (
  <TextInput
    label={label}
    textInputValue={value}
    isEditable={false}
    handleOnChange={() => {}}
    width="100%"
    textAlign="left"
    paddingLeft={16}
  />
);
