import { useLoad } from 'kad-engine';
import { parsePhoneNumber } from 'kad-ui-library';
import { mapPinLine } from 'kad-ui-library/artwork';
import { useState } from 'react';
import { addressApi } from '../../../customer/addresses/api';
import { isReturnCalledOff } from '../../../customer/returns/status';
import { InstructionIcon, PhoneIcon } from '../../../icons/checkoutIcons';
import { LineIcon } from '../../../icons/LineIcon';
import { AddressInstructionModal } from '../../orders/sheets/AddressInstructionModal';
import { UpdateContactNumberModal } from '../../orders/sheets/UpdateContactNumberModal';
import { OrderInfoSection } from '../../orders/ui/OrderInfoSection';
import type { ReturnDetailData } from './returnDetailData';
import type { ChangeReturn } from './useReturnDetail';

interface ContactRowsProps {
  record: ReturnDetailData;
  statusCode?: string;
  onChange: ChangeReturn;
}

/** Where the driver goes, and how the customer is reached. */
export function ContactRows({ record, statusCode, onChange }: ContactRowsProps) {
  const [isEditingNumber, setIsEditingNumber] = useState(false);
  return (
    <>
      <OrderInfoSection
        headerText="Collection address"
        bodyText={record.collectionAddress}
        leftIcon={<LineIcon line={mapPinLine} size={24} />}
        hideRightIcon
      />
      <InstructionRow addressId={record.addressId} statusCode={statusCode} />
      <OrderInfoSection
        headerText={isReturnCalledOff(statusCode) ? 'Contact number' : 'Update contact number'}
        bodyText={parsePhoneNumber(record.contactNumber)?.formatInternational()}
        leftIcon={<PhoneIcon />}
        hideRightIcon={statusCode === 'cancelled'}
        shouldDisableCTA={statusCode === 'cancelled'}
        onPress={() => setIsEditingNumber(true)}
      />
      <UpdateContactNumberModal
        visible={isEditingNumber}
        contactNumber={record.contactNumber}
        onUpdateButtonPress={(number) => onChange('contactNumber', number)}
        onCloseButtonPress={() => setIsEditingNumber(false)}
      />
    </>
  );
}

/** The instruction belongs to the saved address, not to the return. */
function InstructionRow({ addressId, statusCode }: { addressId: string; statusCode?: string }) {
  const [isEditing, setIsEditing] = useState(false);
  const [savedInstruction, setSavedInstruction] = useState<string>();
  const { data, isLoading } = useLoad(['return address'], ({ signal }) => addressApi.getUserAddresses({ signal }));
  const address = data?.items?.find(({ identifier }) => identifier === addressId);
  const instruction = savedInstruction ?? address?.addressInstruction ?? '';
  return (
    <>
      <OrderInfoSection
        headerText={isReturnCalledOff(statusCode) ? 'Address instruction' : 'Change address instruction'}
        bodyText={address || isLoading ? instruction : 'Address information unavailable'}
        leftIcon={<InstructionIcon />}
        hideRightIcon={statusCode === 'cancelled'}
        // Without an address the sheet would write to the one that the shop delivers to.
        shouldDisableCTA={!address || statusCode === 'cancelled'}
        onPress={() => setIsEditing(true)}
      />
      <AddressInstructionModal
        visible={isEditing}
        address={address}
        addressInstruction={instruction}
        onAddressInstructionsUpdated={({ addressInstruction }) => setSavedInstruction(addressInstruction ?? '')}
        onCloseButtonPress={() => setIsEditing(false)}
      />
    </>
  );
}
