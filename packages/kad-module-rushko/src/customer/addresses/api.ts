import type { AddressesResponse, AddressResponse, DeliveryAddress } from 'kad-contracts/customer';
import type { GeocodingResponse } from 'kad-contracts/maps';
import { type APIResponse, defineWrite, lookIn, MapApi, notSent } from 'kad-engine';
import { envConfig } from '../../api/environment';
import { del, getRequest, post, put, type RequestOptions } from '../../api/requests';
import { selectUserIdentifier } from '../../session/selectors';
import { deliveryState } from '../../store';
import { customerApi } from '../profile/api';
import { holdsDetailsOf, isSamePlace, mapGeocodeResultToAddress } from './address';

/** A path under the signed-in customer. With an id missing it would name something else: nothing is sent. */
function callUnderCustomer<Call>(segments: (string | undefined)[], call: (url: string) => Call) {
  const path = [selectUserIdentifier(deliveryState()), ...segments].map((segment) => encodeURIComponent(segment ?? ''));
  if (path.includes('')) return notSent('The customer or the address has no id');
  return call(`${envConfig.AUTH_BASE_URL}/customers/${path.join('/')}`);
}

const getUserAddresses = async (options?: RequestOptions) =>
  callUnderCustomer(['addresses'], (url) => getRequest<AddressesResponse>(url, options));

const subjectOf = ({ identifier = '' }: DeliveryAddress) => identifier;

/** The service spells the path "address" for adding, changing and deleting, and "addresses" for the rest. */
export const addressApi = {
  getUserAddresses,

  /** An address that asks for news of the service is kept beside the one to deliver to. */
  addNewAddress: defineWrite({
    subject: ({ notifyWhenAddressServiced }: DeliveryAddress) => (notifyWhenAddressServiced ? 'for news' : 'to use'),
    send: (address) => callUnderCustomer(['address'], (url) => post<AddressResponse>(url, address)),
    rememberedAs: 'addNewAddress',
    find: (address) =>
      lookIn(getUserAddresses(), ({ items }) => {
        const saved = items?.find((each) => isSamePlace(each, address));
        return saved && { address: saved };
      }),
  }),

  updateSavedDeliveryAddress: defineWrite({
    subject: subjectOf,
    send: (address) => callUnderCustomer(['address', address.identifier], (url) => put(url, address)),
    look: (address) =>
      lookIn(getUserAddresses(), ({ items }) =>
        items?.some((each) => each.identifier === address.identifier && holdsDetailsOf(each, address)),
      ),
  }),

  /** Placed orders learn of changed instructions only when the saved address is posted as well. */
  postSavedAddress: defineWrite({
    subject: subjectOf,
    send: (address) => callUnderCustomer(['address'], (url) => post<AddressResponse>(url, address)),
    noLook: 'Only the placed order shows it, which is read afterwards. Posting it again does no harm.',
  }),

  deleteAddress: defineWrite({
    subject: subjectOf,
    send: ({ identifier }) => callUnderCustomer(['address', identifier], (url) => del(url)),
    look: ({ identifier }) =>
      lookIn(getUserAddresses(), ({ items }) => items?.every((each) => each.identifier !== identifier)),
  }),

  /** Makes it the customer's `lastUsedAddress`. */
  setUserDeliveryAddress: defineWrite({
    subject: subjectOf,
    send: ({ identifier }) => callUnderCustomer(['addresses', identifier, 'use'], (url) => post(url)),
    look: ({ identifier }) =>
      lookIn(
        customerApi.getUser(selectUserIdentifier(deliveryState()) ?? ''),
        ({ lastUsedAddress }) => lastUsedAddress?.identifier === identifier,
      ),
  }),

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
