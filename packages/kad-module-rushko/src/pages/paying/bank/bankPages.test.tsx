/*
 * Opens the two bank screens in a test shop and checks what they give away: the CVV must not stay
 * in the route's parameters, and the challenge page must not receive extra request data.
 */
import { screen } from '@testing-library/react-native';
import { safeNavigate } from 'kad-engine';
import { envConfig } from '../../../api/environment';
import { openShop } from '../../../customer/orders/testing';
import { PaymentChallengeScreen } from './PaymentChallengeScreen';
import { SecureScreen } from './SecureScreen';

const NALEDI = '+27820000001';

test('the CVV leaves the route with the one authorisation, also while the page waits for the result', async () => {
  const shop = await openShop(NALEDI, { SecureScreen });
  const ids = await shop.orders('6789');
  // Makes the payment's status report the secure step as complete, which sets off the
  // authorisation.
  const complete = { method: 'GET', path: `/payments/${ids.orderId}$`, status: 200 };
  await shop.backend.steer('POST', '/local/faults', { ...complete, body: { item: { secure3d: 'complete' } } });
  const params = { ...ids, cvv: '739', cartTotal: 0, isAmendOrder: true };
  await shop.does(() => safeNavigate('kad-module-rushko-SecureScreen', params), 4000);

  // Exactly one request must have gone out, with the page still open; otherwise the check of its
  // parameters would prove nothing.
  expect(await shop.backend.steer('GET', '/local/requests?path=payments/process')).toHaveLength(1);
  expect(shop.sees().page).toBe('SecureScreen');
  // The quotes are part of the search, so the same digits inside a longer id do not count.
  expect(JSON.stringify(shop.sees().params)).not.toContain('"739"');
});

test("a challenge page gets no token, even on the payments service's own origin", async () => {
  const shop = await openShop(NALEDI, { PaymentChallengeScreen });
  const uri = `${envConfig.PAYMENTS_BASE_URL}/bank/challenge`;
  const params = { paidFor: 'order', orderGroupId: 'group-1', challengeCompletionUrl: uri } as const;
  await shop.does(() => safeNavigate('kad-module-rushko-PaymentChallengeScreen', params));

  // Headers with a value in the source would fail this comparison.
  expect(screen.getByTestId(/3d-secure-web-view/).props.source).toEqual({ uri });
});
