import type { SavedCard } from 'kad-contracts/plan';
import { CustomText, Fonts, theme } from 'kad-ui-library';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { ChevronRight } from '../../icons/arrows';
import { AmericanExpress, Mastercard, RCS, StaffCard, VISA } from '../../icons/bankCards';
import { RadioChecked, RadioUnchecked } from '../../icons/marks';
import { getCreditCardDisplayName, getCreditCardType } from '../bankCards';

const { colors } = theme;
const logos = { AmericanExpress, Mastercard, RCS, StaffCard, VISA };

interface CreditCardProps extends SavedCard {
  onPress: (token: string) => void;
  /** The row is one of a choice: it has a radio in place of the chevron. */
  isChecked?: boolean;
  selectedCardToken?: string;
  isAmexEnabled?: boolean;
  variant?: 'default' | 'selectedPayment';
}

export function CreditCard(props: CreditCardProps) {
  const { token, maskedCardNumber, expiryMonth, expiryYear, isChecked } = props;
  const type = getCreditCardType(maskedCardNumber, props.isAmexEnabled);
  const Logo = type ? logos[type] : undefined;
  const expiry = expiryMonth && expiryYear && `Expires ${expiryMonth}/${expiryYear.slice(2)}`;
  const isLarge = props.variant === 'selectedPayment';
  const isSelected = token === props.selectedCardToken;
  const Radio = isSelected ? RadioChecked : RadioUnchecked;
  return (
    <TouchableOpacity
      accessibilityRole={isChecked ? 'radio' : 'button'}
      aria-checked={isChecked ? isSelected : undefined}
      onPress={() => props.onPress(token)}
      style={[styles.row, isLarge ? styles.largeRow : styles.compactRow]}
    >
      <View style={isLarge ? styles.slot : styles.tile}>{Logo && <Logo width={32} height={isLarge ? 24 : 22} />}</View>
      <View style={styles.texts}>
        <CustomText
          value={maskedCardNumber ?? ''}
          fontSize={16}
          fontFamily={isLarge ? Fonts.OpenSansBold700 : Fonts.OpenSansExtraBold800}
          fontColor={colors.charcoalbase}
        />
        <CustomText
          value={[getCreditCardDisplayName(type), expiry].filter(Boolean).join(' • ')}
          fontSize={12}
          fontFamily={isLarge ? Fonts.OpenSansRegular400 : Fonts.OpenSansSemiBold600}
          fontColor={colors.charcoalbase}
        />
      </View>
      <View style={isLarge && styles.slot}>{isChecked ? <Radio /> : <ChevronRight width={16} height={16} />}</View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', borderRadius: 15, backgroundColor: colors.skyLighter },
  compactRow: { gap: 10, padding: 15 },
  largeRow: { height: 72, gap: 8, marginBottom: 12, paddingLeft: 8 },
  slot: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  tile: {
    width: 35,
    height: 25,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.skyDark,
    borderRadius: 5,
    backgroundColor: colors.white,
  },
  texts: { flex: 1 },
});
