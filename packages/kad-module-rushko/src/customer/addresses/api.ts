import type { AddressesResponse, AddressResponse, DeliveryAddress } from 'kad-contracts/customer';
import type { GeocodingResponse } from 'kad-contracts/maps';
import { type APIResponse, handleApiError, MapApi } from 'kad-engine';
import { envConfig } from '../../api/environment';
import { deleteRequest, getRequest, postRequest, putRequest, type RequestOptions } from '../../api/requests';
import { selectUserIdentifier } from '../../session/selectors';
import { deliveryState } from '../../store';
import { mapGeocodeResultToAddress } from './address';

/** Calls a path under the signed-in customer. With an id missing the path would name something else: nothing is sent. */
async function callFor<Reply>(segments: (string | undefined)[], send: (url: string) => Promise<APIResponse<Reply>>) {
  const path = [selectUserIdentifier(deliveryState()), ...segments].map((segment) => encodeURIComponent(segment ?? ''));
  if (path.includes(''))
    return handleApiError({ message: 'The customer or the address has no id', code: 'ERR_NOT_SENT' });
  return send(`${envConfig.AUTH_BASE_URL}/customers/${path.join('/')}`);
}

/** The service spells the path "address" for adding, changing and deleting, and "addresses" for the rest. */
export const addressApi = {
  getUserAddresses: (options?: RequestOptions) =>
    callFor(['addresses'], (url) => getRequest<AddressesResponse>(url, options)),

  addNewAddress: (address: DeliveryAddress) =>
    callFor(['address'], (url) => postRequest<AddressResponse>(url, address)),

  updateSavedDeliveryAddress: (address: DeliveryAddress) =>
    callFor(['address', address.identifier], (url) => putRequest(url, address)),

  deleteAddress: ({ identifier }: DeliveryAddress) =>
    callFor(['address', identifier], (url) => deleteRequest<object>(url)),

  /** Makes it the customer's `lastUsedAddress`. */
  setUserDeliveryAddress: ({ identifier }: DeliveryAddress) =>
    callFor(['addresses', identifier, 'use'], (url) => postRequest(url, {})),

  getPredictions: (text: string) => MapApi.getAddressPrediction(text),

  getAddress: (placeId: string) => firstAddress(MapApi.geoCodeAddress(placeId)),

  getLocationFromLatLong: (latitude: number, longitude: number) =>
    firstAddress(MapApi.reservedGeocoding(latitude, longitude)),
};

/** Nothing when the lookup failed or found nothing. */
async function firstAddress(lookup: Promise<APIResponse<GeocodingResponse>>) {
  const first = (await lookup).result?.results?.[0];
  return first?.geometry?.location && mapGeocodeResultToAddress(first);
}
