import { Fonts, theme } from 'kad-ui-library';
import { StyleSheet, type TextInput, View } from 'react-native';
import { CustomTextInput } from '../../../ui/controls/CustomTextInput';
import { StyledDivider } from '../../../ui/dividers';
import { GenericModal } from '../../../ui/modals/GenericModal';
import { useFocusOnOpening } from './useFocusOnOpening';

export interface SheetProps {
  visible: boolean;
  onCloseButtonPress: () => void;
}

interface NoteFieldProps {
  label: string;
  text: string;
  onChangeText: (text: string) => void;
}

interface NoteSheetProps extends SheetProps, NoteFieldProps {
  heading: string;
  mayBeEmpty?: boolean;
  onUpdate: () => void;
}

/** A few lines for the driver. */
export function NoteSheet({ label, text, onChangeText, mayBeEmpty, onUpdate, ...sheet }: NoteSheetProps) {
  return (
    <GenericModal
      {...sheet}
      primaryButtonText="Update"
      primaryButtonDisabled={!text && !mayBeEmpty}
      primaryButtonOnSelected={onUpdate}
      secondaryButtonText="Cancel"
      secondaryButtonOnSelected={sheet.onCloseButtonPress}
    >
      <StyledDivider marginBottom={theme.margin} />
      <NoteField label={label} text={text} onChangeText={onChangeText} />
    </GenericModal>
  );
}

/** Mounted with each opening. */
function NoteField({ label, text, onChangeText }: NoteFieldProps) {
  // A browser would put the cursor before a note that is there already.
  const field = useFocusOnOpening<TextInput>(text === '');
  return (
    <View style={styles.field}>
      <CustomTextInput
        inputRef={field}
        label={label}
        textInputValue={text}
        handleOnChange={onChangeText}
        multiline
        keyboardType="default"
        returnKeyType="default"
        width="100%"
        height={120}
        textAlign="left"
        fontSize={12}
        fontFamily={Fonts.OpenSansSemiBold600}
        paddingLeft={theme.padding}
        paddingBottom={theme.padding}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  field: { marginHorizontal: theme.margin },
});
