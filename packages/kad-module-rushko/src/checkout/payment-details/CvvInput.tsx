/*
 * Shows the CVV field and decides when its error appears. The parent owns the digits; the field
 * itself remembers only whether the customer has left it since the last change. The card type sets
 * the longest input, the completeness check and the error text.
 */
import { getCvvErrorMessage, getExpectedCvvLength } from 'kad-engine';
import { TextInput } from 'kad-ui-library';
import { useState } from 'react';
import type { PaymentCardType } from '../../payments/constants';
import { isCvvComplete, isCvvNumeric } from '../../payments/rules/cvv';
import { ClearInputButton } from '../../ui/controls/ClearInputButton';

interface CvvInputProps {
  cardType: PaymentCardType;
  cvv: string;
  setCvv: (cvv: string) => void;
}

/** A letter is wrong at once; too few digits only once the customer has left the field. */
export function CvvInput({ cardType, cvv, setCvv }: CvvInputProps) {
  const [wasLeft, setWasLeft] = useState(false);
  // Empty is never wrong. "1a" is wrong at once, a lone "1" only after leaving the field.
  const isWrong = !!cvv && (!isCvvNumeric(cvv) || (wasLeft && !isCvvComplete(cvv, cardType)));

  function change(text: string) {
    // Typing again withdraws the error for too few digits until the field is next left. The clear
    // button comes through here as well.
    setWasLeft(false);
    setCvv(text);
  }

  return (
    <TextInput
      testID="cvv"
      label="Please enter your CVV"
      textInputValue={cvv}
      handleOnChange={change}
      handleOnBlur={() => setWasLeft(true)}
      isTouched={isWrong}
      hideAlertIcon
      error={isWrong ? getCvvErrorMessage(cardType) : undefined}
      keyboardType="numeric"
      autoComplete="off"
      maxLength={getExpectedCvvLength(cardType)}
      width="100%"
      marginBottom={4}
      paddingLeft={16}
      textAlign="left"
      rightComponent={!!cvv && <ClearInputButton onPress={() => change('')} />}
    />
  );
}
