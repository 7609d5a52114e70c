import type { DeliveryAddress } from 'kad-contracts/customer';
import { useSendOnce, withLoader } from 'kad-engine';
import { Fonts, theme } from 'kad-ui-library';
import { GenericPopup } from '../../../ui/modals/GenericPopup';
import { BoldText, StyledText } from '../../../ui/text/StyledText';
import { setDeliveryAddress } from '../changeAddress';
import { showAddressNotChanged } from '../dialogs';

interface DeletedAddressModalProps {
  deletedAddressName?: string;
  /** The one that is proposed in its place. */
  address?: DeliveryAddress;
  /** The proposal may still change. */
  isReloading: boolean;
  onChooseAnother: () => void;
}

/** Follows the removal of the address in use, and stays until another one has taken its place. */
export function DeletedAddressModal({
  deletedAddressName,
  address,
  isReloading,
  onChooseAnother,
}: DeletedAddressModalProps) {
  const { send: confirm } = useSendOnce(async () => {
    if (isReloading) return;
    const { success, message } = await withLoader(() => setDeliveryAddress(address));
    if (!success) showAddressNotChanged(message);
  });
  return (
    <GenericPopup
      visible={!!address}
      onRequestClose={() => confirm()}
      heading="Your current delivery address has changed"
      headingStyle={{ fontFamily: Fonts.OpenSansExtraBold800, fontSize: 19 }}
      popupBodyComponent={
        <StyledText fontWeight="400" fontColor={theme.colors.charcoalbase} textAlign="center">
          <BoldText>{deletedAddressName}</BoldText> has been removed and <BoldText>{address?.name}</BoldText> has been
          selected as your delivery address.
        </StyledText>
      }
      primaryButtonText="Confirm"
      primaryButtonDisabled={isReloading}
      primaryButtonOnSelected={confirm}
      secondaryButtonText="Choose a Different address"
      secondaryButtonOnSelected={onChooseAnother}
    />
  );
}
