import { keepParts, type PersistedPart, readParts, restoreParts } from './persistence';

function memory(stored: Record<string, unknown> = {}) {
  const set = jest.fn(async (key: string, value: unknown) => {
    stored[key] = value;
  });
  const get = async <Value>(key: string) => {
    if (stored[key] === 'unreadable') throw new SyntaxError('Unexpected end of JSON input');
    return (stored[key] ?? null) as Value | null;
  };
  return { get, set };
}

test('one unreadable part starts afresh; the others come back', async () => {
  const storage = memory({
    'store.tokens': 'unreadable',
    'store.cart': { items: [1], total: 'none', note: 'ring', slot: { day: 'Monday' } },
  });
  const state = { tokens: { accessToken: '' }, cart: { items: [], total: 0, slot: { day: '', stores: [] } } };
  restoreParts(
    state,
    await readParts([
      { path: ['tokens'], storage },
      { path: ['cart'], storage },
    ]),
  );
  // In an older version the total was a text, and a slot had no stores.
  expect(state).toEqual({
    tokens: { accessToken: '' },
    cart: { items: [1], total: 0, note: 'ring', slot: { day: 'Monday', stores: [] } },
  });
});

test('only what has changed is written, with its newest value, and a full storage is no fault of the customer', async () => {
  const storage = memory();
  const full = { ...memory(), set: jest.fn().mockRejectedValue(new Error('QuotaExceededError')) };
  const parts: PersistedPart[] = [
    { path: ['auth'], fields: ['uid'], storage },
    { path: ['cart'], storage },
    { path: ['lists'], storage: full },
  ];
  let state = { auth: { uid: '', userProfile: {} }, cart: { count: 0 }, lists: { count: 0 } };
  let tell = () => {};
  const change = (changes: Partial<typeof state>) => {
    state = { ...state, ...changes };
    tell();
  };
  keepParts({ getState: () => state, subscribe: (listener) => (tell = listener) }, parts);

  change({ auth: { uid: '', userProfile: { firstName: 'Naledi' } } });
  change({ cart: { count: 1 } });
  change({ cart: { count: 2 }, lists: { count: 1 } });
  await new Promise((resolve) => setTimeout(resolve, 5));
  expect(storage.set.mock.calls).toEqual([['store.cart', { count: 2 }]]);

  change({ auth: { uid: '42', userProfile: {} } });
  await new Promise((resolve) => setTimeout(resolve, 5));
  expect(storage.set).toHaveBeenLastCalledWith('store.auth', { uid: '42' });
  expect(full.set).toHaveBeenCalledTimes(1);
});
