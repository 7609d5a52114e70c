import { CustomText, Fonts, theme } from 'kad-ui-library';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { BikerThumbsUp } from '../../../icons/bikers';
import { ChevronRightIcon } from '../../../icons/kitIcons';
import { creditedFeeText } from './guaranteeTexts';

const { colors } = theme;

interface ServiceGuaranteeButtonProps {
  /** In cents. */
  deliveryFee: number;
  onServiceGuaranteeButtonPressed(): void;
}

export function ServiceGuaranteeButton({ deliveryFee, onServiceGuaranteeButtonPressed }: ServiceGuaranteeButtonProps) {
  return (
    <TouchableOpacity role="button" onPress={() => onServiceGuaranteeButtonPressed()} style={styles.button}>
      <BikerThumbsUp width={35} height={35} />
      <View style={styles.texts}>
        <CustomText value="Service Guarantee" fontSize={14} fontColor={colors.charcoalbase} />
        <CustomText value={creditedFeeText(deliveryFee)} style={styles.amount} />
      </View>
      <ChevronRightIcon />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderRadius: theme.borderRadius,
    backgroundColor: colors.brindleLight,
  },
  texts: { flex: 1 },
  amount: { fontFamily: Fonts.OpenSansBold700, fontSize: 16, color: colors.charcoalbase },
});
