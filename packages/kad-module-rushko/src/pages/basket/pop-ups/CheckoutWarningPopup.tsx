import { CuravoLogoAlt, CustomText, Fonts, theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import { CartWarningType } from '../../../customer/cart/constants';
import { hasUnavailableCartSlot } from '../../../customer/cart/rules/availability';
import { ShippingMethodIndicator } from '../../../shop/slots/badges/ShippingMethodIndicator';
import { GenericPopup, type GenericPopupProps } from '../../../ui/modals/GenericPopup';
import type { Basket } from '../basket';
import { CheckoutIcon } from '../CheckoutButton';
import { type CheckoutWarningState, getCheckoutWarningText, shouldShowCheckoutWarningPill } from '../gate/warnings';
import { CartPill } from './popupParts';

const { colors } = theme;

interface CheckoutWarningPopupProps {
  basket: Basket;
  state: CheckoutWarningState;
  onCheckout: () => void;
  onClose: () => void;
}

/** What the server has against a checkout. Where a cart may go all the same, its button goes on with that one. */
export function CheckoutWarningPopup({ basket, state, onCheckout, onClose }: CheckoutWarningPopupProps) {
  const button: GenericPopupProps = state.eligibleCart
    ? {
        primaryButtonText: 'Checkout',
        primaryButtonBackgroundColor: colors.raDerizuFauxSalmon,
        primaryButtonLeftIcon: <CheckoutIcon serviceOption={state.eligibleCart.serviceOptionId} />,
        primaryButtonOnSelected: onCheckout,
      }
    : { primaryButtonText: 'Got It', primaryButtonOnSelected: onClose };
  return <GenericPopup visible {...contentOf(basket, state)} {...button} onRequestClose={onClose} />;
}

function contentOf(basket: Basket, state: CheckoutWarningState): GenericPopupProps {
  const { heading, body } = getCheckoutWarningText(state);
  const { warningCart: cart, overrideWarning } = state;
  if ((overrideWarning ?? cart.warning)?.type === CartWarningType.Curavo) {
    return { topComponent: <CuravoWarningHeader title={heading} message={body} /> };
  }
  const pill =
    basket.enableSlotDisplayV2 && cart.slot ? (
      <CartPill cart={cart} />
    ) : (
      <ShippingMethodIndicator
        serviceOption={cart.serviceOptionId}
        withTimeslot
        height={35}
        timeslot={cart.slot?.displayName}
        active={!!cart.slot && !hasUnavailableCartSlot(cart)}
      />
    );
  return { heading, body, topComponent: shouldShowCheckoutWarningPill(basket, state) && pill };
}

function CuravoWarningHeader({ title, message }: { title: string; message: string }) {
  return (
    <View style={styles.header}>
      <CuravoLogoAlt width={120} />
      <CustomText value={title} accessibilityRole="header" style={styles.title} />
      {!!message && <CustomText value={message} style={styles.message} />}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { alignItems: 'center', gap: 16 },
  title: {
    fontSize: 18,
    lineHeight: 22,
    fontFamily: Fonts.OpenSansBold700,
    color: colors.charcoalbase,
    textAlign: 'center',
  },
  message: { fontSize: 14, lineHeight: 18, color: colors.charcoalbase, textAlign: 'center' },
});
