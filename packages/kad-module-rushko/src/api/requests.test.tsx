/*
 * Sends queries through `queryRequest` to played services and checks the headers that arrive. The
 * store is created first in both tests, since the header values are read from it when the call is
 * made.
 */
import { playServices } from 'kad-engine/testing';
import { deliveryActions } from '../store';
import { createDeliveryStore } from '../testing';
import { queryRequest } from './requests';

test('calls say who the customer is and which stores serve them; a customer without e-mail goes by the identity’s', async () => {
  const services = playServices({ '/orders': () => ({ data: {} }) });
  const { auth, tokens } = createDeliveryStore().getActions();
  tokens.updateTokens({ accessToken: 'access', refreshToken: '', expiresIn: 0 });
  auth.setUserProfile({ email: 'identity@example.com', userId: 'identity' });
  deliveryActions().user.updateUser({ identifier: 'customer' });
  // The ids are stored unsorted on purpose: both store headers must keep this order, one as a JSON
  // list and one joined by commas.
  deliveryActions().catalogue.updateStoreContexts([{ storeId: '202' }, { storeId: '101' }]);

  // The two header options read in opposite directions: `channel` is a header name, while
  // `x-api-key` is a source whose value arrives under the header name `loyalty`.
  const options = { customHeaders: { channel: 'own' }, apiCustomHeaders: { 'x-api-key': 'loyalty' }, timeout: 5000 };
  await queryRequest('https://shop/orders', {}, options);
  expect(services.callsTo('/orders')[0]).toMatchObject({
    data: {},
    headers: {
      Authorization: 'Bearer access',
      UserId: 'customer',
      email: 'identity@example.com',
      storeids: '["202","101"]',
      'aws-cf-cd-storeid': '202,101',
      channel: 'own',
      loyalty: 'loyalty key',
    },
    timeout: 5000,
  });
});

test('without a customer a call goes out without Authorization', async () => {
  const services = playServices({ '/orders': () => ({}) });
  createDeliveryStore();
  expect((await queryRequest('https://shop/orders')).ok).toBe(true);
  expect(services.callsTo('/orders')[0]?.headers).not.toHaveProperty('Authorization');
});
