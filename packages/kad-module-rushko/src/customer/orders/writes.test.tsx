/*
 * Runs the order and checkout writes against the local backend and checks what each one changes in
 * the customer's account. In both tables `args` brings the backend into the state that the write
 * needs and returns the write's argument, `held` picks one fact out of the account, and `becomes`
 * is the value of that fact once the write has taken hold. The helpers above the tables build
 * those states: a placed, a delivered or a paused order, or a filled cart. They all act for the
 * same mobile number, so `held` reads the account that `args` has prepared.
 */
import type { DeliveryAddress } from 'kad-contracts/customer';
import type { CartsResponse, DeliveryCart, Order, OrderGroup, OrderItem } from 'kad-contracts/orders';
import { fireAndForget } from 'kad-engine';
import type { connectToBackend } from 'kad-engine/testing';
import { claimsService } from 'local-backend/src/claims/service';
import { orderingServices } from 'local-backend/src/orderingServices';
import { returnsService } from 'local-backend/src/returns/service';
import { envConfig } from '../../api/environment';
import { post, queryRequest } from '../../api/requests';
import { testDeliveryWrites } from '../../api/testing';
import { cartApi } from '../cart/api';
import { loadPaymentCards } from '../payments/methods';
import * as api from './api';
import * as checkoutApi from './checkoutApi';

type Backend = ReturnType<typeof connectToBackend>;

interface Account {
  addresses: DeliveryAddress[];
  carts: DeliveryCart[];
  orderGroups: OrderGroup[];
  promoCode?: string;
  documents: { kind: string }[];
  charges: { amount: number; for: string }[];
}

const mobile = '+27820000001';
/**
 * The number has to be encoded, because a bare plus sign in a query string is read as a space.
 */
const accountPath = `/local/account?mobile=${encodeURIComponent(mobile)}`;
const RICE = [{ name: 'Highveld Mill Long Grain Rice 2 kg', quantity: 4 }];
const HAKE = [{ name: 'Blue Heron Hake Fillets 600 g', quantity: 2 }];

/**
 * Flattens a group to its first order and keeps the group's id beside it, since some writes go by
 * the order's id and others by the group's. `items` is an array even when the order has none, and
 * an empty group throws, so that a failed setup stops here and not in a later assertion.
 */
function onlyOrderOf({ id, orders }: OrderGroup): Order & { orderGroupId: string; items: OrderItem[] } {
  const [order] = orders ?? [];
  if (!order) throw new Error('The group is empty');
  return { ...order, orderGroupId: id, items: order.orderItems ?? [] };
}

const placed = async (backend: Backend) =>
  onlyOrderOf(await backend.steer<OrderGroup>('POST', '/local/order', { mobile, lines: HAKE }));

const delivered = async (backend: Backend) =>
  onlyOrderOf(await backend.steer<OrderGroup>('POST', '/local/delivered', { mobile, lines: HAKE }));

/**
 * Places an order and opens it for changes, which gives the copy of its cart that `addOneMore`
 * edits.
 */
async function paused(backend: Backend) {
  const { orderGroupId } = await placed(backend);
  const outcome = await api.initiateOrderAmendment(orderGroupId);
  // Becomes `false` unless the amendment has started, so a failed start ends in an empty `cartId`
  // and not in an exception.
  const cartIds = outcome !== 'signed out' && outcome.state === 'done' && outcome.result.dummyCartIds;
  return { orderGroupId, cartId: (cartIds || [])[0] ?? '' };
}

/** One more of each product, in the copy on which an order is changed. */
async function addOneMore(cartId: string) {
  const { result } = await cartApi.fetchCarts({ storeContexts: [], targetCart: cartId });
  // Every line goes up by one, so the two packs of `HAKE` become three, the quantity that the
  // amendment's checkout expects.
  const carts = (result?.carts ?? []).map(({ item }) => ({
    ...item,
    lineItems: (item.lineItems ?? []).map((line) => ({ ...line, quantity: line.quantity + 1 })),
  }));
  await cartApi.updateCarts({ payload: { carts, deliveryAddressId: '', storeContexts: [] } });
}

/** The newest order. */
const order = ({ orderGroups: [newest] }: Account) => newest?.orders?.[0];
const status = (account: Account) => order(account)?.status?.code;
const documents = (account: Account) => account.documents.map(({ kind }) => kind);

/**
 * Shared between `args`, which picks the slot, and `held`, which compares the order with it. The
 * slots are known only once an order exists, so the table can't hold the expected start itself.
 */
let laterSlot = { start: '', end: '' };

testDeliveryWrites(api, [...orderingServices, returnsService, claimsService], {
  updateOrderDeliverySlots: {
    async args(backend) {
      const { id: orderId } = await placed(backend);
      const { result } = await api.fetchOrderDeliverySlots(orderId);
      // Takes the last slot on offer. Without any slots the former value stays.
      laterSlot = result?.deliverySlots?.slots?.at(-1) ?? laterSlot;
      return { orderId, selectedSlot: laterSlot, reasonCode: 'customer-change' };
    },
    // Reads `laterSlot` when it is called, after `args` has set it, and so compares to a boolean
    // instead of a fixed time.
    held: (account: Account) => order(account)?.deliverySlot?.start === laterSlot.start,
    becomes: true,
  },
  updateDeliveryInstructions: {
    args: async (backend) => ({ orderId: (await placed(backend)).id, message: 'Ring twice' }),
    held: (account: Account) => order(account)?.orderDelivery?.deliveryInstructions,
    becomes: [{ orderDeliveryMessage: 'Ring twice' }],
  },
  updateOrderGroupContactNumber: {
    async args(backend) {
      const { orderGroupId } = await placed(backend);
      return { orderGroupId, contactNumber: '+27831112222' };
    },
    held: ({ orderGroups }: Account) => orderGroups[0]?.contactDetails?.phoneNumber,
    becomes: '+27831112222',
  },
  initiateOrderAmendment: {
    args: async (backend) => (await placed(backend)).orderGroupId,
    held: status,
    becomes: 'amend',
  },
  cancelOrderAmendment: {
    args: async (backend) => (await paused(backend)).orderGroupId,
    held: status,
    becomes: 'placed',
  },
  checkoutAmendableOrder: {
    async args(backend) {
      const { orderGroupId, cartId } = await paused(backend);
      await addOneMore(cartId);
      return { orderGroupId, clientDetails: { ipAddress: '' } };
    },
    // Three facts show that the change went through: the order has left 'amend' for 'placed', its
    // two packs are now three, and a second charge stands beside that of the first placing.
    held: (account: Account) => [status(account), order(account)?.orderItems?.[0]?.quantity, account.charges.length],
    becomes: ['placed', 3, 2],
  },
  sendCustomerReplacementDecision: {
    async args(backend) {
      const { id } = await placed(backend);
      // The order must first lack items, because the decision needs an original that has
      // `pendingReplacementInfo`, and a freshly placed order is not yet picked.
      await backend.steer('POST', '/local/advance', { mobile, what: 'order', to: 'items-missing' });
      const { result } = await api.fetchOrderById(id);
      const original = result?.item?.orderItems?.find(({ pendingReplacementInfo }) => pendingReplacementInfo);
      if (!original) throw new Error('The picker has found everything');
      return { accepted: false, original };
    },
    // Turning the replacement down leaves both packs of the single `HAKE` line missing, hence one
    // entry of 2.
    held: (account: Account) => order(account)?.orderItems?.map(({ missing }) => missing),
    becomes: [2],
  },
  cancelOrder: { args: async (backend) => (await placed(backend)).id, held: status, becomes: 'cancelled' },
  cancelOrderGroup: {
    args: async (backend) => (await placed(backend)).orderGroupId,
    held: status,
    becomes: 'cancelled',
  },
  tipDriver: {
    async args(backend) {
      const { id, paymentCardToken: cardToken = '' } = await placed(backend);
      return { orderId: id, amount: 2000, cardToken, cardSecurityCode: '' };
    },
    // The first charge is for the order itself, so it is skipped and the tip is left alone in the
    // list.
    held: ({ charges }: Account) => charges.slice(1),
    becomes: [{ amount: 2000, for: 'tip' }],
  },
  submitDriverRating: {
    args: async (backend) => ({
      orderId: (await delivered(backend)).id,
      driverRating: { comment: '', reasonCodes: [], rating: 0 },
    }),
    // An order without a rating gives undefined here, so a rating of 0 still differs from none at
    // all.
    held: (account: Account) => order(account)?.driverRating?.rating,
    becomes: 0,
  },
  requestInvoiceForOrder: {
    args: async (backend) => ({ orderId: (await delivered(backend)).id, email: 'naledi@example.com' }),
    held: (account: Account) => documents(account)[0],
    becomes: 'invoice',
  },
  requestCreditNote: {
    async args(backend) {
      const { id, orderGroupId, items } = await delivered(backend);
      const issues = [{ orderItemId: items[0]?.id, issueId: 'issue-missing', quantity: 1 }];
      // The issue must be there before the credit note is asked for. It is posted under the
      // order's id, while the write itself takes the group's id as `id`.
      await fireAndForget(post(`${envConfig.ORDERS_API_URL}/api/v1/orders/${id}/issues`, { issues }));
      return { id: orderGroupId, email: 'naledi@example.com' };
    },
    held: (account: Account) => documents(account)[0],
    becomes: 'credit-note',
  },
});

async function filledCart(backend: Backend) {
  await backend.steer('POST', '/local/basket', { mobile, lines: RICE });
  const { addresses, carts } = await backend.steer<Account>('GET', accountPath);
  // The account may hold empty carts too, so the first one with lines is taken.
  const cart = carts.find(({ lineItems }) => lineItems?.length);
  if (!cart) throw new Error('The basket is empty');
  return { cart, addresses };
}

async function payment() {
  // Pays with the first saved card. Without one the token is an empty string.
  const { result: cards } = await loadPaymentCards();
  return {
    paymentMethods: { ecentricCardPayment: { token: cards?.[0]?.token ?? '' } },
    clientDetails: { ipAddress: '' },
  };
}

/** Lays a copy of the order's cart, priced at the new address, over the cart itself. */
async function moveCart(cartId: string, newDeliveryAddressId: string) {
  const carts = `${envConfig.ORDERS_API_URL}/api/v2/carts`;
  const storeContexts = [{ storeId: '1102', serviceOptionIds: ['sixty-min-delivery'] }];
  const copies = await queryRequest<CartsResponse>(`${carts}/update-address?inPlaceEdit=false`, {
    storeContexts,
    basket: { cartIds: [cartId] },
  });
  const fromCartIds = copies.result?.carts?.map(({ item }) => item.id);
  // The ids of the copies come from the first reply, so the two requests must run in this order.
  // The target keeps the id of the order's own cart, which `moveOrder` then names in its request.
  await queryRequest(`${carts}/transfer-dummies`, {
    fromCartIds,
    toCartIds: [cartId],
    newDeliveryAddressId,
    storeContexts,
  });
}

testDeliveryWrites(checkoutApi, [...orderingServices, returnsService, claimsService], {
  applyPromoCode: {
    async args(backend) {
      const { cart } = await filledCart(backend);
      const cartsInfo = [{ cart, cartId: cart.id, driverTipAmount: 0 }];
      return {
        version: 'v3' as const,
        request: { cartsInfo, storeContexts: [] },
        discountCode: 'WELCOME50',
        formerDiscount: 0,
      };
    },
    held: ({ promoCode }: Account) => promoCode,
    becomes: 'WELCOME50',
  },
  makeOrder: {
    async args(backend) {
      // The cart and the addresses come from the same reading of the account, taken after the
      // basket was filled.
      const { cart, addresses } = await filledCart(backend);
      return {
        cartsInfo: [{ cartId: cart.id, driverTipAmount: 0, deliverySlot: { immediateDeliverySelected: true } }],
        deliveryAddressId: addresses[0]?.identifier,
        ...(await payment()),
      };
    },
    // Four are older.
    held: ({ orderGroups }: Account) => orderGroups.length,
    becomes: 5,
  },
  moveOrder: {
    async args(backend) {
      const placed = await backend.steer<OrderGroup>('POST', '/local/order', { mobile, lines: RICE, card: '6789' });
      await backend.steer('POST', '/local/clock', { advanceMs: 1000 });
      const { addresses } = await backend.steer<Account>('GET', accountPath);
      const cartId = placed.orders?.[0]?.cartId ?? '';
      // The second saved address is the one called 'Work', which `held` looks for on the newest
      // group.
      const addressId = addresses[1]?.identifier ?? '';
      // The cart has to be priced at the new address before the order is moved, since the request
      // built below refers to it by the same `cartId`.
      await moveCart(cartId, addressId);
      const request = {
        cartsInfo: [{ cartId, driverTipAmount: 0 }],
        deliveryAddressId: addressId,
        ...(await payment()),
      };
      return { orderGroupId: placed.id, addressId, request };
    },
    held: ({ orderGroups: [group] }: Account) => group?.address?.name,
    becomes: 'Work',
  },
});
