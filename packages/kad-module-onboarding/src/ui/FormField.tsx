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
  const [isTouched, setIsTouched] = useState(false);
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
        handleOnBlur={() => setIsTouched(true)}
        isTouched={isTouched}
        isValidated={verdict === null}
        error={verdict ?? undefined}
        hideValidation={!isTouched || value.trim() === ''}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  withMessage: { minHeight: 84 },
  withLongMessage: { minHeight: 96 },
});
