import { Fonts, type TextInputHandle, theme, useFocusOnOpening } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import { CustomTextInput } from '../../../ui/controls/CustomTextInput';
import { StyledDivider } from '../../../ui/dividers';
import { GenericModal } from '../../../ui/modals/GenericModal';

export interface SheetProps {
  visible: boolean;
  onCloseButtonPress: () => void;
}

interface NoteSheetProps extends SheetProps {
  heading: string;
  label: string;
  text: string;
  onChangeText: (text: string) => void;
  mayBeEmpty?: boolean;
  onUpdate: () => void;
}

/** A few lines for the driver. */
export function NoteSheet({ label, text, onChangeText, mayBeEmpty, onUpdate, ...sheet }: NoteSheetProps) {
  const field = useFocusOnOpening<TextInputHandle>(sheet.visible);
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
    </GenericModal>
  );
}

const styles = StyleSheet.create({
  field: { marginHorizontal: theme.margin },
});
