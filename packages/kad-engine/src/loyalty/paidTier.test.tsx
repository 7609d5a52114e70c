import { waitFor } from '@testing-library/react-native';
import type { PaidTier } from 'kad-contracts/plan';
import { getStore } from '../store/holder';
import { createTestStore, playServices, signInAs, slowService } from '../testing';
import { keepEntitlements, loadEntitlements, loadPaidTier } from './paidTier';

const plan = (subscriptionStatus: string): PaidTier => ({ subscriptions: [{ subscriptionStatus }] });
const discount = (enable: boolean) => [{ entitlementName: 'Discount10', enable }];
const stored = () => getStore()?.getState().auth.userProfile;

test('an answer that was asked for before a newer one, or before a change, is dropped', async () => {
  createTestStore();
  signInAs('thandi');
  const [plans, entitlements] = [slowService(), slowService()];
  const { callsTo } = playServices({
    '/token/dsl': () => ({ data: { access_token: 'client' } }),
    '/ksplus/profile': plans.service,
    '/entitlements': entitlements.service,
  });

  const loads = [loadPaidTier(), loadPaidTier(), loadEntitlements()];
  await waitFor(() => expect(callsTo('/ksplus/profile').length + callsTo('/entitlements').length).toBe(3));
  plans.answer(1, { data: { response: { kudoSavingsPlus: plan('active') } } });
  await loads[1];
  plans.answer(0, { data: { response: { kudoSavingsPlus: {} } } });
  keepEntitlements(discount(true));
  entitlements.answer(0, { data: { response: discount(false) } });
  await Promise.all(loads);
  expect(stored()).toMatchObject({ kudoSavingsPlus: plan('active'), entitlements: discount(true) });
});
