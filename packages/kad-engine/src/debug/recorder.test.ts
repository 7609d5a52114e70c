import { API_INSPECTOR_RESPONSE_METADATA, type ResponseMetadata } from '../calls/inspector';
import { handleApiError, handleApiSuccess, timedOut } from '../calls/results';
import type { APICall, APIResponse } from '../calls/types';
import { apiInterceptor } from './apiInterceptor';
import { buildCurlCommand } from './buildCurlCommand';
import { callsToShow } from './callsToShow';
import { sectionText, wholeCallText } from './sections';

jest.mock('../navigation/navigationRef', () => ({
  navigationRef: { isReady: () => true, getCurrentRoute: () => ({ name: 'shop-Basket' }) },
}));

const answered = (answer: APIResponse, metadata: ResponseMetadata = {}) =>
  Object.defineProperty(answer, API_INSPECTOR_RESPONSE_METADATA, { value: metadata });

async function record(answer: APIResponse, request: Partial<APICall> = {}) {
  const send = apiInterceptor.wrapMakeApiCall(async () => answer);
  expect(await send({ url: '/otp', moduleId: 'shop', ...request })).toBe(answer);
  const [newest] = apiInterceptor.getBufferedCalls();
  if (!newest) throw new Error('Not recorded');
  return newest;
}

beforeEach(() => apiInterceptor.clearBuffer());

test.each([
  ['a success', handleApiSuccess({}), { status: 201, data: { id: 1 } }, 201, null],
  [
    'a refusal',
    handleApiError({ message: 'Code 400' }),
    { status: 400, data: { message: 'Wrong PIN' } },
    400,
    'Wrong PIN',
  ],
  ['a refusal without words', handleApiError({ message: '' }), { status: 502, data: '' }, 502, 'HTTP 502 Error'],
  ['a success that tells a failure', handleApiSuccess({}), { status: 200, data: { ok: false } }, 200, 'Request failed'],
  ['a time-out', timedOut(), {}, undefined, 'You may have slow internet connectivity'],
  ['no network', handleApiError({ message: 'Network Error' }), {}, undefined, 'Network Error'],
])('%s', async (_, answer, metadata, status, error) => {
  expect(await record(answered(answer, metadata))).toMatchObject({ status, error });
});

test('what was thrown is recorded and thrown again', async () => {
  const thrown = { response: { status: 503, data: { message: 'Closed' } } };
  const send = apiInterceptor.wrapMakeApiCall(() => Promise.reject(thrown));
  await expect(send({ url: '/', moduleId: '' })).rejects.toBe(thrown);
  expect(apiInterceptor.getBufferedCalls()[0]).toMatchObject({ status: 503, error: 'Closed' });
});

test('the last 200 calls are kept, newest first, whatever a listener does', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const fail = () => {
    throw new Error('Broken listener');
  };
  apiInterceptor.addListener(fail);
  for (let call = 0; call <= 200; call += 1) apiInterceptor.logApiCall({ url: `/${call}` });
  apiInterceptor.removeListener(fail);
  expect(apiInterceptor.getBufferedCalls()[0]).toMatchObject({ screenName: 'shop-Basket', moduleId: 'shop' });
  const urls = apiInterceptor.getBufferedCalls().map(({ url }) => url);
  expect([urls.length, urls[0], urls.at(-1)]).toEqual([200, '/200', '/1']);
});

test('tokens and PINs are masked on the screen and in notes; only the command holds them', async () => {
  const requestHeaders = { Authorization: 'Bearer abc', retries: 5, absent: undefined };
  const metadata = { status: 200, data: { accessToken: 'secret' }, requestHeaders };
  const call = await record(answered(handleApiSuccess({}), metadata), {
    method: 'post',
    data: '{"otp":"1234","note":"it\'s"}',
  });
  for (const text of [sectionText(call, 'requestData'), wholeCallText(call)]) {
    expect(text).toContain("it's");
    expect(text).not.toMatch(/1234|abc|secret/);
  }
  expect(buildCurlCommand(call)).toBe(
    [
      "curl --request 'POST'",
      "--url '/otp'",
      "--header 'Authorization: Bearer abc'",
      "--header 'retries: 5'",
      `--data-raw '{"otp":"1234","note":"it'"'"'s"}'`,
    ].join(' \\\n  '),
  );
});

test('a search looks into addresses, statuses and bodies', async () => {
  const loop: Record<string, unknown> = { name: 'Milk' };
  loop.self = loop;
  apiInterceptor.logApiCall({ url: '/cart', status: 503, responseData: loop });
  apiInterceptor.logApiCall({ url: '/stores', status: 200 });
  const find = (query: string, onlyFailed = false) =>
    callsToShow(apiInterceptor.getBufferedCalls(), { query, onlyFailed }).map(({ url }) => url);
  expect(find(' MILK ')).toEqual(['/cart']);
  expect(find('503')).toEqual(['/cart']);
  expect(find(' ')).toEqual(['/stores', '/cart']);
  expect(find('', true)).toEqual(['/cart']);
  expect(find('stores', true)).toEqual([]);
});
