/*
 * Talks to the payment, customer and order services about cards, payments, tips, wallet credit and
 * the paid membership. Reads are plain requests, and those that need the customer's id in their
 * address go through `forCustomer`, which sends nothing without one. Writes are built with
 * `defineWrite`: `subject` names what is being changed, `send` makes the call, and `look` or
 * `find` reads the server's state to tell whether the change is there. Those checks reuse the
 * reads, so a change to a read's reply also affects the writes that depend on it.
 */
import type { Success } from 'kad-contracts/common';
import type { OrderGroup } from 'kad-contracts/orders';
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
  WalletAccount,
  WalletResponse,
} from 'kad-contracts/payments';
import {
  type APIResponse,
  bearer,
  CustomHeaders,
  defineWrite,
  getCiamAccessToken,
  KudoSavingsPlusAPI,
  lookIn,
  notSent,
  type UnsentWrite,
} from 'kad-engine';
import { envConfig } from '../../api/environment';
import { del, getRequest, patch, post, put, queryRequest } from '../../api/requests';
import { path, query } from '../../api/urls';
import { MODULE_ID } from '../../constants';
import { selectUserIdentifier } from '../../session/selectors';
import { getAuthTokensState } from '../../session/signedIn';
import { deliveryState } from '../../store';
import { fetchOrderById, fetchOrderGroupById, fetchOrderGroups } from '../orders/api';
import { findGroupOf } from '../orders/rules/groups';
import { awaitsAnotherPayment, isAmendingOrderInProgress, isGroupCancelled } from '../orders/status';
import { CreditGroupTypes } from './constants';

const { AUTH_BASE_URL: CUSTOMERS, BFF_BASE_URL: BFF, ORDERS_API_URL: ORDERS, PAYMENTS_BASE_URL: PAYMENTS } = envConfig;

type CustomerId = string | null | undefined;

const noCustomer = () => notSent('No customer');

/** Without an id the path would name something else. */
const forCustomer = async <Result>(id: CustomerId, send: (id: string) => Promise<APIResponse<Result>>) =>
  id ? send(id) : noCustomer();

// Cards and methods

export const fetchUserPaymentCards = (customerId: CustomerId) =>
  forCustomer(customerId, (id) => getRequest<PaymentCardsResponse>(CUSTOMERS + path`/customers/${id}/cards`));

/**
 * Read from the store at each call, so a write or a look uses whoever is the customer at that
 * moment, not at the time the module was loaded.
 */
const ownId = () => selectUserIdentifier(deliveryState());

/** `rest` follows the path of the customer's own cards. */
const writeToCards = <Reply>(write: (url: string) => UnsentWrite<Reply>, rest: string) => {
  const id = ownId();
  return id ? write(CUSTOMERS + path`/customers/${id}/cards` + rest) : noCustomer();
};

/**
 * An empty list still goes to `isSo`, but a reply without `cards` gives undefined, which is
 * neither a yes nor a no about the card.
 */
const lookAtCards = (isSo: (cards: PaymentCard[]) => boolean) =>
  lookIn(fetchUserPaymentCards(ownId()), ({ cards }) => cards && isSo(cards));

export const deletePaymentCard = defineWrite({
  subject: (token: string) => token,
  send: (token) => writeToCards(del, path`/${token}`),
  rememberedAs: 'deletePaymentCard',
  // Deleting the last card leaves an empty list, for which `every` is true, so that counts as
  // deleted too.
  look: (token) => lookAtCards((cards) => cards.every((card) => card.token !== token)),
});

export const setDefaultPaymentCard = defineWrite({
  // The subject is the same for every token, because there is one default card and choosing
  // another replaces it.
  subject: (_token: string) => 'the default card',
  send: (token) => writeToCards(post, path`/default/${token}`),
  look: (token) => lookAtCards((cards) => cards.some((card) => card.token === token && card.isDefault)),
});

export interface PaymentMethodsRequest {
  orderGroupId?: string;
  cartIds?: string[];
}

export function fetchUserPaymentMethods({ orderGroupId, cartIds }: PaymentMethodsRequest) {
  // Empty values turn into undefined instead of an empty parameter. Cart ids are joined by commas
  // without the blanks: 'a', '' and 'b' give 'a,b', and a list of blanks gives undefined.
  const subject = { orderGroupId: orderGroupId || undefined, cartIds: cartIds?.filter(Boolean).join() || undefined };
  return getRequest<PaymentMethodsResponse>(`${ORDERS}/api/v1/orders/payment/methods${query(subject)}`);
}

export const isCVVRequired = (addressId: string, cardToken: string, cartIds: string[]) =>
  queryRequest<CvvRequiredResponse>(`${PAYMENTS}/api/v1/payment/is-cvv-required`, { addressId, cardToken, cartIds });

// Paying

export const initiatePayment = defineWrite({
  subject: ({ orderGroupId }: InitiatePaymentRequest) => orderGroupId,
  // The group's id goes into the path and is left out of the body.
  send: ({ orderGroupId, ...payment }) =>
    post<InitiatePaymentResponse>(ORDERS + path`/api/v1/orders/${orderGroupId}/payments`, payment),
  noLook: 'It takes no money yet, and the next start replaces it.',
});

export const getOrderPaymentStatus = (orderId: string) =>
  getRequest<PaymentStatusResponse>(PAYMENTS + path`/api/v1/payments/${orderId}`);

/** A cancelled order awaits no payment either. */
const isPaidFor = (group: OrderGroup) => !awaitsAnotherPayment(group) && !isGroupCancelled(group);

interface Authorisation {
  /** The order's or its group's. */
  id: string;
  cvv: string;
  amount?: number;
}

export const authorizePayment = defineWrite({
  subject: ({ id }: Authorisation) => id,
  send: ({ id, cvv, amount }) =>
    post<AuthorizePaymentResponse>(PAYMENTS + path`/api/v1/payments/process/${id}`, { cardSecurityCode: cvv, amount }),
  rememberedAs: 'authorizePayment',
  // Since `id` may belong to an order or to its group, this searches all the customer's groups
  // instead of fetching one. A group still being amended doesn't count as paid, even if it awaits
  // no other payment. The object at the end has the shape of the write's own reply, so `authorise`
  // can hand it on as a result.
  look: ({ id }) =>
    lookIn(fetchOrderGroups(), ({ orderGroups }) => {
      const group = findGroupOf(id, orderGroups);
      return group && isPaidFor(group) && !isAmendingOrderInProgress([group]) && { success: true };
    }),
});

interface RepeatedPayment {
  orderGroupId: string;
  payment: V2RetryPaymentPayload;
}

/** The result comes by event. */
export const retryOrderPaymentV2 = defineWrite({
  subject: ({ orderGroupId }: RepeatedPayment) => orderGroupId,
  send: ({ orderGroupId, payment }) =>
    put<Success>(PAYMENTS + path`/api/v2/payments/retry/order-group/${orderGroupId}`, payment),
  rememberedAs: 'retryOrderPaymentV2',
  // The id is surely a group's here, so one group is fetched. If it is missing the answer is
  // undefined, and if it still awaits payment or is cancelled the answer is false.
  look: ({ orderGroupId }) =>
    lookIn(fetchOrderGroupById(orderGroupId), ({ orderGroups }) => {
      const group = orderGroups?.[0];
      return group && isPaidFor(group) && { success: true };
    }),
});

// Tips

export const fetchDriverTipAmounts = () => getRequest<DriverTipAmounts>(`${PAYMENTS}/api/v1/driver-tip-amounts`);

interface Tip {
  orderId: string;
  /** The new whole tip, in cents. */
  amount: number;
}

/** The result comes by event. */
export const tipDriverV2 = defineWrite({
  subject: ({ orderId }: Tip) => orderId,
  send: ({ orderId, amount }) => post(PAYMENTS + path`/api/v2/payments/tip/${orderId}`, { amount }),
  rememberedAs: 'tipDriverV2',
  // An order without a tip counts as 0, so taking a tip away is recognised as well. Raising 1500
  // to 2000 sends 2000, and the order must then show 2000.
  look: ({ orderId, amount }) =>
    lookIn(fetchOrderById(orderId), ({ item }) => item && (item.driverTip?.amount ?? 0) === amount),
});

// The wallet

export const getUserAccounts = (customerId: CustomerId, signal?: AbortSignal) =>
  forCustomer(customerId, (id) => getRequest<WalletResponse>(PAYMENTS + path`/api/v1/account/${id}`, { signal }));

/** A refund pays out all credit of one kind. */
export const isPaidOut = (account?: WalletAccount, creditGroup?: string) =>
  account?.[creditGroup === CreditGroupTypes.KudoSavingsPlus ? 'BalanceAmountKudoSavingsPlus' : 'balanceAmount'] === 0;

/**
 * Works because a refund empties the balance: a remainder means it hasn't happened. `isPaidOut`
 * compares strictly with 0, so an account or a balance that is absent isn't taken for paid out.
 */
const lookAtCredit = (creditGroup?: string) =>
  lookIn(getUserAccounts(ownId()), ({ account }) => isPaidOut(account, creditGroup));

export const requestRefund = defineWrite({
  subject: ({ creditType }: RefundRequest) => creditType,
  send(refund) {
    const id = ownId();
    return id ? post(CUSTOMERS + path`/customers/${id}/account/refund`, refund) : noCustomer();
  },
  rememberedAs: 'requestRefund',
  find: ({ creditType }) => lookAtCredit(creditType),
});

export const fetchRefundPaymentMethodsV2 = (customerId: CustomerId) =>
  forCustomer(customerId, (userId) =>
    queryRequest<RefundMethodsResponse>(`${PAYMENTS}/api/v1/payment-methods/refund`, { userId }),
  );

/** The result comes by event. */
export const requestRefundV2 = defineWrite({
  // Several groups form one subject, such as 'account-refund,previous-orders-credit', so the same
  // groups in another order make a different one.
  subject: ({ source }: V2RefundPayload) => source.creditGroups.join(),
  send: (refund) => post(`${PAYMENTS}/api/v1/wallet-refund`, refund),
  rememberedAs: 'requestRefundV2',
  // The first group decides which balance is read: the savings one for 'kudo-savings-plus', the
  // general one for anything else.
  find: ({ source }) => lookAtCredit(source.creditGroups[0]),
});

// Purselet

export const fetchPurseletBalance = (uuid: string) =>
  queryRequest<PurseletBalanceResponse>(`${BFF}/api/v1/purselet/balance`, { uid: uuid });

/** Turns the whole balance into wallet credit. */
export const redeemPurselet = defineWrite({
  // The `uuid` identifies the balance and serves the look, whereas the request itself carries the
  // customer's id from the store.
  subject: (uuid: string) => uuid,
  send() {
    const userId = ownId();
    return userId ? post<Success>(`${PAYMENTS}/api/v1/purselet/redeem`, { userId }) : noCustomer();
  },
  rememberedAs: 'redeemPurselet',
  // The balance is converted before it is compared, so '0.00' counts as empty. An absent balance
  // becomes NaN and therefore doesn't pass for a redeemed one.
  look: (uuid) =>
    lookIn(fetchPurseletBalance(uuid), ({ response }) => Number(response?.swipeBalance) === 0 && { success: true }),
});

// The paid membership

interface PlanCardChange {
  uid: string;
  billing: BillingInformation;
  useBFF: boolean;
}

/** The identity gateway takes a client's token, not the customer's. */
export const changePaymentMethod = defineWrite({
  subject: ({ uid }: PlanCardChange) => uid,
  send({ uid, billing, useBFF }) {
    // `useBFF` chooses the address and the headers together, as each route expects its own set.
    // The API key goes along on both.
    const base = useBFF ? `${BFF}/api/v1` : `${envConfig.BASE_URL}/brands/brindle/countries/ZA`;
    return patch(`${base}/ksplus/billingInformation${query({ uid })}`, billing, {
      customHeaders: useBFF
        ? { Accept: 'application/json', Brand: 'brindle', CountryCode: 'za' }
        : { Authorization: bearer(getCiamAccessToken()) },
      apiCustomHeaders: { 'x-api-key': CustomHeaders.XApiKey },
    });
  },
  // Reads the profile by the same route as the write, here with the customer's own token, and
  // compares the card on the membership with the one that was sent.
  look: ({ billing, useBFF }) =>
    lookIn(
      KudoSavingsPlusAPI.getUserProfile(MODULE_ID, getAuthTokensState()?.accessToken ?? '', useBFF),
      ({ response }) => response?.kudoSavingsPlus?.paymentMethod?.token === billing.paymentCardToken,
    ),
});
