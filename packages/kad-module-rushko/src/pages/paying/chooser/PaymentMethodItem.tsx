import type { PaymentMethod } from 'kad-contracts/payments';
import { getExpectedCvvLength } from 'kad-engine';
import { TextInput } from 'kad-ui-library';
import { View } from 'react-native';
import { checkIfPaymentCardExpired, formatCardExpirationDate } from '../../../customer/payments/rules/cards';
import { getCardType } from '../../../customer/payments/rules/cardType';
import { isCvvNumeric } from '../../../customer/payments/rules/cvv';
import { isCapitecPay, isCard } from '../../../customer/payments/rules/methods';
import { PaymentMethodTypeIcon } from '../../../customer/payments/ui/PaymentCardIcon';
import { PaymentRow } from '../../../customer/payments/ui/PaymentRow';
import { ClearInputButton } from '../../../ui/controls/ClearInputButton';
import { RadioButton } from '../../../ui/controls/RadioButton';

/** Only a screen that pays by itself asks for CVVs. */
export interface CvvEntry {
  /** By card token. */
  cvv?: Record<string, string>;
  setCvv?(token: string, text: string): void;
}

interface PaymentMethodItemProps extends CvvEntry {
  paymentMethod: PaymentMethod;
  isSelected: boolean;
  onPress(): void;
}

export function PaymentMethodItem({ paymentMethod, isSelected, onPress, cvv, setCvv }: PaymentMethodItemProps) {
  const { type, options: card } = paymentMethod;
  const row = {
    icon: <PaymentMethodTypeIcon paymentMethod={paymentMethod} />,
    children: <RadioButton size={24} isChecked={isSelected} />,
    isChecked: isSelected,
    onPress,
  };
  if (isCapitecPay(paymentMethod)) return <PaymentRow {...row} title="Capitec Pay" testID={`payment-method ${type}`} />;
  if (!isCard(paymentMethod) || !card) return null;

  const token = card.token ?? '';
  return (
    <View>
      <PaymentRow
        {...row}
        title={card.maskedCardNumber}
        subtitle={formatCardExpirationDate(card)}
        disabled={checkIfPaymentCardExpired(card)}
        testID={`payment-method ${type} ${token}`.trim()}
      />
      {isSelected && setCvv && card.cvvRequired && (
        <PaymentMethodCvvInput
          cvv={cvv?.[token] ?? ''}
          setCvv={(text) => setCvv(token, text)}
          maskedCardNumber={card.maskedCardNumber}
        />
      )}
    </View>
  );
}

interface PaymentMethodCvvInputProps {
  cvv: string;
  setCvv(text: string): void;
  maskedCardNumber?: string;
}

function PaymentMethodCvvInput({ cvv, setCvv, maskedCardNumber }: PaymentMethodCvvInputProps) {
  return (
    <TextInput
      testID="cvv-input"
      label={cvv ? 'CVV' : 'Please enter your CVV'}
      textInputValue={cvv}
      handleOnChange={(text) => {
        if (text === '' || isCvvNumeric(text)) setCvv(text);
      }}
      keyboardType="numeric"
      autoComplete="off"
      maxLength={getExpectedCvvLength(getCardType(maskedCardNumber))}
      rightComponent={!!cvv && <ClearInputButton onPress={() => setCvv('')} />}
      hideValidation
      width="100%"
      textAlign="left"
      paddingLeft={16}
      marginTop={8}
      marginBottom={0}
    />
  );
}
