import { CustomText, Fonts, theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import { PromoIcon } from '../../../icons/checkoutIcons';
import { OrderInfoSection } from '../../orders/ui/OrderInfoSection';

const { colors } = theme;

interface DiscountCodeSectionProps {
  isDiscountCodeApplied: boolean;
  openDiscountModal: () => void;
}

export function DiscountCodeSection({ isDiscountCodeApplied, openDiscountModal }: DiscountCodeSectionProps) {
  return (
    <View style={styles.block}>
      <OrderInfoSection
        bodyText="Add Promo Code"
        leftIcon={<PromoIcon />}
        appliedPillComponent={isDiscountCodeApplied && <AppliedPill />}
        StyledOrderInfoSectionMarginTop={0}
        onPress={openDiscountModal}
      />
    </View>
  );
}

const AppliedPill = () => (
  <View style={styles.pill}>
    <CustomText value="Applied" fontFamily={Fonts.OpenSansBold700} fontSize={12} fontColor={colors.brindleDarker} />
  </View>
);

const styles = StyleSheet.create({
  block: { paddingVertical: 8 },
  pill: { paddingVertical: 4, paddingHorizontal: 10, borderRadius: 12, backgroundColor: colors.brindleLight },
});
