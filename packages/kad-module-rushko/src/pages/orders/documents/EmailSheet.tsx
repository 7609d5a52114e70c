import { isEmailAddress } from 'kad-engine';
import { Fonts, TextInput, type TextInputProps, theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import { StyledDivider } from '../../../ui/dividers';
import { GenericModal } from '../../../ui/modals/GenericModal';
import { StyledText } from '../../../ui/text/StyledText';

interface EmailSheetProps extends TextInputProps {
  visible: boolean;
  heading: string;
  prompt: string;
  textInputValue: string;
  onSend: () => void;
  onClose: () => void;
}

/** Asks to which address a document should go. */
export function EmailSheet({ visible, heading, prompt, onSend, onClose, ...field }: EmailSheetProps) {
  return (
    <GenericModal
      visible={visible}
      heading={heading}
      onCloseButtonPress={onClose}
      primaryButtonText="Send Email"
      primaryButtonDisabled={!isEmailAddress(field.textInputValue.trim())}
      primaryButtonOnSelected={onSend}
      secondaryButtonText="Cancel"
      secondaryButtonOnSelected={onClose}
    >
      <StyledDivider />
      <View style={styles.content}>
        <StyledText fontColor={theme.colors.black} style={styles.prompt}>
          {prompt}
        </StyledText>
        <TextInput
          width="100%"
          textAlign="left"
          paddingLeft={theme.margin}
          fontSize={14}
          fontFamily={Fonts.OpenSansSemiBold600}
          autoCapitalize="none"
          autoCorrect={false}
          {...field}
        />
      </View>
    </GenericModal>
  );
}

const styles = StyleSheet.create({
  content: { padding: theme.padding },
  prompt: { marginTop: 12, marginBottom: 20, lineHeight: 16 },
});
