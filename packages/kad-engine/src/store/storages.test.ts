import { secureStorage } from 'kad-platform/secure-storage';
import { storage } from 'kad-platform/storage';
import { signOut } from '../customer/signOut';
import { createTestStore, signInAs } from '../testing';
import { defineSlice } from './defineSlice';

jest.mock('kad-platform/secure-storage', () => ({ secureStorage: { get: async () => null, set: jest.fn() } }));
jest.mock('kad-platform/storage', () => ({
  storage: { get: jest.fn(async () => null), set: jest.fn(async () => {}) },
}));
jest.mock('kad-platform/device', () => ({ device: {} }));
jest.mock('kad-platform/key-exchange', () => ({}));

const noteSlice = (isPII: boolean) =>
  defineSlice({ data: { note: '' }, isPersisted: true, isPII, setters: { setNote: 'note' } });

/** The last value that was written under each key. */
const contentOf = ({ set }: typeof storage | typeof secureStorage) =>
  JSON.stringify(Object.fromEntries(jest.mocked(set).mock.calls));

test('tokens, keys and personal slices lie in secure storage only, and until the sign-out', async () => {
  jest.useFakeTimers();
  const data = { personal: noteSlice(true), plain: noteSlice(false) };
  const store = createTestStore([{ moduleId: 'shop', permissions: { modulesWithWriteAccess: [] }, data }]);
  await jest.runAllTimersAsync();
  signInAs('thandi');
  store.getActions().appKeys.setAppKeys({ PROFILE_TOKEN: 'fresh key' });
  store.dispatch({ type: '@action.shop.data.personal.setNote', payload: 'Kloof Street' });
  store.dispatch({ type: '@action.shop.data.plain.setNote', payload: 'Intro seen' });
  await jest.runAllTimersAsync();

  for (const secret of ['token of thandi', 'refresh of thandi', 'fresh key', 'Kloof Street']) {
    expect(contentOf(secureStorage)).toContain(secret);
  }
  expect(contentOf(storage)).toContain('Intro seen');
  expect(contentOf(storage)).not.toMatch(/thandi|fresh key|Kloof/);

  signOut();
  await jest.runAllTimersAsync();
  expect(contentOf(secureStorage)).not.toMatch(/thandi|Kloof/);
});

test('a service ticket that has ended goes from the phone at the next launch', async () => {
  const ended = { ticket: { referenceNumber: 'T1', subject: 'Number in use' }, creationDate: 1 };
  jest
    .mocked(storage.get)
    .mockImplementation(async (key) => (key.includes('serviceTicket') ? JSON.stringify(ended) : null));
  createTestStore();
  await jest.runAllTimersAsync();
  expect(storage.set).toHaveBeenCalledWith('store.serviceTicket', '{"ticket":null,"creationDate":null}');
});
