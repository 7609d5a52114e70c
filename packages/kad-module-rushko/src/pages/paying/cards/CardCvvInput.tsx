import { View } from 'react-native';
import type { PaymentCardType } from '../../../customer/payments/constants';
import { useCvvField } from '../../../customer/payments/useCvvField';
import { CustomTextInput } from '../../../ui/controls/CustomTextInput';

interface CardCvvInputProps {
  cardType: PaymentCardType;
  cvv: string;
  onChange(cvv: string): void;
}

export function CardCvvInput(props: CardCvvInputProps) {
  const { field, error } = useCvvField(props);
  return (
    <View>
      <CustomTextInput
        {...field}
        label="Please enter CVV"
        hasError={!!error}
        errorText={error}
        width="100%"
        textAlign="left"
        paddingLeft={16}
      />
    </View>
  );
}
