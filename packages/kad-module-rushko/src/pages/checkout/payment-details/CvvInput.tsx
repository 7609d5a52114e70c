import { TextInput, type TextInputHandle } from 'kad-ui-library';
import type { Ref } from 'react';
import type { PaymentCardType } from '../../../customer/payments/constants';
import { useCvvField } from '../../../customer/payments/useCvvField';

interface CvvInputProps {
  ref?: Ref<TextInputHandle>;
  cardType: PaymentCardType;
  cvv: string;
  setCvv: (cvv: string) => void;
}

export function CvvInput({ ref, cardType, cvv, setCvv }: CvvInputProps) {
  const { field, error } = useCvvField({ cardType, cvv, onChange: setCvv });
  return (
    <TextInput
      {...field}
      ref={ref}
      testID="cvv"
      label="Please enter your CVV"
      isTouched={!!error}
      hideAlertIcon
      error={error}
      keyboardType="numeric"
      width="100%"
      marginBottom={4}
      paddingLeft={16}
      textAlign="left"
    />
  );
}
