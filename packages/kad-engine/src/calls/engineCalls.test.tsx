import { MapsApi } from '../address/MapsApi';
import { AuthAPI } from '../customer/AuthAPI';
import { CommunicationAPI } from '../customer/CommunicationAPI';
import { EntitlementsAPI, KudoSavingsPlusAPI, LifeTimeSavingsAPI } from '../loyalty/loyaltyApi';
import { createTestStore, playServices, signInAs } from '../testing';
import { BffAPI, ServiceTicketAPI } from '../tickets/ticketApi';
import { fireAndForget } from '../writes/writeCall';
import { ConfigApi } from './tokens/ConfigApi';

jest.mock('kad-platform/secure-storage', () => ({ secureStorage: { get: async () => null, set: async () => {} } }));
jest.mock('kad-platform/storage', () => ({ storage: { get: async () => null, set: async () => {} } }));
jest.mock('kad-platform/device', () => ({ device: {}, getDeviceId: async () => 'phone-1' }));
jest.mock('kad-platform/key-exchange', () => ({}));
jest.mock('kad-platform/settings', () => {
  process.env.EXPO_PUBLIC_GATEWAY_URL = 'https://gateway/';
  process.env.EXPO_PUBLIC_BFF_URL = 'https://bff';
  process.env.EXPO_PUBLIC_CUSTOMER_URL = 'https://customer';
  process.env.EXPO_PUBLIC_MAPS_URL = 'https://maps';
  return jest.requireActual('kad-platform/settings');
});

const ZA = 'gateway/dsl/brands/brindle/countries/ZA';
const token = 'token of thandi';
const client = { Authorization: 'Bearer client' };
const customer = { access_token: token };
const customerBearer = { Authorization: `Bearer ${token}` };
const pin = { otp: '1234', reference: 'r', mobileNumber: '0820000001' };
const key = (name: string) => ({ 'x-api-key': `${name} key` });

// biome-ignore format: a table
const calls: [request: string, credentials: object, call: () => Promise<unknown>][] = [
  [`GET ${ZA}/users/verify`, { ...client, ...key('loyalty') }, () => AuthAPI.verifyCell('0820000001', 'test')],
  [`GET ${ZA}/users/loginbymobile?mobileNumber=+27820000001`, { ...client, ...key('identity') }, () => AuthAPI.requestOTP('0820000001', 'test')],
  [`POST ${ZA}/otp/loginbymobile/verify`, { ...client, ...key('identity') }, () => AuthAPI.verifyOTP(pin)],
  ['POST bff/api/v1/otp/loginbymobile/verify', client, () => AuthAPI.bffVerifyOTP(pin)],
  [`GET ${ZA}/users`, { ...customer, ...key('identity') }, () => AuthAPI.getUserProfile(token, 'test')],
  ['GET customer/customers/u/customer-profile/v2/token%20of%20thandi', { Authorization: 'Bearer profile key' }, () => AuthAPI.getUserProfileV2('u', token, 'test')],
  ['POST customer/session/super-app/logout', {}, () => AuthAPI.deleteDeviceToken('push', 'phone-1', 'u', 'app', token)],
  [`GET ${ZA}/contactPreferences?uid=u`, { ...client, ...key('loyalty') }, () => CommunicationAPI.getContactPreferences({ uid: 'u', key: 'API_KEY_KUDO_SAVINGS' })],
  [`POST ${ZA}/contactPreferences?uid=u`, { ...client, ...key('delivery') }, () => CommunicationAPI.saveContactPreferences({ uid: 'u', key: 'X_API_KEY_RUSHKO', contactPreferences: [] })],
  [`GET ${ZA}/tokens?refreshToken=r`, { ...client, ...key('identity') }, () => ConfigApi.getNewRefreshAndAccessToken('r')],
  ['POST bff/api/v2/token', client, () => ConfigApi.getBFFRefreshAndAccessToken(token, 'r')],
  ['POST bff/api/v1/raiseSupportTicket', { ...client, ...customer }, () => fireAndForget(BffAPI.generateServiceTicket({}, token))],
  ['POST bff/api/v1/raiseSupportTicket', { ...client, access_token: '' }, () => fireAndForget(BffAPI.generateServiceTicket({}, ''))],
  ['POST gateway/dsl/customerservices/servicetickets', { ...client, ...key('loyalty') }, () => fireAndForget(ServiceTicketAPI.generateServiceTicket('test', {}))],
  [`GET ${ZA}/users/ksplus/profile`, { ...customer, ...key('identity') }, () => KudoSavingsPlusAPI.getUserProfile('test', token)],
  ['GET bff/api/v1/ksplus/profile', { ...customer, ...customerBearer, ...key('identity') }, () => KudoSavingsPlusAPI.getUserProfile('test', token, true)],
  [`GET ${ZA}/entitlements?uid=u`, { ...client, ...key('loyalty') }, () => EntitlementsAPI.getUserEntitlement('u', 'test', token)],
  ['GET bff/api/v1/ksplus/entitlements?uid=u', { ...customer, ...customerBearer, ...key('loyalty') }, () => EntitlementsAPI.getUserEntitlement('u', 'test', token, true)],
  [`GET ${ZA}/users/lifetimesavings`, { ...customer, ...key('loyalty') }, () => LifeTimeSavingsAPI.getLifeTimeSavingsBalance(token)],
  ['POST maps/maps/api/geocode/json?place_id=p&key=maps%20key', {}, () => MapsApi.geoCodeAddress('p')],
];

test.each(calls)('%s carries exactly %j', async (request, credentials, call) => {
  createTestStore();
  signInAs('thandi');
  const services = playServices({
    '/token/dsl': () => ({ data: { access_token: 'client' } }),
    '/': () => ({ data: { status: 200 } }),
  });
  await call();

  const { method, url, headers } = services.callsTo('/').at(-1) ?? {};
  const { Authorization, access_token, 'x-api-key': apiKey } = headers ?? {};
  expect(`${method} ${url}`).toBe(request.replace(' ', ' https://'));
  expect({ Authorization, access_token, 'x-api-key': apiKey }).toEqual(credentials);
});
