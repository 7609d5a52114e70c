import type { DeliveryAddress } from 'kad-contracts/customer';
import { CustomText, Fonts, selectedState, theme } from 'kad-ui-library';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { getShortAddress } from '../../../customer/addresses/address';
import { ChevronRightButtonIcon } from '../../../icons/kitIcons';
import { PaymentCardTick } from '../../../icons/signs';
import { AddressTypeIcon } from '../icons';

const { colors } = theme;

interface SavedLocationLineItemProps {
  address: DeliveryAddress;
  isSelected: boolean;
  onPress: () => void;
}

export function SavedLocationLineItem({ address, isSelected, onPress }: SavedLocationLineItemProps) {
  return (
    <TouchableOpacity accessibilityRole="button" {...selectedState(isSelected)} onPress={onPress} style={styles.row}>
      <View style={styles.icon}>
        <AddressTypeIcon type={address.type} size={30} />
        {isSelected && (
          <View style={styles.mark}>
            <PaymentCardTick />
          </View>
        )}
      </View>
      <View style={styles.texts}>
        <CustomText value={address.name || 'Home'} numberOfLines={2} style={styles.name} />
        <CustomText value={getShortAddress(address)} numberOfLines={2} style={styles.street} />
      </View>
      <ChevronRightButtonIcon size={50} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 10,
    paddingLeft: 8,
    borderRadius: theme.borderRadius,
    backgroundColor: colors.skyLight,
  },
  icon: { width: 54, height: 54, alignItems: 'center', justifyContent: 'center' },
  mark: { position: 'absolute', top: -2, right: -2, transform: [{ scale: 0.75 }] },
  texts: { flex: 1, gap: 2 },
  name: { fontFamily: Fonts.OpenSansBold700, fontSize: 16, color: colors.charcoalbase },
  street: { fontFamily: Fonts.OpenSansSemiBold600, fontSize: 12, color: colors.greyLight },
});
