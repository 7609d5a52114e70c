import { hostname } from 'node:os';
import { remoteConfigurationService } from '../remote-configuration/service';
import { testBackend } from '../testing';

const backend = testBackend(remoteConfigurationService);

const ownName = `${hostname()}.local:4000`;
const phone = { remoteAddress: '192.168.0.7', headers: { host: ownName } };

test.each([
  ['this machine', 200, 200, { headers: { origin: 'http://localhost:8081' } }],
  ['a phone on the local network', 200, 403, phone],
  ['another machine that claims to be this one', 200, 403, { remoteAddress: '192.168.0.7' }],
  ['a page of another site', 200, 403, { headers: { origin: 'https://elsewhere.example' } }],
  ['a foreign name that points here', 403, 403, { headers: { host: 'elsewhere.example' } }],
])('%s gets %i from a service and %i from steering', async (_who, service, steering, caller) => {
  expect((await backend.call('GET', '/remote-configuration', caller)).status).toBe(service);
  for (const path of ['/local/customers', '//local/customers', '/local/remote-configuration']) {
    expect((await backend.call('GET', `http://localhost${path}`, caller)).status).toBe(steering);
  }
});

test.each([
  ['http://localhost:8081', true],
  [`http://${ownName}`, true],
  ['https://elsewhere.example', false],
  ['http://localhost.elsewhere.example', false],
  ['null', false],
])('a page from %s may read answers: %s', async (origin, isAllowed) => {
  const { headers } = await backend.call('GET', '/remote-configuration', { headers: { origin } });
  expect(headers['access-control-allow-origin']).toBe(isAllowed ? origin : undefined);
  expect(headers.vary).toBe('origin');
});

test('no browser keeps what steering answers', async () => {
  expect((await backend.call('GET', '/local/customers')).headers['cache-control']).toBe('no-store');
});

test('"Update Now" leads a phone to a page that it can reach', async () => {
  const { updateUrl } = (await backend.call('GET', '/remote-configuration', phone)).body;
  expect(new URL(updateUrl).host).toBe(ownName.toLowerCase());
  expect((await backend.call('GET', updateUrl, phone)).body).toContain('<h1>Update');
});
