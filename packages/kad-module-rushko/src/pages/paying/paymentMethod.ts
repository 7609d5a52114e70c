import type { OrderTotals } from 'kad-contracts/orders';
import type { PaymentCard, PaymentMethod, PaymentMethodsResponse } from 'kad-contracts/payments';
import { getCheckoutCarts } from '../../customer/cart/rules/cartsInfo';
import { fetchUserPaymentMethods } from '../../customer/payments/api';
import { PaymentMethodType } from '../../customer/payments/constants';
import { checkIfCvvIsRequired } from '../../customer/payments/methods';
import { isCapitecPay, isPaymentMethodEnabled, mapCardToPaymentMethod } from '../../customer/payments/rules/methods';
import { FeatureFlagKey } from '../../session/flags';
import { isUserFeatureFlagEnabled, selectDeliveryAddressId } from '../../session/selectors';
import { deliveryActions, deliveryState } from '../../store';
import { determineValidPaymentMethod, needsPaymentMethod } from '../checkout/rules/paymentChoice';

// Keeps the selected payment method one that can pay for the checkout.

export const isSecondPaymentFlow = () => isUserFeatureFlagEnabled(FeatureFlagKey.EnableV2PaymentsOrders);

const selected = () => deliveryState().cart.selectedPaymentMethod;
const select = (method?: PaymentMethod) => deliveryActions().cart.updateSelectedPaymentMethod(method ?? null);
const checkoutCartIds = () => getCheckoutCarts(deliveryState().cart).map(({ id }) => id);

/** The second payment flow. Capitec Pay is among the saved methods only once it has paid. */
export async function chooseOfferedMethod({ paymentOptions, enabledPaymentMethods }: PaymentMethodsResponse) {
  if (isCapitecPay(selected()) && !paymentOptions?.some(isCapitecPay)) {
    const enabled =
      enabledPaymentMethods ??
      (await fetchUserPaymentMethods({ cartIds: checkoutCartIds() })).result?.enabledPaymentMethods;
    // While nobody can say, the choice stays: a card must not be charged in its place.
    if (!enabled || isPaymentMethodEnabled(enabled, PaymentMethodType.StitchCapitecPay)) return;
  }
  select(determineValidPaymentMethod(paymentOptions ?? [], selected()));
}

/** The first payment flow. A card that stays selected keeps its CVV rule until `updateCvvRule` has a newer one. */
export function chooseSavedCard(cards: PaymentCard[]) {
  const methods = cards.map((card, index) => mapCardToPaymentMethod(card, index === 0));
  const method = determineValidPaymentMethod(methods, selected());
  if (!method || method.options?.token !== selected()?.options?.token) select(method);
}

/** The first payment flow asks whether the selected card needs its CVV. No answer counts as "no". */
export async function updateCvvRule(totals: OrderTotals | undefined, tipTotal: number) {
  const token = selected()?.options?.token;
  const cartIds = checkoutCartIds();
  if (!token || cartIds.length === 0 || !needsPaymentMethod(totals, tipTotal)) return;
  const answer = await checkIfCvvIsRequired(selectDeliveryAddressId(deliveryState()), token, cartIds);
  const method = selected();
  if (method?.options?.token === token) {
    select({ ...method, options: { ...method.options, cvvRequired: !!answer?.isCVVRequired } });
  }
}
