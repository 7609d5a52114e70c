import { generateTestId, getFormattedAmount, type ScreenProps } from 'kad-engine';
import { Button, CustomText, theme } from 'kad-ui-library';
import { type ReactNode, useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { WalletIcon } from '../../../icons/profileIcons';
import { BarcodeIcon } from '../../../icons/searchIcons';
import { goBackOrHome } from '../../../navigation/resets';
import { sanitizeCurrencyInput } from '../../../text/typedNumbers';
import { CustomTextInput } from '../../../ui/controls/CustomTextInput';
import { HorizontalLineDivider } from '../../../ui/dividers';
import { AccountHolderIcon, BillIcon } from '../icons';
import { Page } from '../Page';
import { text } from '../textStyles';
import { SAMPLE_ACCOUNT } from './samples';

const { biller, holder, balance, previousPayments } = SAMPLE_ACCOUNT;

/** Shows the sample account, whatever the reference. "Pay Now" has no action yet. */
export function PayAccount({ route, navigation }: ScreenProps<'kad-module-rushko-PayAccount'>) {
  const referenceNumber = route.params?.referenceNumber;
  const [amount, setAmount] = useState(balance.toFixed(2));
  const isOverBalance = Number(amount) > balance;

  useEffect(() => {
    if (!referenceNumber) goBackOrHome(navigation);
  }, [referenceNumber, navigation]);

  const buttons = (
    <>
      <Button
        variant="primary"
        title="Pay Now"
        testID={generateTestId('pay-account-pay-now-btn')}
        disabled={Number(amount) === 0 || isOverBalance}
      />
      <Button
        variant="primary"
        negative
        title="Cancel"
        testID={generateTestId('pay-account-cancel-btn')}
        onPress={() => goBackOrHome(navigation)}
      />
    </>
  );
  return (
    <Page heading="PAY ACCOUNT" buttons={buttons}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <CustomText value="Account details" accessibilityRole="header" style={[text.bold, text.large]} />
        <Detail icon={<BillIcon />} label="Bill" value={biller} />
        <Detail icon={<AccountHolderIcon />} label="Account Holder" value={holder} />
        <Detail icon={<BarcodeIcon />} label="Reference Number" value={referenceNumber} />
        <Detail icon={<WalletIcon />} label="Account Balance" value={getFormattedAmount(balance)} />
        <HorizontalLineDivider marginTop={8} marginBottom={8} />
        <CustomText value="How much would you like to pay?" style={[text.bold, text.large]} />
        <View>
          <CustomTextInput
            label="Amount"
            width="100%"
            height={56}
            fontWeight="600"
            marginTop={8}
            textAlign="left"
            paddingLeft={16}
            textInputValue={amount && `R${amount}`}
            handleOnChange={(typed) => setAmount(sanitizeCurrencyInput(typed))}
            hasError={isOverBalance}
            isTouched={isOverBalance}
            errorText={isOverBalance ? 'Payment amount cannot exceed account balance' : undefined}
          />
        </View>
        <CustomText
          value="PREVIOUS PAYMENTS"
          accessibilityRole="header"
          style={[text.bold, text.small, text.quiet, styles.previous]}
        />
        {previousPayments.map((payment) => (
          <View key={payment.date} accessible style={styles.payment}>
            <CustomText value={payment.date} style={text.regular} />
            <CustomText value={getFormattedAmount(payment.amount)} style={text.semiBold} />
          </View>
        ))}
      </ScrollView>
    </Page>
  );
}

function Detail({ icon, label, value }: { icon: ReactNode; label: string; value?: string }) {
  return (
    <View accessible style={styles.detail}>
      <View style={styles.icon}>{icon}</View>
      <View style={styles.texts}>
        <CustomText value={label} style={[text.regular, text.small, text.quiet]} />
        <CustomText value={value} style={[text.semiBold, text.large]} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { gap: 8, padding: theme.margin },
  detail: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  icon: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1 },
  previous: { marginTop: 16 },
  payment: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingTop: 4,
    paddingBottom: 12,
    borderBottomWidth: 1,
    borderBottomColor: theme.colors.skyBase,
  },
});
