import { listsService } from '../lists/service';
import { testBackend } from '../testing';

const backend = testBackend(listsService);

test('a picture is kept with its type, for its owner alone; what is no picture is refused', async () => {
  const url = `/customer/customers/${(await backend.account()).customer.identifier}/profile-picture`;
  const headers = { ...backend.asCustomer(), ...backend.withKey('API_KEY_KUDO_SAVINGS') };
  const upload = async (bytes: Buffer) => {
    const body = { image: bytes.toString('base64'), contentType: 'image/jpeg', fileName: 'Profile Image' };
    return (await backend.call('POST', `${url}-v2`, { headers, body })).status;
  };

  expect(await upload(Buffer.from('<script>'))).toBe(400);
  expect((await backend.call('GET', url, { headers })).status).toBe(404);
  expect(await upload(Buffer.from('ffd8ffe00010', 'hex'))).toBe(200);
  expect((await backend.call('GET', url, { headers })).headers['content-type']).toBe('image/jpeg');
  expect((await backend.call('GET', url, { headers: backend.asCustomer(2) })).status).toBe(403);
});
