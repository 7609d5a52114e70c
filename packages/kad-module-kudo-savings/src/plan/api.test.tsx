import { createTestStore, playServices, signInAs, stopClockAt } from 'kad-engine/testing';
import { FeatureFlags } from '../constants';
import { changeBillingDay } from './api';

afterEach(() => jest.useRealTimers());

test.each([
  ['2025-01-15', 30, '2025-03-02'],
  ['2025-01-31', 10, '2025-02-10'],
  ['2024-12-05', 1, '2025-01-01'],
])('on %s, billing day %i ends the term on %s', async (today, day, termEndDate) => {
  stopClockAt(`${today}T00:30:00+02:00`);
  const store = createTestStore();
  signInAs('thandi');
  store.getActions().auth.setFeatureFlags({ [FeatureFlags.EnablePromoCodes]: true });
  const { callsTo } = playServices({ billingInformation: () => ({ data: {} }) });

  await changeBillingDay({ uid: 'a/b +c', day });
  expect(callsTo('/api/v1/ksplus/billingInformation?uid=a%2Fb%20%2Bc')).toMatchObject([{ data: { termEndDate } }]);
});
