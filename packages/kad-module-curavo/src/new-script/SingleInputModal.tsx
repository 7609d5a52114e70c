import { generateTestId } from 'kad-engine';
import { TextInput, type TextInputHandle, theme, useFocusOnOpening } from 'kad-ui-library';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PharmacyFooterButtons } from '../ui/PharmacyFooterButtons';
import { PharmacySheet } from '../ui/PharmacySheet';

interface SingleInputModalProps {
  isVisible: boolean;
  title: string;
  inputLabel: string;
  inputPlaceholder: string;
  inputValue: string;
  /** Gets the trimmed text, when it is confirmed. */
  onValueChange: (text: string) => void;
  onClose: () => void;
}

export function SingleInputModal({
  isVisible,
  title,
  inputLabel,
  inputPlaceholder,
  inputValue,
  onValueChange,
  onClose,
}: SingleInputModalProps) {
  const field = useFocusOnOpening<TextInputHandle>(isVisible);
  const [typed, setTyped] = useState<string>();
  const text = typed ?? inputValue;

  function close() {
    setTyped(undefined);
    onClose();
  }

  function confirm() {
    onValueChange(text.trim());
    close();
  }

  return (
    <PharmacySheet isVisible={isVisible} title={title} onClose={close}>
      <View style={styles.field}>
        <TextInput
          ref={field}
          testID={generateTestId('single-input-modal-text-input')}
          label={inputLabel}
          placeholder={inputPlaceholder}
          textInputValue={text}
          handleOnChange={setTyped}
          handleOnBlur={() => setTyped((current) => current?.trim())}
          autoCorrect={false}
          width="100%"
          marginBottom={0}
          paddingLeft={16}
          textAlign="left"
        />
      </View>
      <PharmacyFooterButtons
        removeBottomPadding
        primaryButton={{
          testID: generateTestId('single-input-modal-primary-button'),
          title: 'Continue',
          disabled: text.trim() === '',
          onPress: confirm,
        }}
        secondaryButton={{
          testID: generateTestId('single-input-modal-secondary-button'),
          title: 'Cancel',
          onPress: close,
        }}
      />
    </PharmacySheet>
  );
}

const styles = StyleSheet.create({
  // Under the field there is room for its focus ring.
  field: { paddingHorizontal: theme.padding, paddingTop: theme.padding, paddingBottom: 2 },
});
