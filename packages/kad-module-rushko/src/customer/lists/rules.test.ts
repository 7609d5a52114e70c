import type { CreateListRequest, MyList } from 'kad-contracts/lists';
import { isMadeOf, productChanges, sortByLatestList, splitListName } from './rules';

test.each([
  [' Braai ', 'Braai', ''],
  ['Month  End  shop', 'Month', 'End  shop'],
  ['', '', ''],
])('the name "%s" stands on two lines', (name, firstLine, secondLine) => {
  expect(splitListName(name)).toEqual({ firstLine, secondLine });
});

test('a list that was changed today comes before one that was made yesterday', () => {
  const changed = { id: 'changed', createdOn: '2026-01-01', updatedOn: '2026-03-02' };
  expect(sortByLatestList([{ id: 'made', createdOn: '2026-03-01' }, changed])[0]).toBe(changed);
});

test.each([
  ['one out and one in', 'ab', '', 'bx', 'a', 'x'],
  ['nothing was loaded', '', '', '', '', ''],
  ['all that was shown is cleared, and the rest stays', 'a', '', '', 'a', ''],
  ['a product whose removal was sent is chosen again', 'abc', 'a', 'abc', '', 'a'],
  ['a product whose addition was sent is taken out again', 'abcx', 'x', 'abc', 'x', ''],
])('saving the list a, b, c: %s', (_, shown, sent, selected, removed, added) => {
  const edit = { listId: '1', hasStoredProducts: true, shownIds: [...shown], sentIds: [...sent] };
  expect(productChanges([...'abc'], [...selected], edit)).toEqual({ removedIds: [...removed], addedIds: [...added] });
});

test.each<[Partial<MyList>, boolean]>([
  [{}, true],
  [{ Owner: 'a friend' }, false],
  [{ Products: [] }, false],
])('a list that differs by %j is what was asked for: %s', (difference, isIt) => {
  const Products = ['b', 'a'].map((productId) => ({ productId, userId: 'me' }));
  const list = { id: '1', Name: 'Braai', Owner: 'me', Products, ...difference };
  const request = { name: 'Braai', owner: 'me', productIds: ['a', 'b'] } as CreateListRequest;
  expect(isMadeOf(request, list)).toBe(isIt);
});
