import type { PaymentMethod } from 'kad-contracts/payments';
import { CouldNotLoad, generateTestId, type ScreenProps, useSendOnce } from 'kad-engine';
import { Button, CustomText, Skeleton, SkeletonBlock, theme } from 'kad-ui-library';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  formatRefundMethodExpirationDate,
  getRefundMethodCardType,
  getRefundMethodMaskedNumber,
  isRefundMethodExpired,
  resolvePaymentMethodIdentifier,
} from '../../../customer/payments/rules/refunds';
import { PaymentCardIcon } from '../../../customer/payments/ui/PaymentCardIcon';
import { PaymentMethodsEmptyMessage } from '../../../customer/payments/ui/PaymentMethodsEmptyMessage';
import { PageBody, PageTitle, PaymentPage } from '../../../customer/payments/ui/PaymentPage';
import { PaymentRow } from '../../../customer/payments/ui/PaymentRow';
import { RadioButton } from '../../../ui/controls/RadioButton';
import { refundToBank } from './refund';
import { useRefundMethods } from './useRefundMethods';

type Props = ScreenProps<'kad-module-rushko-WalletRefundPaymentMethods'>;

export function WalletRefundPaymentMethods({ route, navigation }: Props) {
  const { data: methods, isLoading, failure, reload } = useRefundMethods();
  const [selectedId, setSelectedId] = useState<string>();
  const selected = methods?.find((method) => resolvePaymentMethodIdentifier(method) === selectedId);

  const leave = () => {
    if (navigation.isFocused()) navigation.goBack();
  };
  // Every outcome leaves the screen, so it sends one request at most.
  const { send: requestRefund } = useSendOnce(async (_attempt, method: PaymentMethod) => {
    await refundToBank({ ...route.params, method, leave });
    return true;
  });

  const buttons = (
    <>
      <Button
        variant="primary"
        title="Request Bank Refund"
        testID="request-bank-refunc-cta"
        disabled={!selected}
        onPress={() => selected && requestRefund(selected)}
      />
      <Button variant="secondary" negative title="Cancel" testID="cancel-cta" onPress={leave} />
    </>
  );
  return (
    <PaymentPage heading="WALLET BALANCE">
      <PageTitle value="payment methods" testID={generateTestId('wallet-refund-payment-methods-heading-text')} />
      {!methods && failure ? (
        <CouldNotLoad onRetry={reload} />
      ) : (
        <PageBody buttons={buttons}>
          {isLoading && (
            <Skeleton style={styles.list}>
              <SkeletonBlock height={64} />
              <SkeletonBlock height={64} />
            </Skeleton>
          )}
          {methods && <RefundMethods methods={methods} selected={selected} onSelect={setSelectedId} />}
        </PageBody>
      )}
    </PaymentPage>
  );
}

interface RefundMethodsProps {
  methods: PaymentMethod[];
  selected?: PaymentMethod;
  onSelect(identifier?: string): void;
}

function RefundMethods({ methods, selected, onSelect }: RefundMethodsProps) {
  if (methods.length === 0) {
    return (
      <PaymentMethodsEmptyMessage
        title="No refund options available"
        body="You currently have no payment methods loaded to your profile."
      />
    );
  }
  return (
    <>
      <CustomText
        value="Select the payment method for your bank refund"
        testID={generateTestId('wallet-refund-payment-methods-sub-heading-container')}
        fontSize={14}
        fontColor={theme.colors.greyLighter}
      />
      <View testID={generateTestId('wallet-refund-payment-methods-card-container')} style={styles.list}>
        {methods.map((method) => (
          <PaymentRow
            key={resolvePaymentMethodIdentifier(method)}
            icon={<PaymentCardIcon cardType={getRefundMethodCardType(method)} useBaseIcon />}
            title={getRefundMethodMaskedNumber(method)}
            subtitle={formatRefundMethodExpirationDate(method)}
            isChecked={method === selected}
            disabled={isRefundMethodExpired(method)}
            testID={method.options?.displayIdentifier}
            onPress={() => onSelect(resolvePaymentMethodIdentifier(method))}
          >
            <RadioButton size={24} isChecked={method === selected} fillColor={theme.colors.skyLight} />
          </PaymentRow>
        ))}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  list: { gap: 12 },
});
