import { generateTestId } from 'kad-engine';
import { TextInput, type TextInputProps } from 'kad-ui-library';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { FieldError } from '../identity/documents';

interface FormFieldProps
  extends Omit<TextInputProps, 'textInputValue' | 'onChange' | 'handleOnChange' | 'isValidated' | 'error'> {
  value: string;
  onChange: (text: string) => void;
  error: FieldError;
  hasLongMessages?: boolean;
}

/** Shows its validation once it has been blurred. Space for the message is reserved, so that the form does not jump. */
export function FormField({ value, onChange, error, hasLongMessages, testID, ...input }: FormFieldProps) {
  const [isTouched, setIsTouched] = useState(false);
  const [isFocused, setIsFocused] = useState(false);
  // An incomplete entry has no message, so it is not marked red while the customer is typing.
  const showsResult = isTouched && !(isFocused && error === '');
  return (
    <View style={hasLongMessages ? styles.withLongMessage : styles.withMessage}>
      <TextInput
        width="100%"
        paddingLeft={16}
        textAlign="left"
        fontSize={16}
        marginBottom={0}
        {...input}
        testID={generateTestId(testID)}
        textInputValue={value}
        handleOnChange={onChange}
        handleIsTextInputFocused={() => setIsFocused(true)}
        handleOnBlur={() => {
          setIsFocused(false);
          setIsTouched(true);
        }}
        isTouched={showsResult}
        isValidated={error === null}
        error={error ?? undefined}
        hideValidation={!showsResult || value.trim() === ''}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  withMessage: { minHeight: 84 },
  withLongMessage: { minHeight: 96 },
});
