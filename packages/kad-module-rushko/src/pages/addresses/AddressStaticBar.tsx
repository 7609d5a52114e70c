import type { DeliveryAddress } from 'kad-contracts/customer';
import { CustomText, Fonts, theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import { AddressPinIcon } from './icons';

const { colors } = theme;

export function AddressStaticBar({ address }: { address?: DeliveryAddress }) {
  return (
    <View accessibilityLiveRegion="polite" style={styles.bar}>
      <View style={styles.icon}>
        <AddressPinIcon size={46} color={colors.brindleTeal} />
      </View>
      <CustomText value={address?.fullAddress ?? ''} style={styles.text} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: 15,
    marginBottom: theme.margin,
    padding: 5,
    borderWidth: 1,
    borderRadius: theme.borderRadius,
    borderColor: colors.skyDark,
    backgroundColor: colors.skyLight,
  },
  icon: { width: 50, height: 50, alignItems: 'center', justifyContent: 'center' },
  text: { flex: 1, fontFamily: Fonts.OpenSansSemiBold600, fontSize: 13, lineHeight: 21, color: colors.charcoalbase },
});
