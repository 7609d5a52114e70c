/*
 * Runs `handleApiCall` through each way a call can end, and compares what reaches crash reporting
 * with what reaches `onError`. Each row gives the call, the expected reports and whether the
 * message is shown.
 */
import { type ApiFailed, handleApiError } from 'kad-engine';
import { captureException } from 'kad-platform/crash-reporting';
import { handleApiCall } from './handleApiCall';

jest.mock('kad-platform/crash-reporting', () => ({
  ...jest.requireActual('kad-platform/crash-reporting'),
  captureException: jest.fn(),
}));

/**
 * The answer's body carries patient details. The first row expects a report of message and status
 * alone, so it fails if that body leaks into one.
 */
const refused = (status: number) =>
  handleApiError({
    message: 'Refused',
    status,
    response: { status, headers: {}, data: { message: '8001015009087 is allergic to penicillin' } },
  });

const broken = new Error('The answer has another shape');

test.each<[string, () => Promise<ApiFailed>, unknown[], boolean]>([
  ['a refusal', async () => refused(500), [{ message: 'Refused', status: 500 }], true],
  ['a time-out', async () => handleApiError(null, 'Slow'), [], true],
  ['a call that throws', () => Promise.reject(broken), [broken], true],
  ['an ignored status', async () => refused(404), [], false],
  ['a cancelled call', async () => handleApiError({ message: 'canceled', code: 'ERR_CANCELED' }), [], false],
])('%s: what is reported, and whether it is shown', async (_, apiCall, reports, isShown) => {
  jest.mocked(captureException).mockClear();
  const onError = jest.fn();
  await handleApiCall({ apiCall, ignoredStatuses: [404], errorMessage: 'Sorry', onError });
  // `flat` joins the argument lists of the calls, so no report at all gives `[]`.
  expect(jest.mocked(captureException).mock.calls.flat()).toEqual(reports);
  expect(onError.mock.calls).toEqual(isShown ? [['Sorry']] : []);
});
