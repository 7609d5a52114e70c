import { generateTestId } from 'kad-engine';
import { TextInput, type TextInputProps } from 'kad-ui-library';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Verdict } from '../identity/documents';

interface FormFieldProps
  extends Omit<TextInputProps, 'textInputValue' | 'onChange' | 'handleOnChange' | 'isValidated' | 'error'> {
  value: string;
  onChange: (text: string) => void;
  verdict: Verdict;
  hasLongMessages?: boolean;
}

/** A field that judges once it has been left. The room for its message is kept free, so that nothing moves. */
export function FormField({ value, onChange, verdict, hasLongMessages, testID, ...input }: FormFieldProps) {
  const [hasBeenLeft, setHasBeenLeft] = useState(false);
  const [isFocused, setIsFocused] = useState(false);
  // What is only incomplete has no message: red would puzzle somebody who is still typing.
  const isJudged = hasBeenLeft && !(isFocused && verdict === '');
  return (
    <View style={hasLongMessages ? styles.withLongMessage : styles.withMessage}>
      <TextInput
        width="100%"
        paddingLeft="16px"
        textAlign="left"
        fontSize="16px"
        marginBottom="0px"
        {...input}
        testID={generateTestId(testID)}
        textInputValue={value}
        handleOnChange={onChange}
        handleIsTextInputFocused={() => setIsFocused(true)}
        handleOnBlur={() => {
          setIsFocused(false);
          setHasBeenLeft(true);
        }}
        isTouched={isJudged}
        isValidated={verdict === null}
        error={verdict ?? undefined}
        hideValidation={!isJudged || value.trim() === ''}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  withMessage: { minHeight: 84 },
  withLongMessage: { minHeight: 96 },
});
