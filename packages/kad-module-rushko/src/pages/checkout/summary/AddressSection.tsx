import { parsePhoneNumber, theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import { getShortAddress } from '../../../customer/addresses/address';
import { InstructionIcon, PhoneIcon } from '../../../icons/checkoutIcons';
import { useDelivery } from '../../../store';
import { VeiledView } from '../../../ui/VeiledView';
import { DeliveryAddressConfirmButton } from '../../addresses/DeliveryAddressConfirmButton';
import { AddressPinIcon } from '../../addresses/icons';
import type { ActiveModal } from '../../orders/sheets/OrderModals';
import { OrderInfoSection } from '../../orders/ui/OrderInfoSection';

interface AddressSectionProps {
  isConfirmed: boolean;
  phoneNumber?: string;
  onConfirm: () => void;
  onChange: () => void;
  openModal: (modal: ActiveModal) => void;
}

/** Where the order goes, and how the driver reaches the customer. */
export function AddressSection({ isConfirmed, phoneNumber = '', onConfirm, onChange, openModal }: AddressSectionProps) {
  const address = useDelivery(({ deliveryAddress }) => deliveryAddress.deliveryAddress);
  const instruction = address?.addressInstruction;
  return (
    <View style={styles.section}>
      <OrderInfoSection
        headerText="Change delivery address"
        bodyText={getShortAddress(address)}
        leftIcon={<AddressPinIcon size={48} />}
        StyledOrderInfoSectionMarginTop={0}
        onPress={onChange}
      />
      {!isConfirmed && (
        <View style={styles.confirmation}>
          <DeliveryAddressConfirmButton onPress={onConfirm} />
        </View>
      )}
      <VeiledView isVeiled={!isConfirmed}>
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
      </VeiledView>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { paddingBottom: theme.margin },
  confirmation: { marginTop: 8, marginHorizontal: theme.margin },
});
