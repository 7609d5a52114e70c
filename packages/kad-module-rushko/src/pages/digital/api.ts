import type { Success } from 'kad-contracts/common';
import type {
  DigitalOrderHistoryPage,
  DigitalPaymentMethodsResponse,
  DigitalPaymentSelection,
  DigitalPreCheckoutRequest,
  DigitalPreCheckoutResponse,
  DigitalPurchaseRequest,
  DigitalPurchaseResponse,
  DigitalSubOrder,
  DigitalSubOrderResponse,
} from 'kad-contracts/digital';
import type { RecipientInput, RecipientResponse, RecipientsResponse } from 'kad-contracts/recipients';
import { type APIResponse, handleApiError, handleApiSuccess } from 'kad-engine';
import { envConfig } from '../../api/environment';
import { reportFailure } from '../../api/reportFailure';
import { deleteRequest, getRequest, postRequest, putRequest, queryRequest } from '../../api/requests';
import { path, query } from '../../api/urls';
import type { PaymentMethods } from '../../customer/payments/methods';
import { formatCardExpiryMonth } from '../../customer/payments/rules/methods';

const DEFAULT_DIGITAL_ORDER_HISTORY_LIMIT = 20;

const VAS = `${envConfig.VAS_BASE_URL}/api/v1`;
const RECIPIENTS = `${envConfig.AUTH_BASE_URL}/users/api/v1/recipients`;

/** These services want the header also without a body. */
const AS_JSON = { customHeaders: { 'Content-Type': 'application/json' } };

const subOrderUrl = (id: string) => VAS + path`/digital-suborders/${id}`;

/** An answer without `success` is a refusal, whatever its status. */
async function judged<Reply extends Success & { message?: string }>(
  call: Promise<APIResponse<Reply>>,
  label: string,
): Promise<APIResponse<Reply>> {
  const answer = await call;
  const response = answer.ok && !answer.result?.success ? refusal(answer.result?.message) : answer;
  reportFailure(response, label);
  return response;
}

const refusal = (message?: string) =>
  handleApiError({ message: 'Refused', status: 200, response: { status: 200, data: { message }, headers: {} } });

export const fetchPreCheckout = (request: DigitalPreCheckoutRequest) =>
  judged(queryRequest<DigitalPreCheckoutResponse>(`${VAS}/pre-checkout`, request), 'fetchPreCheckout failed');

export const makePurchase = (request: DigitalPurchaseRequest) =>
  judged(postRequest<DigitalPurchaseResponse>(`${VAS}/purchase`, request), 'makePurchase failed');

export const retryDigitalPurchase = (id: string, selectedPaymentMethod: DigitalPaymentSelection) =>
  judged(
    postRequest<Success>(VAS + path`/purchase/${id}`, { selectedPaymentMethod }),
    'retryDigitalOrderPayment failed',
  );

export function fetchDigitalOrderHistory(userId: string, offset = 0, productName = '') {
  const search = query({
    limit: DEFAULT_DIGITAL_ORDER_HISTORY_LIMIT,
    offset: offset || undefined,
    productName: productName || undefined,
  }).replaceAll('%20', '+');
  return judged(
    getRequest<DigitalOrderHistoryPage>(VAS + path`/users/${userId}/orders` + search, AS_JSON),
    'fetchDigitalOrderHistory failed',
  );
}

export async function fetchDigitalSubOrder(id: string): Promise<APIResponse<DigitalSubOrder>> {
  const response = await getRequest<DigitalSubOrderResponse>(subOrderUrl(id), AS_JSON);
  reportFailure(response, 'fetchDigitalSubOrder failed');
  if (!response.ok) return response;
  const subOrder = response.result?.data?.digitalSubOrder;
  return subOrder ? handleApiSuccess(subOrder) : refusal();
}

/** The ways to pay for a purchase whose payment has failed. */
export async function fetchDigitalOrderPaymentMethods(id: string): Promise<APIResponse<PaymentMethods>> {
  const response = await queryRequest<DigitalPaymentMethodsResponse>(`${subOrderUrl(id)}/payment-methods`, {});
  if (!response.ok) return response;
  const { paymentOptions, availablePaymentMethods, enabledPaymentMethods } = response.result;
  return handleApiSuccess({
    paymentOptions: (paymentOptions ?? availablePaymentMethods ?? []).map(formatCardExpiryMonth),
    enabledPaymentMethods: enabledPaymentMethods ?? [],
  });
}

export const requestDigitalInvoiceEmail = (id: string, email: string) =>
  postRequest(`${subOrderUrl(id)}/invoice-email`, { email });

export const downloadDigitalInvoice = (id: string, email: string) =>
  postRequest(`${subOrderUrl(id)}/invoice-download`, { email });

/** Pages count from 1. */
export const listRecipients = (paging: { page: number; size: number }) =>
  judged(getRequest<RecipientsResponse>(RECIPIENTS + query(paging), AS_JSON), 'listRecipients failed');

export const createRecipient = (recipient: RecipientInput) =>
  judged(postRequest<RecipientResponse>(RECIPIENTS, recipient), 'createRecipient failed');

export const updateRecipient = (id: string, data: RecipientInput) =>
  judged(putRequest<RecipientResponse>(RECIPIENTS + path`/${id}`, { data }), 'updateRecipient failed');

export const deleteRecipient = (id: string) => deleteRequest(RECIPIENTS + path`/${id}`);
