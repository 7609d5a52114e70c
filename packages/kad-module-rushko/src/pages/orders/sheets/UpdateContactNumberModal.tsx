import { parsePhoneNumber, theme } from 'kad-ui-library';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PhoneNumberInput } from '../../../customer/profile/PhoneNumberInput';
import { StyledDivider } from '../../../ui/dividers';
import { GenericModal } from '../../../ui/modals/GenericModal';
import type { SheetProps } from './NoteSheet';

interface UpdateContactNumberModalProps extends SheetProps {
  contactNumber?: string | null;
  /** Gets the number in E.164 form: "+27821234567". */
  onUpdateButtonPress: (number: string) => void;
}

/** Every opening starts from the saved number. */
export const UpdateContactNumberModal = (props: UpdateContactNumberModalProps) =>
  props.visible && <ContactNumberSheet {...props} />;

function ContactNumberSheet({ contactNumber, onUpdateButtonPress, ...sheet }: UpdateContactNumberModalProps) {
  const [text, setText] = useState(contactNumber ?? '');
  const number = parsePhoneNumber(text);

  function update() {
    if (number) onUpdateButtonPress(number.number);
    sheet.onCloseButtonPress();
  }

  return (
    <GenericModal
      {...sheet}
      heading="Update contact number"
      primaryButtonText="Update"
      primaryButtonDisabled={!number?.isValid()}
      primaryButtonOnSelected={update}
      secondaryButtonText="Cancel"
      secondaryButtonOnSelected={sheet.onCloseButtonPress}
    >
      <StyledDivider marginTop={theme.margin} />
      <View style={styles.field}>
        <PhoneNumberInput numberValue={text} handleMobileNumberChange={setText} />
      </View>
    </GenericModal>
  );
}

const styles = StyleSheet.create({
  field: { marginHorizontal: theme.margin, marginTop: theme.margin / 2 },
});
