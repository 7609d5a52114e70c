import type {
  MakeOrderRequest,
  PlaceOrderResult,
  PreOrderRequest,
  PreOrderResult,
  TvLicenceRequest,
} from 'kad-contracts/checkout';
import type { OrderGroup } from 'kad-contracts/orders';
import { defineWrite, lookIn } from 'kad-engine';
import { envConfig } from '../../api/environment';
import { post, queryRequest } from '../../api/requests';
import { fetchOrderGroupById, fetchOrderGroups } from './api';

const API = `${envConfig.ORDERS_API_URL}/api`;

/** "v3", of the second payment flow, also lists the payment methods. */
type PreOrderVersion = 'v2' | 'v3';

const preOrderUrl = (version: PreOrderVersion) => `${API}/${version}/orders/pre-order?t=${Date.now()}&screen=filter`;

export const preOrder = (version: PreOrderVersion, request: PreOrderRequest) =>
  queryRequest<PreOrderResult>(preOrderUrl(version), request);

interface PromoCodeUse {
  version: PreOrderVersion;
  request: PreOrderRequest;
  discountCode: string;
  /** What the codes take off before, in cents. */
  formerDiscount: number;
}

/** A pre-order with a code keeps that code for the ones after it. */
export const applyPromoCode = defineWrite({
  subject: ({ discountCode }: PromoCodeUse) => discountCode,
  send: ({ version, request, discountCode }) =>
    post<PreOrderResult>(preOrderUrl(version), { ...request, discountCode }),
  look: ({ version, request, formerDiscount }) =>
    lookIn(
      preOrder(version, request),
      (answer) => (answer.totals?.appliedDiscountCodesTotal ?? 0) !== formerDiscount && answer,
    ),
});

/** In the second payment flow the payment's result comes by event. */
const sendOrder = (request: MakeOrderRequest) =>
  post<PlaceOrderResult>(`${API}/${request.paymentMethods ? 'v3' : 'v2'}/orders`, request);

/** The first payment flow's `item` is missing from an order that was only found. */
export const makeOrder = defineWrite({
  // Not the carts: the next press may check out one of them, or both.
  subject: (_request: MakeOrderRequest) => 'the basket',
  send: sendOrder,
  rememberedAs: 'makeOrder',
  look: ({ cartsInfo }) =>
    lookIn(fetchOrderGroups(true, 'kad-module-rushko-OrderSummary'), ({ orderGroups }) => {
      // One of two carts may have been ordered before.
      const isOrderOf = ({ orders }: OrderGroup) =>
        cartsInfo.length > 0 && cartsInfo.every(({ cartId }) => orders?.some((order) => order.cartId === cartId));
      const group = orderGroups?.find(isOrderOf);
      return group && { success: true, orderGroupId: group.id };
    }),
});

interface OrderMove {
  orderGroupId: string;
  addressId: string;
  request: MakeOrderRequest;
}

/** Orders the carts of a placed order again, which settles the difference at the new address. */
export const moveOrder = defineWrite({
  subject: ({ orderGroupId }: OrderMove) => orderGroupId,
  send: ({ request }) => sendOrder(request),
  rememberedAs: 'moveOrder',
  look: ({ orderGroupId, addressId }) =>
    lookIn(
      fetchOrderGroupById(orderGroupId, 'AddressChange'),
      ({ orderGroups }) => orderGroups?.[0]?.address?.identifier === addressId && { success: true, orderGroupId },
    ),
});

export const validateTvLicence = (request: TvLicenceRequest) => queryRequest(`${API}/v1/tvlicence/verify`, request);
