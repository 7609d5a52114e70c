import { getCvvErrorMessage, getExpectedCvvLength } from 'kad-engine';
import { useState } from 'react';
import { ClearInputButton } from '../../ui/controls/ClearInputButton';
import type { PaymentCardType } from './constants';
import { isCvvComplete, isCvvNumeric } from './rules/cvv';

interface CvvFieldProps {
  cardType: PaymentCardType;
  cvv: string;
  onChange: (cvv: string) => void;
}

/** A letter is wrong at once; too few digits only once the customer has left the field. */
export function useCvvField({ cardType, cvv, onChange }: CvvFieldProps) {
  const [wasLeft, setWasLeft] = useState(false);
  const isWrong = !!cvv && (wasLeft ? !isCvvComplete(cvv, cardType) : !isCvvNumeric(cvv));

  function change(text: string) {
    setWasLeft(false);
    onChange(text);
  }

  return {
    error: isWrong ? getCvvErrorMessage(cardType) : undefined,
    field: {
      textInputValue: cvv,
      handleOnChange: change,
      handleOnBlur: () => setWasLeft(true),
      maxLength: getExpectedCvvLength(cardType),
      autoComplete: 'off',
      rightComponent: !!cvv && <ClearInputButton onPress={() => change('')} />,
    } as const,
  };
}
