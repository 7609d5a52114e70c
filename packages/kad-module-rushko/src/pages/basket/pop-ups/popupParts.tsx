import type { DeliverySlotTime } from 'kad-contracts/capacity';
import type { DeliveryCart } from 'kad-contracts/orders';
import { Fonts, theme } from 'kad-ui-library';
import { StyleSheet, Text, type TextProps } from 'react-native';
import { ServiceOptionIndicator } from '../../../shop/slots/badges/ServiceOptionIndicator';

/** For a heading in capitals. */
export const LOUD_HEADING = { fontFamily: Fonts.OpenSansExtraBold800, fontSize: 24, lineHeight: 30 };

/** Plain text that may hold `BoldText`: stars in a name or in the server's words stay stars. */
export const Paragraph = ({ style, ...text }: TextProps) => (
  <Text allowFontScaling={false} {...text} style={[styles.paragraph, style]} />
);

export const CartPill = ({ cart }: { cart: DeliveryCart }) => (
  <ServiceOptionIndicator serviceOption={cart.serviceOptionId} timeslot={cart.slot} />
);

export const getSlotName = (slot?: DeliverySlotTime | null) =>
  slot?.displayName?.trim() ? slot.displayName : undefined;

const styles = StyleSheet.create({
  paragraph: {
    fontFamily: Fonts.OpenSansRegular400,
    fontSize: 16,
    lineHeight: 22,
    color: theme.colors.charcoalbase,
    textAlign: 'center',
  },
});
