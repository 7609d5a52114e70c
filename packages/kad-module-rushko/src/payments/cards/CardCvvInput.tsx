/*
 * Shows the field for a card's CVV and decides when its error appears. The parent owns the text;
 * the field itself only remembers whether the customer has left it since the last change.
 */
import { getCvvErrorMessage, getExpectedCvvLength } from 'kad-engine';
import { useState } from 'react';
import { View } from 'react-native';
import { ClearInputButton } from '../../ui/controls/ClearInputButton';
import { CustomTextInput } from '../../ui/controls/CustomTextInput';
import type { PaymentCardType } from '../constants';
import { isCvvComplete, isCvvNumeric } from '../rules/cvv';

interface CardCvvInputProps {
  cardType: PaymentCardType;
  cvv: string;
  onChange(cvv: string): void;
}

/** A letter is wrong at once; too few digits only when the customer has left the field. */
export function CardCvvInput({ cardType, cvv, onChange }: CardCvvInputProps) {
  const [hasLeft, setHasLeft] = useState(false);
  // An empty field shows no error, even after it was left.
  const hasError = !!cvv && (hasLeft ? !isCvvComplete(cvv, cardType) : !isCvvNumeric(cvv));
  const change = (text: string) => {
    // Typing again returns to the milder check, so a code that is still too short isn't marked
    // while it is being mended. The clear button takes the same path.
    setHasLeft(false);
    onChange(text);
  };
  return (
    <View>
      <CustomTextInput
        label="Please enter CVV"
        textInputValue={cvv}
        handleOnChange={change}
        handleOnBlur={() => setHasLeft(true)}
        maxLength={getExpectedCvvLength(cardType)}
        autoComplete="off"
        hasError={hasError}
        errorText={hasError ? getCvvErrorMessage(cardType) : undefined}
        rightComponent={!!cvv && <ClearInputButton onPress={() => change('')} />}
        width="100%"
        textAlign="left"
        paddingLeft={16}
      />
    </View>
  );
}
