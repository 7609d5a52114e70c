import { joined, WatchedRecords } from './watchedRecords';

interface Order {
  id: number;
  status?: string;
  address: { street: string };
}

interface Root {
  orders: { groups: Order[]; notes: Partial<Record<string, string[]>> };
}

const order = (id: number): Order => ({ id, status: 'placed', address: { street: `${id} Keurboom Street` } });

/** Saved records, and what a restart would read of them. */
function savedRecords() {
  const records = new WatchedRecords<Root>();
  records.root.orders = { groups: [1, 2, 3].map(order), notes: { naledi: ['Ring twice'] } };
  const saved: string[] = [];
  const save = () => {
    saved.push(JSON.stringify(records.changes()));
    records.settle();
    return joined(saved.map((text) => JSON.parse(text)));
  };
  save();
  return { records, orders: records.root.orders, save };
}

test.each<[string, (orders: Root['orders']) => void]>([
  ['a field deep inside', ({ groups }) => Object.assign(groups[1]?.address ?? {}, { street: 'Elsewhere' })],
  ['a deleted field', ({ groups }) => Reflect.deleteProperty(groups[1] ?? {}, 'status')],
  [
    'a new record that changes once more',
    ({ groups }) => {
      const added = order(4);
      groups.unshift(added);
      expect(groups.indexOf(added)).toBe(0);
      added.status = 'accepted';
    },
  ],
  [
    'a list put in place of another',
    (orders) => {
      const [first, , third] = orders.groups;
      orders.groups = orders.groups.filter(({ id }) => id !== 2);
      expect(orders.groups.indexOf(third as Order)).toBe(1);
      Object.assign(first ?? {}, { status: 'cancelled' });
    },
  ],
  ['a shortened list', ({ groups }) => groups.splice(0, 2)],
  ['a new table entry', ({ notes }) => Object.assign(notes, { sipho: ['Mind the dog'] })],
])('%s is kept when it is saved, and gone when it is undone', (_what, change) => {
  const { records, save } = savedRecords();
  const before = JSON.stringify(records.root);
  change(records.root.orders);
  expect(JSON.stringify(records.root)).not.toBe(before);
  records.undo();
  expect(JSON.stringify(records.root)).toBe(before);
  expect(records.hasChanged).toBe(false);

  change(records.root.orders);
  expect(save()).toEqual(JSON.parse(JSON.stringify(records.root)));
});

test('only what has changed is saved', () => {
  const { records, orders } = savedRecords();
  Object.assign(orders.groups[1] ?? {}, { status: 'accepted' });
  expect(records.changes()).toEqual({ records: { 2: { ...order(2), status: 'accepted' } }, parts: {} });
});

test('what two records share is parted when it is saved, as after a restart', () => {
  const { records, orders, save } = savedRecords();
  const [first] = orders.groups as [Order];
  orders.groups.push({ id: 4, address: first.address });
  save();
  first.address.street = 'Moved';
  expect(orders.groups[3]?.address.street).toBe('1 Keurboom Street');
  expect(save()).toEqual(JSON.parse(JSON.stringify(records.root)));
});
