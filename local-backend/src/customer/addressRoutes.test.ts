import { testBackend } from '../testing';

const backend = testBackend();

test("a posted address with an id is changed, not added; another customer's is refused", async () => {
  const { customer, addresses } = await backend.account();
  const [foreign] = (await backend.account('%2B27820000007')).addresses;
  const post = (body: object) =>
    backend.call('POST', `/customer/customers/${customer.identifier}/address`, { headers: backend.asCustomer(), body });

  const changed = { ...addresses[0], name: 'Nest', gateCode: '12' };
  await post(changed);
  expect((await post(foreign)).status).toBe(403);
  expect((await backend.account()).addresses).toEqual([changed, ...addresses.slice(1)]);
});
