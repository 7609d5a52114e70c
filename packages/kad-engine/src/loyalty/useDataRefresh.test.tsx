import { act, renderHook } from '@testing-library/react-native';
import { signOut } from '../customer/signOut';
import { createTestStore, inStore, playServices } from '../testing';
import { useDataRefresh } from './useDataRefresh';

const entitlements = [{ entitlementName: 'free-delivery', enable: true }];
const paidTier = (subscriptionStatus: string, discountRedeemed?: boolean) => ({
  subscriptions: [{ subscriptionStatus }],
  savings: { discountRedeemed },
});

async function refresh(kudoSavingsPlus: object | undefined, onSavings = () => {}) {
  const store = createTestStore();
  const profile = { uid: 'u', customerId: 'c', firstName: 'Thandi', lastName: 'Nkosi' };
  store.getActions().auth.setUid('u');
  store.getActions().auth.setUserProfile(profile);
  playServices({
    '/token/dsl': () => ({ data: { access_token: 'client' } }),
    '/ksplus/profile': () =>
      kudoSavingsPlus ? { data: { response: { firstName: 'Thandeka', kudoSavingsPlus } } } : { status: 500 },
    // The start names the customer by the id of the sign-in.
    '/entitlements?uid=u': () => ({ data: { response: entitlements } }),
    '/lifetimesavings': () => {
      onSavings();
      return { data: { response: { lifetimeSavingsAmount: 12.5 } } };
    },
  });
  const { result } = renderHook(useDataRefresh, { wrapper: inStore(store) });
  await act(() => result.current.refreshData('token'));
  return store;
}

test.each([
  ['an unused discount', paidTier('active', false), entitlements],
  ['a used one', paidTier('non_renewing', true), undefined],
  ['an ended subscription', paidTier('cancelled', false), undefined],
  ['no savings record', paidTier('active'), undefined],
  ['a failed load', undefined, undefined],
])('with %s', async (_name, kudoSavingsPlus, expected) => {
  const { userProfile } = (await refresh(kudoSavingsPlus)).getState().auth;
  expect(userProfile).toEqual({
    uid: 'u',
    customerId: 'c',
    firstName: kudoSavingsPlus ? 'Thandeka' : 'Thandi',
    lastName: 'Nkosi',
    kudoSavingsPlus,
    entitlements: expected,
    lifeTimeSavings: { lifetimeSavingsAmount: 12.5 },
  });
});

test('what was known stays when a reload fails', async () => {
  const store = createTestStore();
  const known = { kudoSavingsPlus: paidTier('active'), entitlements, lifeTimeSavings: { lifetimeSavingsAmount: 7 } };
  store.getActions().auth.setKSData(known);
  playServices({ '/token/dsl': () => ({ data: { access_token: 'client' } }), '/': () => ({ status: 500 }) });
  const { result } = renderHook(useDataRefresh, { wrapper: inStore(store) });
  await act(() => result.current.refreshData('token'));
  expect(store.getState().auth.userProfile).toEqual(known);
});

test('what arrives after the sign-out is dropped', async () => {
  const store = await refresh(paidTier('active', false), signOut);
  expect(store.getState().auth.userProfile).toEqual({});
});
