import { act, renderHook } from '@testing-library/react-native';
import { signOut } from '../customer/signOut';
import { createTestStore, inStore } from '../testing';
import { defineSlice, keepData } from './defineSlice';
import { packageStore } from './packageStore';

const slices = {
  queueStoreState: defineSlice({
    data: { tickets: [] as number[], serving: 0 },
    setters: { serve: 'serving' },
    actions: {
      take(data, ticket: number) {
        data.tickets.push(ticket);
      },
    },
    computed: { waiting: ({ tickets, serving }) => tickets.filter((ticket) => ticket > serving) },
  }),
  hintState: defineSlice({ data: { wasShown: false }, atSignOut: keepData, setters: { markShown: 'wasShown' } }),
};

declare module '../slices' {
  interface PackageSlices {
    counter: typeof slices;
  }
}

const { getState, getActions, useState: useCounter } = packageStore('counter');
const newStore = () =>
  createTestStore([{ moduleId: 'counter', permissions: { modulesWithWriteAccess: [] }, data: slices }]);

test('a sign-out resets a slice unless it says otherwise', () => {
  newStore();
  getActions().queue.take(7);
  getActions().hint.markShown(true);
  expect(getState().queue.waiting).toEqual([7]);

  signOut();

  expect(getState()).toEqual({ queue: { tickets: [], serving: 0, waiting: [] }, hint: { wasShown: true } });
});

test('a component renders again only when what it selects has changed', () => {
  const store = newStore();
  getActions().queue.take(7);
  const rendered = jest.fn();
  renderHook(() => rendered(useCounter(({ queue }) => queue.waiting)), { wrapper: inStore(store) });

  act(() => getActions().queue.serve(3));
  act(() => getActions().queue.serve(7));

  expect(rendered.mock.calls).toEqual([[[7]], [[]]]);
});
