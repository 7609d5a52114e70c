import { CustomText, Fonts, theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import type { DigitalFulfilmentPatternId } from './constants';
import { TopUpIcon, VoucherCodeIcon } from './icons';

const VOUCHER = { Icon: VoucherCodeIcon, title: 'Voucher code', description: 'Via email & WhatsApp' };

/** Paying a bill delivers nothing. */
const DELIVERY_MECHANISM_CONFIG: Partial<Record<DigitalFulfilmentPatternId, typeof VOUCHER>> = {
  'single-use-voucher-code': VOUCHER,
  'airtime-voucher-code': VOUCHER,
  'airtime-direct-top-up': { Icon: TopUpIcon, title: 'Direct top-up', description: 'Applied to recipient' },
};

interface DeliveryMechanismIndicatorProps {
  DigitalFulfilmentPatternId?: DigitalFulfilmentPatternId;
}

/** How a digital product reaches the customer; nothing for any other product. */
export function DeliveryMechanismIndicator({ DigitalFulfilmentPatternId: pattern }: DeliveryMechanismIndicatorProps) {
  const mechanism = pattern && DELIVERY_MECHANISM_CONFIG[pattern];
  if (!mechanism) return null;
  return (
    <View style={styles.pill}>
      <mechanism.Icon color={theme.colors.brindleTeal} />
      <View>
        <CustomText
          value={mechanism.title}
          fontSize={12}
          fontFamily={Fonts.OpenSansBold700}
          fontColor={theme.colors.brindleTeal}
        />
        <CustomText value={mechanism.description} fontSize={12} fontFamily={Fonts.OpenSansRegular400} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 8,
    borderRadius: theme.borderRadius,
    backgroundColor: theme.colors.brindleLight,
  },
});
