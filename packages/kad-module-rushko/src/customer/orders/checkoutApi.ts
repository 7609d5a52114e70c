import type {
  MakeOrderRequest,
  PlaceOrderResult,
  PreOrderRequest,
  PreOrderResult,
  TvLicenceRequest,
} from 'kad-contracts/checkout';
import { envConfig } from '../../api/environment';
import { postRequest, queryRequest } from '../../api/requests';

const API = `${envConfig.ORDERS_API_URL}/api`;

const priceCarts = (version: string, request: PreOrderRequest, signal?: AbortSignal) =>
  queryRequest<PreOrderResult>(`${API}/${version}/orders/pre-order?t=${Date.now()}&screen=filter`, request, { signal });

export const preOrder = (request: PreOrderRequest, signal?: AbortSignal) => priceCarts('v2', request, signal);

/** Also lists the payment methods. */
export const preOrderV2 = (request: PreOrderRequest, signal?: AbortSignal) => priceCarts('v3', request, signal);

export const makeOrder = (request: MakeOrderRequest) => postRequest<PlaceOrderResult>(`${API}/v2/orders`, request);

/** The payment's result comes by event. */
export const makeOrderV2 = (request: MakeOrderRequest) => postRequest<PlaceOrderResult>(`${API}/v3/orders`, request);

export const validateTvLicence = (request: TvLicenceRequest) => queryRequest(`${API}/v1/tvlicence/verify`, request);
