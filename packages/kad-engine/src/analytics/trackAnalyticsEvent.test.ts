/*
 * Checks what reaches the three analytics services: the shape of an event, the masking of personal
 * values, the options that leave a service out, and the end of the round after a failure. The
 * services are mocks, so the tests read the arguments they were called with.
 */
import { analytics, attribution, marketing } from 'kad-platform/analytics';
import { trackAnalyticsEvent, withEventTracking } from './trackAnalyticsEvent';

jest.mock('kad-platform/analytics', () => ({
  attribution: { logEvent: jest.fn() },
  analytics: { logEvent: jest.fn() },
  marketing: { logEvent: jest.fn() },
}));
/**
 * Stands in the order in which the services are called; the counts further down are read in this
 * order.
 */
const services = [attribution.logEvent, analytics.logEvent, marketing.logEvent];

beforeEach(() => jest.resetAllMocks());

test('each service gets the event in its own shape', async () => {
  const since = new Date(0);
  await trackAnalyticsEvent('create_list', {
    count: 3,
    tags: ['a', 2, { b: 1 }],
    ok: true,
    box: { x: 1 },
    since,
    none: null,
  });
  // Only the keys change here: the values keep their types, and `box` stays an object.
  expect(attribution.logEvent).toHaveBeenCalledWith('af_create_list', {
    af_count: 3,
    af_tags: ['a', 2, { b: 1 }],
    af_ok: true,
    af_box: { x: 1 },
    af_since: since,
    af_none: null,
  });
  expect(analytics.logEvent).toHaveBeenCalledWith(
    'create_list',
    expect.objectContaining({ count: '3', tags: 'a,2,{"b":1}', ok: 'true', box: '{"x":1}', none: 'null' }),
  );
  // `box` and `none` are missing because a plain object and null fit none of the five groups.
  expect(marketing.logEvent).toHaveBeenCalledWith('create_list', {
    texts: {},
    integers: { count: 3 },
    flags: { ok: true },
    dates: { since },
    lists: { tags: ['a', '2', '{"b":1}'] },
  });
});

test('no service learns who the customer is', async () => {
  await trackAnalyticsEvent('onboarding', {
    id: '9001015009087',
    passportNumber: 'A01234567',
    mobileNumber: '+27820000001',
    emailAddress: 'Thandi@Example.com',
    uuid: 'u-1',
    idNumber: '9001015009087',
    patients: [{ dateOfBirth: '1990-01-01', contact: { mobile: '+27820000001' } }],
    productData: [{ id: 'product-12345' }],
  });
  // The last four characters of the identity and passport numbers may stay; the pattern looks for
  // the parts before them, and for the birth date, the mobile number and the e-mail address.
  for (const service of services) {
    const sent = JSON.stringify(jest.mocked(service).mock.calls);
    expect(sent).toContain('"9087"');
    expect(sent).toContain('"4567"');
    expect(sent).toContain('"u-1"');
    expect(sent).toContain('product-12345');
    expect(sent).not.toMatch(/900101|1990-|A0123|820000001|example/i);
  }
  // A contact detail loses its key as well as its value.
  const [, parameters] = jest.mocked(analytics.logEvent).mock.calls[0] ?? [];
  expect(Object.keys(parameters ?? {})).not.toContain('mobileNumber');
});

// In the last row only the empty string shuts its service out, which gives 0, 1, 1.
test.each([
  [{}, [1, 1, 1]],
  [{ excludeInsider: true }, [1, 1, 0]],
  [{ excludeInsider: 0 }, [1, 1, 0]],
  [{ excludeAppsflyer: '', excludeFirebase: false, excludeInsider: null }, [0, 1, 1]],
])('with %j the services get %j events', async (options, counts) => {
  await trackAnalyticsEvent('open_app', undefined, options);
  expect(services.map((service) => jest.mocked(service).mock.calls.length)).toEqual(counts);
});

test('a failing service ends the round, and the press goes on', async () => {
  jest.mocked(attribution.logEvent).mockRejectedValue(new Error('down'));
  const onPress = jest.fn();
  withEventTracking({ onPress, eventType: 'logout' })();
  expect(onPress).toHaveBeenCalledWith();
  // Awaiting a second event gives the round that the press began time to end too, so the check
  // below covers both.
  await trackAnalyticsEvent('logout');
  expect(analytics.logEvent).not.toHaveBeenCalled();
});
