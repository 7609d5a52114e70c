import type { FastifyInstance } from 'fastify';
import { customerOf } from '../gateway/sessions';
import { newObjectId } from '../objectId';
import type { DeliveryAddress } from '../records/address';
import type { Customer } from '../records/customer';
import { refuse } from '../refuse';
import type { State } from '../state/state';

type OfCustomer = { Params: { id: string } };
type OfAddress = { Params: { id: string; addressId: string } };

/** One address is reached under "address", the list and what is done with one of it under "addresses". */
export function addressRoutes(server: FastifyInstance, state: State) {
  server.get<OfCustomer>('/customer/customers/:id/addresses', async (request) => ({
    items: customerOf(state, request, request.params.id).addresses,
  }));

  server.post<OfCustomer & { Body: DeliveryAddress }>('/customer/customers/:id/address', async (request) => {
    const customer = customerOf(state, request, request.params.id);
    if (!Number.isFinite(request.body.coordinates?.latitude)) refuse(400, 'An address needs its coordinates');
    const address = { ...request.body, identifier: newObjectId() };
    customer.addresses.push(address);
    return { address };
  });

  server.put<OfAddress & { Body: DeliveryAddress }>('/customer/customers/:id/address/:addressId', async (request) => {
    const customer = customerOf(state, request, request.params.id);
    const old = addressOf(customer, request.params.addressId);
    const address = { ...old, ...request.body, identifier: old.identifier };
    customer.addresses = customer.addresses.map((each) => (each === old ? address : each));
    return { address };
  });

  server.delete<OfAddress>('/customer/customers/:id/address/:addressId', async (request) => {
    const customer = customerOf(state, request, request.params.id);
    const old = addressOf(customer, request.params.addressId);
    customer.addresses = customer.addresses.filter((each) => each !== old);
    return { success: true };
  });

  server.post<OfAddress>('/customer/customers/:id/addresses/:addressId/use', async (request) => {
    const customer = customerOf(state, request, request.params.id);
    customer.lastUsedAddressId = addressOf(customer, request.params.addressId).identifier;
    return { success: true };
  });

  server.post<OfAddress>(
    '/customer/customers/:id/addresses/:addressId/notify-when-address-serviced',
    async (request) => {
      const customer = customerOf(state, request, request.params.id);
      addressOf(customer, request.params.addressId).notifyWhenAddressServiced = true;
      return { success: true };
    },
  );
}

const addressOf = ({ addresses }: Customer, id: string) =>
  addresses.find(({ identifier }) => identifier === id) ?? refuse(404, 'Address not found');
