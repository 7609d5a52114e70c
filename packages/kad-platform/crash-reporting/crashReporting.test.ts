const masked = { beforeEvent: () => 'masked', beforeBreadcrumb: () => 'masked', beforeLog: () => 'masked' };
const settings = {
  enabled: true,
  sampleRate: 1,
  tracesSampleRate: 1,
  profilesSampleRate: 1,
  ignoreErrors: [],
  ignoreTransactions: [],
};

/** The module as a build of that environment loads it. */
function load(environment: string) {
  jest.resetModules();
  jest.doMock('../settings', () => ({ settings: { environment } }));
  const reporting = require('.') as typeof import('.');
  const { recordedCalls } = require('../recorder') as typeof import('../recorder');
  const reportAll = () => {
    reporting.captureException(new Error('secret'));
    reporting.addBreadcrumb('secret');
    reporting.crashLog.warn('secret');
  };
  return {
    ...reporting,
    reportAll,
    recorded: () => recordedCalls('crash-reporting').filter(({ name }) => name !== 'start'),
  };
}

test('nothing leaves before the masking stands, and then only what it gives', () => {
  const { startCrashReporting, reportAll, recorded } = load('dev');
  reportAll();
  expect(recorded()).toEqual([]);
  startCrashReporting(settings, masked);
  reportAll();
  expect(recorded().map(({ data }) => data)).toEqual(['masked', 'masked', 'masked']);
  startCrashReporting({ ...settings, enabled: false }, masked);
  reportAll();
  expect(recorded()).toHaveLength(3);
});

test("the customers' build keeps nothing", () => {
  const { startCrashReporting, reportAll, recorded } = load('prod');
  startCrashReporting(settings, masked);
  reportAll();
  expect(recorded()).toEqual([]);
});

test('a span hands on what its task gives, pending or thrown', async () => {
  const { withSpan } = load('dev');
  const pending = Promise.resolve(1);
  expect(withSpan('task', () => pending)).toBe(pending);
  const failing = () => {
    throw new Error('broken');
  };
  expect(() => withSpan('task', failing)).toThrow('broken');
});
