import type { PaymentCard, PaymentMethodsResponse } from 'kad-contracts/payments';
import {
  type APIResponse,
  ask,
  handleApiError,
  handleApiSuccess,
  showToast,
  ToastyType,
  withLoader,
  writeFailureText,
} from 'kad-engine';
import { FeatureFlagKey } from '../../session/flags';
import { isUserFeatureFlagEnabled, selectUserIdentifier } from '../../session/selectors';
import { deliveryState } from '../../store';
import {
  deletePaymentCard,
  fetchUserPaymentCards,
  fetchUserPaymentMethods,
  isCVVRequired,
  type PaymentMethodsRequest,
} from './api';
import { PaymentMethodType } from './constants';
import { formatCardExpiryMonth, mapCardToPaymentMethod } from './rules/methods';

export type PaymentMethods = Required<PaymentMethodsResponse>;

/** The ways to pay for an order group or for carts. In the first payment flow they are the saved cards. */
export async function onFetchUserPaymentMethodsApiCall(
  request: PaymentMethodsRequest,
): Promise<APIResponse<PaymentMethods>> {
  if (!isUserFeatureFlagEnabled(FeatureFlagKey.EnableV2PaymentsOrders)) return loadCardsAsMethods();
  if (!request.orderGroupId && !request.cartIds?.some(Boolean)) {
    return handleApiError({ message: 'No order details were provided.', code: 'ERR_NOT_SENT' });
  }
  const response = await fetchUserPaymentMethods(request);
  if (!response.ok) return response;
  const { paymentOptions, enabledPaymentMethods } = response.result;
  return handleApiSuccess({
    paymentOptions: paymentOptions?.map(formatCardExpiryMonth) ?? [],
    enabledPaymentMethods: enabledPaymentMethods ?? [],
  });
}

/** In the service's order, with months of two digits. */
export async function loadPaymentCards(): Promise<APIResponse<PaymentCard[]>> {
  const response = await fetchUserPaymentCards(selectUserIdentifier(deliveryState()));
  if (!response.ok) return response;
  if (response.result.success === false) return handleApiError({ message: 'The cards could not be listed' });
  const cards = response.result.cards ?? [];
  return handleApiSuccess(cards.map((card) => ({ ...card, expiryMonth: card.expiryMonth?.padStart(2, '0') })));
}

async function loadCardsAsMethods(): Promise<APIResponse<PaymentMethods>> {
  const response = await loadPaymentCards();
  if (!response.ok) return response;
  const paymentOptions = response.result.map((card, index) =>
    mapCardToPaymentMethod({ ...card, cvvRequired: true }, index === 0),
  );
  return handleApiSuccess({ paymentOptions, enabledPaymentMethods: [{ type: PaymentMethodType.EcentricCard }] });
}

interface WaysOn {
  retry(): void;
  giveUp(): void;
}

export function askToReload(what: string, { retry, giveUp }: WaysOn) {
  ask({
    title: `We could not load your ${what}`,
    message: 'Would you like to retry?',
    primary: ['Retry', retry],
    secondary: ['Try Again Later', giveUp],
    dismissable: false,
  });
}

/** Nothing when the service could not say. */
export const checkIfCvvIsRequired = async (addressId: string, cardToken: string, cartIds: string[]) =>
  (await isCVVRequired(addressId, cardToken, cartIds)).result ?? undefined;

/** Tells the customer either way. */
export async function handleDeleteCard(token: string): Promise<void> {
  const outcome = await withLoader(() => deletePaymentCard(token));
  if (outcome === 'signed out') return;
  if (outcome.state === 'done') showToast({ type: ToastyType.Success, message: 'Card has been deleted' });
  else
    showToast({ type: ToastyType.Error, message: writeFailureText(outcome, 'Your Default Card could not be deleted') });
}
