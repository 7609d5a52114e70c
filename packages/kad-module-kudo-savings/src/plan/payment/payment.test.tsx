/*
 * Tests paying with a promo code against local backend services that run in the test's own
 * process. `aboutToPay` prepares a signed-in customer, a stored promo code and the two hooks, and
 * returns functions to act on them. The tests then check when the code counts, and that a sign-out
 * during payment leaves no dialog open.
 */
import { act, renderHook } from '@testing-library/react-native';
import { signOut } from 'kad-engine';
import { connectToBackend, createTestStore, inStore } from 'kad-engine/testing';
import { bffService } from 'local-backend/src/bff/service';
import { backendInProcess } from 'local-backend/src/inProcess';
import { loyaltyService } from 'local-backend/src/loyalty/service';
import { paymentsService } from 'local-backend/src/payments/service';
import { KudoSavingsModule } from '../..';
import { FeatureFlags } from '../../constants';
import { loyaltyActions } from '../../store';
import { MEMBER } from '../../testing';
import { billingInformationFor, PaymentCards } from '../api';
import { usePaymentPromo } from './usePaymentPromo';
import { usePayNow } from './usePayNow';

/**
 * Kept outside the helper so that `afterEach` can close the services, also when a test fails.
 */
let services: ReturnType<typeof backendInProcess>;
afterEach(() => services.close());

/** A customer without the plan, on the page that pays for it, with a promo code. */
async function aboutToPay() {
  const store = createTestStore([new KudoSavingsModule().globalStoreConfiguration()]);
  services = backendInProcess(bffService, paymentsService, loyaltyService);
  const backend = connectToBackend(services);
  await backend.signIn(MEMBER);
  await backend.steer('POST', '/local/membership', { mobile: MEMBER, status: 'none' });
  const allow = (isOn: boolean) =>
    act(() => store.getActions().auth.setFeatureFlags({ [FeatureFlags.EnablePromoCodes]: isOn }));
  allow(true);
  // Puts the code straight into the store, so no test has to enter it.
  loyaltyActions().checkoutPromo.setPromo({ id: 'SPRING' });

  // The token must come from the backend's own list; without an answer the list is empty and the
  // token blank.
  const { cards = [], userId = '' } = (await PaymentCards.getPaymentCards()).result?.response ?? {};
  const { result } = renderHook(() => ({ payNow: usePayNow(), ...usePaymentPromo('') }), { wrapper: inStore(store) });
  return {
    backend,
    allow,
    // Read through `result.current` on each call, because a render replaces that object and a
    // saved value would be stale.
    promo: () => result.current.promo,
    pay: () => result.current.payNow(billingInformationFor(userId, cards[0]?.token ?? '')),
    dialog: () => store.getState().ui.modal.config,
  };
}

test('a promo code counts only while its flag is on, and for one payment', async () => {
  const { allow, promo, pay } = await aboutToPay();
  allow(false);
  // The flag hides the code without deleting it, as the same code is back once the flag is on.
  expect(promo()).toBeNull();
  allow(true);
  expect(promo()).toEqual({ id: 'SPRING' });

  // The flag is still on here, so `null` now means that the payment used up the code.
  await act(pay);
  expect(promo()).toBeNull();
});

test('a payment that a sign-out ends is told to nobody', async () => {
  const { backend, pay, dialog } = await aboutToPay();
  // Holds back the plan's look-up, so that the sign-out falls inside the payment. The payment is
  // started without `await`; waiting for it at once would let it finish before the sign-out.
  const plan = backend.holdNext('/ksplus/profile');
  await act(async () => {
    const payment = pay();
    await plan;
    signOut();
    await payment;
  });
  expect(dialog().isVisible).toBe(false);
});
