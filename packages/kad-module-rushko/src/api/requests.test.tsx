import { createTestStore, playServices } from 'kad-engine/testing';
import { MODULE_ID } from '../constants';
import { storeConfiguration } from '../store/configuration';
import { isRequestCanceled, postRequest } from './requests';

test('calls say who the customer is and which stores serve them; a customer without e-mail goes by the identity’s', async () => {
  const services = playServices({ '/orders': () => ({ data: {} }) });
  const { auth, tokens, [MODULE_ID]: rushko } = createTestStore([storeConfiguration]).getActions();
  tokens.updateTokens({ accessToken: 'access', refreshToken: '', expiresIn: 0 });
  auth.setUserProfile({ email: 'identity@example.com', userId: 'identity' });
  rushko.data.userStoreState.updateUser({ identifier: 'customer' });
  rushko.data.catalogueStoreState.updateStoreContexts([{ storeId: '202' }, { storeId: '101' }]);

  await postRequest('https://shop/orders', {}, { headers: { channel: 'own' } });
  expect(services.callsTo('/orders')[0]).toMatchObject({
    data: {},
    headers: {
      Authorization: 'Bearer access',
      UserId: 'customer',
      email: 'identity@example.com',
      storeids: '["202","101"]',
      'aws-cf-cd-storeid': '202,101',
      channel: 'own',
    },
  });
});

test('an aborted call is told from a failed one', () => {
  expect(isRequestCanceled({ code: 'ERR_CANCELED' })).toBe(true);
  expect(isRequestCanceled({ message: 'Network Error' })).toBe(false);
  expect(isRequestCanceled('canceled')).toBe(false);
});
