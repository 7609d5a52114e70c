import { safeNavigate } from 'kad-engine';
import { parsePhoneNumber, theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import { getShortAddress } from '../../addresses/address';
import { DeliveryAddressConfirmButton } from '../../addresses/DeliveryAddressConfirmButton';
import { AddressPinIcon } from '../../addresses/icons';
import { SAVED_LOCATIONS_ROUTE, Screens } from '../../constants';
import { OrderInfoSection } from '../../orders/ui/OrderInfoSection';
import { useDelivery } from '../../store';
import { TransparentOverlay } from '../../ui/TransparentOverlay';
import { InstructionIcon, PhoneIcon } from '../icons';
import type { ActiveModal } from '../sheets/OrderModals';

interface AddressSectionProps {
  isConfirmed: boolean;
  phoneNumber?: string;
  onConfirm: () => void;
  openModal: (modal: ActiveModal) => void;
}

/** Where the order goes, and how the driver reaches the customer. */
export function AddressSection({ isConfirmed, phoneNumber = '', onConfirm, openModal }: AddressSectionProps) {
  const address = useDelivery(({ deliveryAddress }) => deliveryAddress.deliveryAddress);
  const instruction = address?.addressInstruction;
  return (
    <View style={styles.section}>
      <OrderInfoSection
        headerText="Change delivery address"
        bodyText={getShortAddress(address)}
        leftIcon={<AddressPinIcon size={48} />}
        StyledOrderInfoSectionMarginTop={0}
        onPress={() =>
          safeNavigate(SAVED_LOCATIONS_ROUTE, { allowAddressChange: true, previousPageName: Screens.OrderSummary })
        }
      />
      {!isConfirmed && (
        <View style={styles.confirmation}>
          <DeliveryAddressConfirmButton onPress={onConfirm} />
        </View>
      )}
      <View>
        <OrderInfoSection
          headerText={instruction ? 'Change address instruction' : undefined}
          bodyText={instruction || 'Add Address Instruction'}
          leftIcon={<InstructionIcon />}
          StyledOrderInfoSectionMarginTop={8}
          onPress={() => openModal({ key: 'addressInstructions' })}
        />
        <OrderInfoSection
          headerText="Update contact number"
          bodyText={parsePhoneNumber(phoneNumber)?.formatInternational()}
          leftIcon={<PhoneIcon />}
          StyledOrderInfoSectionMarginTop={8}
          onPress={() => openModal({ key: 'updateContactNumber' })}
        />
        {!isConfirmed && <TransparentOverlay />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { paddingBottom: theme.margin },
  confirmation: { marginTop: 8, marginHorizontal: theme.margin },
});
