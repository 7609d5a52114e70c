import { createDeliveryStore } from '../../../testing';
import { createMerchandisedScreenError } from './screenError';

test('the report of a failed page keeps a token out of its text, and survives a cycle', () => {
  createDeliveryStore();
  const error: Record<string, unknown> = { status: 502, accessToken: 'hush-hush' };
  error.cause = error;
  const load = { errorType: 'request_failed', requestPage: 2, previousSectionsLength: 40 } as const;

  const { message } = createMerchandisedScreenError({ ...load, error });
  expect(message).not.toContain('hush-hush');
  expect(JSON.parse(message)).toMatchObject({
    endpoint: 'app-home-screen-view',
    screenId: 'home',
    page: 2,
    error: { raw: { status: 502 } },
  });
});
