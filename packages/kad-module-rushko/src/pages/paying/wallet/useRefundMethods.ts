/*
 * Loads the payment methods a refund can go to, from one of two sources chosen by the same flag
 * that picks the refund request. Either way the result has the shape of a PaymentMethod list, so
 * the page need not know the source.
 */
import type { PaymentMethod } from 'kad-contracts/payments';
import { type APIResponse, handleApiError, handleApiSuccess, useLoad } from 'kad-engine';
import { fetchRefundPaymentMethodsV2 } from '../../../customer/payments/api';
import { loadPaymentCards } from '../../../customer/payments/methods';
import { formatCardExpiryMonth, mapCardToPaymentMethod } from '../../../customer/payments/rules/methods';
import { resolvePaymentMethodIdentifier } from '../../../customer/payments/rules/refunds';
import { selectUserIdentifier } from '../../../session/selectors';
import { deliveryState } from '../../../store';
import { hasV2Refunds } from './refund';

/** The cards and accounts that credit can be paid out to. */
export const useRefundMethods = () =>
  useLoad(['refund methods'], () => (hasV2Refunds() ? loadRefundMethods() : loadCardsAsRefundMethods()));

/**
 * A response can be ok and still report no success; that becomes an error here, so it is not
 * mistaken for an empty list. Missing data does count as an empty list.
 */
async function loadRefundMethods(): Promise<APIResponse<PaymentMethod[]>> {
  const response = await fetchRefundPaymentMethodsV2(selectUserIdentifier(deliveryState()));
  if (!response.ok) return response;
  if (!response.result.success) return handleApiError({ message: 'The refund methods could not be listed' });
  const methods = response.result.data?.AvailableRefundMethods ?? [];
  // A method without a resolvable identifier is dropped, since a refund could not say where to go.
  return handleApiSuccess(methods.filter(resolvePaymentMethodIdentifier).map(formatCardExpiryMonth));
}

async function loadCardsAsRefundMethods(): Promise<APIResponse<PaymentMethod[]>> {
  const response = await loadPaymentCards();
  if (!response.ok) return response;
  // The options come after the spread and replace any that the mapping has set. They carry the
  // card's token as identifier and its masked number as the text to show.
  return handleApiSuccess(
    response.result.map((card) => ({
      ...mapCardToPaymentMethod(card),
      options: { ...card, displayIdentifier: card.maskedCardNumber, optionIdentifier: card.token },
    })),
  );
}
