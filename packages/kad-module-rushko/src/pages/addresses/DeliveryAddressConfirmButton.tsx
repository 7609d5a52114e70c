import { CustomText, Fonts, theme } from 'kad-ui-library';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { CloseButtonIcon } from '../../icons/kitIcons';

const { colors } = theme;

/** Stands under the address at the checkout; a tap confirms the address. */
export function DeliveryAddressConfirmButton({ onPress }: { onPress: () => void }) {
  return (
    <TouchableOpacity accessibilityRole="button" onPress={onPress} style={styles.bar}>
      <CustomText value="Ensure this is the correct delivery address" style={styles.text} />
      <CloseButtonIcon size={35} color={colors.white} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: theme.padding / 2,
    paddingHorizontal: theme.padding,
    borderRadius: 15,
    backgroundColor: colors.brindleTeal,
  },
  text: { flex: 1, fontFamily: Fonts.OpenSansBold700, fontSize: 14, lineHeight: 18, color: colors.white },
});
