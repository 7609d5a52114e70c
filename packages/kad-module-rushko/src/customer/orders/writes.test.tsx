import type { DeliveryAddress } from 'kad-contracts/customer';
import type { CartsResponse, DeliveryCart, OrderGroup } from 'kad-contracts/orders';
import { envConfig } from '../../api/environment';
import { queryRequest } from '../../api/requests';
import { testDeliveryWrites } from '../../api/testing';
import { loadPaymentCards } from '../payments/methods';
import * as checkoutApi from './checkoutApi';

interface Account {
  addresses: DeliveryAddress[];
  carts: DeliveryCart[];
  orderGroups: OrderGroup[];
  promoCode?: string;
}

const mobile = '+27820000001';
const lines = [{ name: 'Highveld Mill Long Grain Rice 2 kg', quantity: 4 }];
const accountPath = `/local/account?mobile=${encodeURIComponent(mobile)}`;

interface Backend {
  steer<Answer>(method: string, path: string, body?: object): Promise<Answer>;
}

async function filledCart(backend: Backend) {
  await backend.steer('POST', '/local/basket', { mobile, lines });
  const { addresses, carts } = await backend.steer<Account>('GET', accountPath);
  const cart = carts.find(({ lineItems }) => lineItems?.length);
  if (!cart) throw new Error('The basket is empty');
  return { cart, addresses };
}

async function payment() {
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
  await queryRequest(`${carts}/transfer-dummies`, {
    fromCartIds,
    toCartIds: [cartId],
    newDeliveryAddressId,
    storeContexts,
  });
}

testDeliveryWrites(checkoutApi, {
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
      const placed = await backend.steer<OrderGroup>('POST', '/local/order', { mobile, lines, card: '6789' });
      await backend.steer('POST', '/local/clock', { advanceMs: 1000 });
      const { addresses } = await backend.steer<Account>('GET', accountPath);
      const cartId = placed.orders?.[0]?.cartId ?? '';
      const addressId = addresses[1]?.identifier ?? '';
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
