import { formatDate, generateTestId } from 'kad-engine';
import { TextInput, type TextInputHandle } from 'kad-ui-library';
import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { isDateOfBirth } from '../identity/dateOfBirth';
import { MainButton, WhiteButton } from '../ui/formButtons';
import { GatePage } from './GatePage';
import { useBirthDateCheck } from './useBirthDateCheck';

const NOT_VERIFIED = 'We’re unable to verify your date of birth, please ensure you have entered it correctly.';

/** On a phone that does not know the customer yet, the date of birth confirms that it is them. */
export function DobCheckerModal() {
  const [typed, setTyped] = useState('');
  const { check, hasFailed, startOver } = useBirthDateCheck();
  const field = useRef<TextInputHandle>(null);
  const error = isDateOfBirth(typed);
  const message = hasFailed ? NOT_VERIFIED : error;

  const type = (text: string) => {
    startOver();
    const date = formatDate(text);
    setTyped(date);
    if (isDateOfBirth(date) === null) Keyboard.dismiss();
  };

  const reenter = () => {
    startOver();
    setTyped('');
    field.current?.focus();
  };

  return (
    <GatePage
      title="Almost there..."
      titleSize={24}
      text={'Please enter your date of birth to\nconfirm your account.'}
      buttons={
        <>
          {hasFailed && <WhiteButton title="Re-Enter My Date Of Birth" onPress={reenter} testID="re-enter-btn-dob" />}
          <MainButton
            title={hasFailed ? 'Help Me' : 'Continue'}
            onPress={() => error === null && check(typed)}
            disabled={typed.length !== 10}
            testID="dob-continue-btn"
          />
        </>
      }
    >
      <TextInput
        ref={field}
        label="Date of Birth"
        placeholder="DD/MM/YYYY"
        textInputValue={typed}
        handleOnChange={type}
        isTouched={Boolean(message)}
        isValidated={message === null}
        error={message ?? undefined}
        keyboardType="numeric"
        maxLength={10}
        autoFocus
        width="100%"
        fontSize={20}
        textAlign="center"
        testID={generateTestId('dob-checker-txt')}
      />
    </GatePage>
  );
}
