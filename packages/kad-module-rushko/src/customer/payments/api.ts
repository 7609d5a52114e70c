import type { Success } from 'kad-contracts/common';
import type {
  AuthorizePaymentResponse,
  BillingInformation,
  CvvRequiredResponse,
  DriverTipAmounts,
  InitiatePaymentRequest,
  InitiatePaymentResponse,
  PaymentCard,
  PaymentCardsResponse,
  PaymentMethodsResponse,
  PaymentStatusResponse,
  PurseletBalanceResponse,
  RefundMethodsResponse,
  RefundRequest,
  V2RefundPayload,
  V2RetryPaymentPayload,
  WalletResponse,
} from 'kad-contracts/payments';
import {
  type APIResponse,
  bearer,
  CustomHeaders,
  defineWrite,
  getCiamAccessToken,
  lookIn,
  notSent,
  type UnsentWrite,
} from 'kad-engine';
import { envConfig } from '../../api/environment';
import { del, getRequest, patchRequest, post, postRequest, putRequest, queryRequest } from '../../api/requests';
import { path, query } from '../../api/urls';
import { selectUserIdentifier } from '../../session/selectors';
import { deliveryState } from '../../store';

const { AUTH_BASE_URL: CUSTOMERS, BFF_BASE_URL: BFF, ORDERS_API_URL: ORDERS, PAYMENTS_BASE_URL: PAYMENTS } = envConfig;

type CustomerId = string | null | undefined;

const noCustomer = () => notSent('No customer');

/** Without an id the path would name something else. */
const forCustomer = async <Result>(id: CustomerId, send: (id: string) => Promise<APIResponse<Result>>) =>
  id ? send(id) : noCustomer();

// Cards and methods

export const fetchUserPaymentCards = (customerId: CustomerId) =>
  forCustomer(customerId, (id) => getRequest<PaymentCardsResponse>(CUSTOMERS + path`/customers/${id}/cards`));

const ownId = () => selectUserIdentifier(deliveryState());

/** `rest` follows the path of the customer's own cards. */
const writeToCards = <Reply>(write: (url: string) => UnsentWrite<Reply>, rest: string) => {
  const id = ownId();
  return id ? write(CUSTOMERS + path`/customers/${id}/cards` + rest) : noCustomer();
};

const lookAtCards = (isSo: (cards: PaymentCard[]) => boolean) =>
  lookIn(fetchUserPaymentCards(ownId()), ({ cards }) => cards && isSo(cards));

export const deletePaymentCard = defineWrite({
  subject: (token: string) => token,
  send: (token) => writeToCards(del, path`/${token}`),
  look: (token) => lookAtCards((cards) => cards.every((card) => card.token !== token)),
});

export const setDefaultPaymentCard = defineWrite({
  subject: (_token: string) => 'the default card',
  send: (token) => writeToCards(post, path`/default/${token}`),
  look: (token) => lookAtCards((cards) => cards.some((card) => card.token === token && card.isDefault)),
});

export interface PaymentMethodsRequest {
  orderGroupId?: string;
  cartIds?: string[];
}

export function fetchUserPaymentMethods({ orderGroupId, cartIds }: PaymentMethodsRequest) {
  const subject = { orderGroupId: orderGroupId || undefined, cartIds: cartIds?.filter(Boolean).join() || undefined };
  return getRequest<PaymentMethodsResponse>(`${ORDERS}/api/v1/orders/payment/methods${query(subject)}`);
}

export const isCVVRequired = (addressId: string, cardToken: string, cartIds: string[]) =>
  queryRequest<CvvRequiredResponse>(`${PAYMENTS}/api/v1/payment/is-cvv-required`, { addressId, cardToken, cartIds });

// Paying

export const initiatePayment = ({ orderGroupId, ...payment }: InitiatePaymentRequest) =>
  postRequest<InitiatePaymentResponse>(ORDERS + path`/api/v1/orders/${orderGroupId}/payments`, payment);

export const getOrderPaymentStatus = (orderId: string) =>
  getRequest<PaymentStatusResponse>(PAYMENTS + path`/api/v1/payments/${orderId}`);

export const authorizePayment = (orderId: string, cardSecurityCode: string, amount?: number) =>
  postRequest<AuthorizePaymentResponse>(PAYMENTS + path`/api/v1/payments/process/${orderId}`, {
    cardSecurityCode,
    amount,
  });

/** The result comes by event. */
export const retryOrderPaymentV2 = (orderGroupId: string, payment: V2RetryPaymentPayload) =>
  putRequest<Success>(PAYMENTS + path`/api/v2/payments/retry/order-group/${orderGroupId}`, payment);

// Tips

export const fetchDriverTipAmounts = () => getRequest<DriverTipAmounts>(`${PAYMENTS}/api/v1/driver-tip-amounts`);

/** `amount` is the new whole tip, in cents. The result comes by event. */
export const tipDriverV2 = (orderId: string, amount: number) =>
  postRequest(PAYMENTS + path`/api/v2/payments/tip/${orderId}`, { amount });

// The wallet

export const getUserAccounts = (customerId: CustomerId, signal?: AbortSignal) =>
  forCustomer(customerId, (id) => getRequest<WalletResponse>(PAYMENTS + path`/api/v1/account/${id}`, { signal }));

export const requestRefund = (customerId: CustomerId, refund: RefundRequest) =>
  forCustomer(customerId, (id) => postRequest(CUSTOMERS + path`/customers/${id}/account/refund`, refund));

export const fetchRefundPaymentMethodsV2 = (customerId: CustomerId) =>
  forCustomer(customerId, (userId) =>
    queryRequest<RefundMethodsResponse>(`${PAYMENTS}/api/v1/payment-methods/refund`, { userId }),
  );

/** The result comes by event. */
export const requestRefundV2 = (refund: V2RefundPayload) => postRequest(`${PAYMENTS}/api/v1/wallet-refund`, refund);

// Purselet

export const fetchPurseletBalance = (uuid: string) =>
  queryRequest<PurseletBalanceResponse>(`${BFF}/api/v1/purselet/balance`, { uid: uuid });

/** Turns the whole balance into wallet credit. */
export const redeemPurselet = (customerId: CustomerId) =>
  forCustomer(customerId, (userId) => postRequest<Success>(`${PAYMENTS}/api/v1/purselet/redeem`, { userId }));

// The paid membership

/** The identity gateway takes a client's token, not the customer's. */
export function changePaymentMethod(uid: string, billing: BillingInformation, useBFF: boolean) {
  const base = useBFF ? `${BFF}/api/v1` : `${envConfig.BASE_URL}/brands/brindle/countries/ZA`;
  return patchRequest(`${base}/ksplus/billingInformation${query({ uid })}`, billing, {
    customHeaders: useBFF
      ? { Accept: 'application/json', Brand: 'brindle', CountryCode: 'za' }
      : { Authorization: bearer(getCiamAccessToken()) },
    apiCustomHeaders: { 'x-api-key': CustomHeaders.XApiKey },
  });
}
