import type { Success } from 'kad-contracts/common';
import type {
  DigitalOrderHistoryPage,
  DigitalPaymentMethodsResponse,
  DigitalPaymentSelection,
  DigitalPreCheckoutRequest,
  DigitalPreCheckoutResponse,
  DigitalPurchaseResponse,
  DigitalSubOrder,
  DigitalSubOrderResponse,
} from 'kad-contracts/digital';
import type { RecipientInput, RecipientResponse, RecipientsResponse, SavedRecipient } from 'kad-contracts/recipients';
import { type APIResponse, defineWrite, handleApiError, handleApiSuccess, lookIn, notSent } from 'kad-engine';
import { envConfig } from '../../api/environment';
import { reportFailure } from '../../api/reportFailure';
import { del, getRequest, post, put, queryRequest } from '../../api/requests';
import { path, query } from '../../api/urls';
import type { PaymentMethods } from '../../customer/payments/methods';
import { formatCardExpiryMonth } from '../../customer/payments/rules/methods';
import { selectUserIdentifier } from '../../session/selectors';
import { deliveryState } from '../../store';
import { isPurchaseOf, type PurchaseAttempt } from './purchase/purchaseAttempt';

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

export const listPurchases = (signal?: AbortSignal) =>
  lookIn(
    fetchDigitalOrderHistory(selectUserIdentifier(deliveryState()) ?? '', 0, '', signal),
    ({ data }) => data?.orders,
  );

export const makePurchase = defineWrite({
  subject: ({ request }: PurchaseAttempt) => `${request.productId} ${request.recipientId}`,
  send: ({ request, hasResult }, isInDoubt) =>
    isInDoubt && hasResult?.()
      ? notSent('The result of the earlier one has come')
      : post<DigitalPurchaseResponse>(`${VAS}/purchase`, request),
  rememberedAs: 'makePurchase',
  list: () => listPurchases(),
  listedEarlier: ({ boughtBefore }) => boughtBefore,
  async find(attempt, added) {
    const purchase = added.find((each) => isPurchaseOf(attempt, each));
    return handleApiSuccess(purchase && { success: true, digitalSubOrderId: purchase.id });
  },
  mayBeOlder: true,
});

interface PurchaseRetry {
  id: string;
  selectedPaymentMethod: DigitalPaymentSelection;
}

/** Only a failed payment can be made again, so one that is no longer called failed has begun anew. */
export const retryDigitalPurchase = defineWrite({
  subject: ({ id }: PurchaseRetry) => id,
  send: ({ id, selectedPaymentMethod }) => post<Success>(VAS + path`/purchase/${id}`, { selectedPaymentMethod }),
  rememberedAs: 'retryDigitalPurchase',
  look: ({ id }) =>
    lookIn(fetchDigitalSubOrder(id), ({ paymentDetails }) => paymentDetails?.status !== 'failed' && { success: true }),
});

export function fetchDigitalOrderHistory(userId: string, offset = 0, productName = '', signal?: AbortSignal) {
  const search = query({
    limit: DEFAULT_DIGITAL_ORDER_HISTORY_LIMIT,
    offset: offset || undefined,
    productName: productName || undefined,
  }).replaceAll('%20', '+');
  return judged(
    getRequest<DigitalOrderHistoryPage>(VAS + path`/users/${userId}/orders` + search, { ...AS_JSON, signal }),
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

interface Invoice {
  id: string;
  email: string;
}

const NOT_LISTED = 'The service does not tell which invoices it has sent, and a second copy does no harm.';

export const requestDigitalInvoiceEmail = defineWrite({
  subject: ({ id }: Invoice) => id,
  send: ({ id, email }) => post(`${subOrderUrl(id)}/invoice-email`, { email }),
  noLook: NOT_LISTED,
});

/** Nothing uses it yet. */
export const downloadDigitalInvoice = defineWrite({
  subject: ({ id }: Invoice) => id,
  send: ({ id, email }) => post(`${subOrderUrl(id)}/invoice-download`, { email }),
  noLook: NOT_LISTED,
});

/** Pages count from 1. */
export const listRecipients = (paging: { page: number; size: number }) =>
  judged(getRequest<RecipientsResponse>(RECIPIENTS + query(paging), AS_JSON), 'listRecipients failed');

export const RECIPIENTS_PER_PAGE = 15;

async function lookAtRecipients<Result>(judge: (recipients: SavedRecipient[]) => Result) {
  const recipients: SavedRecipient[] = [];
  for (let page = 1; ; page++) {
    const response = await listRecipients({ page, size: RECIPIENTS_PER_PAGE });
    if (!response.ok) return response;
    const listed = response.result.recipients ?? [];
    recipients.push(...listed.filter((recipient) => !!recipient));
    if (listed.length < RECIPIENTS_PER_PAGE) return handleApiSuccess(judge(recipients));
  }
}

const lookForRecipient = (isMeant: (recipient: SavedRecipient) => boolean) =>
  lookAtRecipients((recipients) => {
    const recipient = recipients.find(isMeant);
    return recipient && { success: true, recipient };
  });

/** A number can be saved once. */
export const createRecipient = defineWrite({
  subject: ({ mobile }: RecipientInput) => mobile,
  send: (recipient) => post<RecipientResponse>(RECIPIENTS, recipient),
  look: ({ name, mobile }) => lookForRecipient((saved) => saved.mobile === mobile && saved.name === name),
});

interface RecipientChange {
  id: string;
  data: RecipientInput;
}

export const updateRecipient = defineWrite({
  subject: ({ id }: RecipientChange) => id,
  send: ({ id, data }) => put<RecipientResponse>(RECIPIENTS + path`/${id}`, { data }),
  look: ({ id, data }) =>
    lookForRecipient((saved) => saved.id === id && saved.mobile === data.mobile && saved.name === data.name),
});

export const deleteRecipient = defineWrite({
  subject: (id: string) => id,
  send: (id) => del(RECIPIENTS + path`/${id}`),
  look: (id) => lookAtRecipients((recipients) => recipients.every((recipient) => recipient.id !== id)),
});
