/*
 * Edits a recipient's name and number in a modal, for a new recipient or an existing one. The
 * typed values live in local state and reach the parent only through Save, which closes the modal
 * and then calls `onSave`. The second button removes or cancels, depending on what the parent
 * passed and whether the recipient may be deleted.
 */
import type { RecipientInput, SavedRecipient } from 'kad-contracts/recipients';
import { MobileNumberInput, TextInput, theme } from 'kad-ui-library';
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { StyledDivider } from '../../../ui/dividers';
import { GenericModal } from '../../../ui/modals/GenericModal';
import { getRecipientMobileForInput } from './mobileNumbers';

interface RecipientFormModalProps {
  visible: boolean;
  /** None for a new one. It is read once: give the form a new key for each opening. */
  recipient?: SavedRecipient;
  onSave: (input: RecipientInput) => void;
  /**
   * Without it the second button is Cancel.
   */
  onRemove?: () => void;
  /** Also before `onSave` and `onRemove`. */
  onClose: () => void;
}

export function RecipientFormModal({ visible, recipient, onSave, onRemove, onClose }: RecipientFormModalProps) {
  const [name, setName] = useState(recipient?.name ?? '');
  // The field holds the number without its country code: a stored "+27821234567" starts as
  // "821234567".
  const [mobile, setMobile] = useState(getRecipientMobileForInput(recipient?.mobile ?? ''));
  const [isTouched, setIsTouched] = useState(false);
  // Only until the name changes; saving checks the number again, and says what is wrong with it.
  const [isNumberRefused, setIsNumberRefused] = useState(false);
  // Only an explicit false locks; a recipient with no `canDelete` value stays editable. Locking
  // disables the number field and takes Remove away, but the name can still be changed.
  const isLocked = recipient?.canDelete === false;
  const remove = isLocked ? undefined : onRemove;

  return (
    <GenericModal
      visible={visible}
      heading={recipient ? 'EDIT RECIPIENT' : 'ADD NEW RECIPIENT'}
      onCloseButtonPress={onClose}
      primaryButtonText="Save"
      primaryButtonDisabled={!name.trim() || !mobile || isNumberRefused}
      primaryButtonOnSelected={() => {
        onClose();
        // The values go out as typed; `toBody` in `useSavedRecipients` trims the name and puts the
        // number in the "+27" form.
        onSave({ name, mobile });
      }}
      secondaryButtonText={remove ? 'Remove' : 'Cancel'}
      secondaryButtonOnSelected={() => {
        onClose();
        // Undefined for a new or locked recipient, in which case the press only closes the modal.
        remove?.();
      }}
    >
      <StyledDivider />
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.fields}>
        <TextInput
          testID="recipient-name"
          label="Recipient Name"
          keyboardType="default"
          autoCapitalize="words"
          width="100%"
          height={56}
          textAlign="left"
          paddingLeft={16}
          placeholderPaddingLeft={16}
          hideValidation
          textInputValue={name}
          handleOnChange={(typed) => {
            setName(typed);
            setIsNumberRefused(false);
          }}
        />
        <MobileNumberInput
          testID="mobile-number"
          value={mobile}
          hideError
          disableCountryPicker
          disabled={isLocked}
          isTouched={isTouched}
          onChange={({ value }, check) => {
            setMobile(value);
            setIsTouched(true);
            // Anything but true counts as a refusal, since the check may return something else to
            // describe the problem.
            setIsNumberRefused(check !== true);
          }}
        />
      </ScrollView>
    </GenericModal>
  );
}

const styles = StyleSheet.create({
  fields: { gap: 16, padding: theme.margin },
});
