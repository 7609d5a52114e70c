import type { DeliveryAddress } from 'kad-contracts/customer';
import { useSendOnce } from 'kad-engine';
import { useState } from 'react';
import { deliveryState } from '../../../store';
import { NoteSheet, type SheetProps } from './NoteSheet';
import { saveAddressInstruction } from './saveNotes';

interface AddressInstructionModalProps extends SheetProps {
  addressInstruction?: string | null;
  /** Without it the instruction is the delivery address's. */
  address?: DeliveryAddress | null;
  onAddressInstructionsUpdated?: (address: DeliveryAddress) => void;
}

/** Every opening starts from the saved instruction. */
export const AddressInstructionModal = (props: AddressInstructionModalProps) =>
  props.visible && <AddressInstructionSheet {...props} />;

function AddressInstructionSheet({
  addressInstruction,
  address,
  onAddressInstructionsUpdated,
  ...sheet
}: AddressInstructionModalProps) {
  const [text, setText] = useState(addressInstruction || address?.addressInstruction || '');

  const { send: update } = useSendOnce(async () => {
    sheet.onCloseButtonPress();
    const target = address ?? deliveryState().deliveryAddress.deliveryAddress;
    if (!target) return;
    const updated = { ...target, addressInstruction: text };
    if (await saveAddressInstruction(updated)) onAddressInstructionsUpdated?.(updated);
  });

  return (
    <NoteSheet
      {...sheet}
      heading={addressInstruction ? 'UPDATE ADDRESS INSTRUCTION' : 'ADDRESS INSTRUCTION'}
      label="Address Instruction"
      text={text}
      onChangeText={setText}
      mayBeEmpty
      onUpdate={update}
    />
  );
}
