import { generateTestId } from 'kad-engine';
import { Fonts, TextInput, type TextInputHandle, theme, useFocusOnOpening } from 'kad-ui-library';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { StyledDivider } from '../../../ui/dividers';
import { GenericModal } from '../../../ui/modals/GenericModal';
import type { SheetProps } from './NoteSheet';

interface DiscountCodeModalProps extends SheetProps {
  onDiscountCodeApplied: (code: string) => void;
}

export function DiscountCodeModal({ onDiscountCodeApplied, ...sheet }: DiscountCodeModalProps) {
  const field = useFocusOnOpening<TextInputHandle>();
  const [text, setText] = useState('');
  const code = text.trim();

  function apply() {
    if (!code) return;
    onDiscountCodeApplied(code);
    sheet.onCloseButtonPress();
  }

  return (
    <GenericModal
      {...sheet}
      heading="Add promo code"
      primaryButtonText="Apply"
      primaryButtonDisabled={!code}
      primaryButtonOnSelected={apply}
      secondaryButtonText="Cancel"
      secondaryButtonOnSelected={sheet.onCloseButtonPress}
    >
      <StyledDivider />
      <View style={styles.field}>
        <TextInput
          ref={field}
          testID={generateTestId('promo-code-input')}
          label="Promo code"
          textInputValue={text}
          handleOnChange={setText}
          handleOnBlur={() => setText(code)}
          onSubmitEditing={apply}
          autoCapitalize="characters"
          autoCorrect={false}
          width="100%"
          marginTop={12}
          marginBottom={0}
          paddingLeft={16}
          textAlign="left"
          fontFamily={Fonts.OpenSansRegular400}
          fontColor={theme.colors.charcoalDark}
        />
      </View>
    </GenericModal>
  );
}

const styles = StyleSheet.create({
  field: { marginHorizontal: theme.margin },
});
