/*
 * Puts the outcome of an address change to the customer and acts on the answer. A failed move is
 * first checked with the shop, which decides between the dialog that offers to cancel the order
 * and the one that suggests trying again. Keeping the order, cancelling it and acknowledging a
 * failure each end the AddressChange payment wait, which also stops the fallback timer. The
 * dialogs can't be dismissed, so the customer has to pick one of their buttons.
 */
import type { OrderGroup } from 'kad-contracts/orders';
import {
  ask,
  getCurrentRouteName,
  getFormattedAmount,
  navigationRef,
  showToast,
  ToastyType,
  withLoader,
  writeFailureText,
} from 'kad-engine';
import { CustomText, Fonts, theme } from 'kad-ui-library';
import { StyleSheet, Text } from 'react-native';
import { canChangeOrderGroupAddress, cancelOrder } from '../../../customer/orders/api';
import { OrderService } from '../../../customer/orders/OrderService';
import { PaymentsFallbackTimerKey } from '../../../customer/payments/fallbackTimerKey';
import { endPaymentWait } from '../../../customer/payments/paymentWait';
import { goBackOrHome, resetToHome } from '../../../navigation/resets';
import { getIsAuthenticated } from '../../../session/signedIn';
import { BoldText } from '../../../ui/text/StyledText';

/** In rands. */
interface ValueChange {
  /**
   * What the placed orders come to now, shown as the old value.
   */
  ordersTotal: number;
  /**
   * What the carts come to at the new address, shown as the new value.
   */
  basketTotal: number;
}

/**
 * Going from 200 to 230 reads "increasing", and from 200 to 180 "decreasing".
 */
export function askAboutValueChange({ ordersTotal, basketTotal }: ValueChange, onConfirm: () => void) {
  ask({
    title: <CustomText value="Your order value will change slightly" accessibilityRole="header" style={styles.title} />,
    message: (
      <Text style={styles.message}>
        The change made to your delivery address will result in your order value{' '}
        {ordersTotal < basketTotal ? 'increasing' : 'decreasing'} from{' '}
        <BoldText>{getFormattedAmount(ordersTotal)}</BoldText> to <BoldText>{getFormattedAmount(basketTotal)}</BoldText>
        .
      </Text>
    ),
    dismissable: false,
    primary: ['Confirm changes', onConfirm],
    secondary: ['Use Previous Address', keepOrder],
  });
}

export function showAddressChangeNoLongerPossibleModal(group: OrderGroup) {
  if (!getIsAuthenticated()) return;
  ask({
    title: 'Address change no longer possible',
    message:
      'You are no longer able to change your delivery address. If you wish to change your address, please cancel this order and place a new one.',
    dismissable: false,
    primary: ['Continue With Existing Order', keepOrder],
    primaryButtonColor: theme.colors.raDerizuFauxSalmon,
    secondary: ['Cancel My Order', () => cancelGroup(group)],
  });
}

/** Only the shop can say that the change is no longer possible. Otherwise it can be tried again from the same page. */
export async function tellMoveFailed(group?: OrderGroup) {
  // Without a group there is no id to ask about, so a missing order goes straight to the general
  // message.
  if (group && (await isTooLate(group))) return showAddressChangeNoLongerPossibleModal(group);
  // Looked at after the check above, because the session may have ended during that call.
  if (!getIsAuthenticated()) return;
  ask({
    title: 'Something went wrong',
    message: "We couldn't change your delivery address. Please try again in a few moments.",
    dismissable: false,
    primary: ['Okay', () => endPaymentWait(PaymentsFallbackTimerKey.AddressChange)],
  });
}

/**
 * A toast needs no answer, and unlike the dialog buttons it leaves the payment wait alone.
 */
export const tellMoveUnconfirmed = () =>
  showToast({
    type: ToastyType.Info,
    message: "We're still confirming your order's new address.",
    toastyTimer: 5000,
  });

async function isTooLate({ id }: OrderGroup) {
  const { ok, result } = await withLoader(() => canChangeOrderGroupAddress(id));
  // A check that fails doesn't count as too late, so the customer is told to try again rather than
  // to cancel.
  return ok && !result.amendable;
}

function keepOrder() {
  endPaymentWait(PaymentsFallbackTimerKey.AddressChange);
  // On the order's own page the customer is already in the right place. From another page, such as
  // the card page, this leads back.
  if (getCurrentRouteName() !== 'kad-module-rushko-OrderDetail') goBackOrHome(navigationRef);
}

async function cancelGroup({ orders }: OrderGroup) {
  // The wait ends and the home page opens before the requests go out, so the customer doesn't sit
  // through the cancelling.
  endPaymentWait(PaymentsFallbackTimerKey.AddressChange);
  resetToHome();
  // One request for each order of the group, all at the same time. A group without orders sends
  // none.
  const outcomes = await Promise.all((orders ?? []).map(({ id }) => cancelOrder(id)));
  if (!getIsAuthenticated()) return;
  // Only the first failure is told: if two of three orders fail, one toast appears. A signed-out
  // outcome is a plain string without a state, so it is ruled out first.
  const failure = outcomes.find((outcome) => outcome !== 'signed out' && outcome.state !== 'done');
  if (failure) {
    showToast({
      type: ToastyType.Error,
      message: writeFailureText(failure, "We couldn't cancel your order. Please try again in My Orders."),
      toastyTimer: 5000,
    });
  }
  // Runs after a failure too, because some orders of the group may have been cancelled all the
  // same.
  await OrderService.loadOrderGroupsNow();
}

const styles = StyleSheet.create({
  title: {
    fontFamily: Fonts.OpenSansExtraBold800,
    fontSize: 24,
    lineHeight: 28,
    color: theme.colors.charcoalbase,
    textAlign: 'center',
  },
  message: {
    fontFamily: Fonts.OpenSansRegular400,
    fontSize: 14,
    lineHeight: 20,
    color: theme.colors.charcoalDark,
    textAlign: 'center',
  },
});
