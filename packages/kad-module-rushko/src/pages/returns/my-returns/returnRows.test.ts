import { endingOf, rowsOf } from './returnRows';

const group = (reference: string, ...ids: string[]) => ({
  returnGroupId: reference,
  reference,
  profileReturns: ids.map((id) => ({ id })),
});

const shown = (...pages: Parameters<typeof rowsOf>[0]) =>
  rowsOf(pages).map((row) => (row.kind === 'heading' ? row.title : `${row.order.reference}/${row.order.id}`));

test('pages merge by section, count returns and keep the first copy of a group', () => {
  expect(
    shown(
      { inProgressReturnGroups: [group('3', 'a', 'b')], completedReturnGroups: [group('2', 'c')] },
      { inProgressReturnGroups: [group('1', 'd')], completedReturnGroups: [group('2', 'again')] },
    ),
  ).toEqual(['In progress (3)', '3/a', '3/b', '1/d', 'Completed', '2/c']);
  expect(shown({ inProgressReturnGroups: [group('1')] })).toEqual([]);
});

test.each([
  [{ statusCode: 'cancelled', cancelledTimestamp: 3, returnCompleteTimestamp: 2 }, 'Cancelled', 3],
  [{ statusCode: 'cancelled', returnCompleteTimestamp: 2 }, 'Cancelled', 2],
  [{ statusCode: 'failed', failedTimestamp: 4, cancelledTimestamp: 3 }, 'Failed', 4],
  [{ statusCode: 'refund-processed', failedTimestamp: 4 }, 'Returned', 1],
])('%j has ended as %s', (fields, label, time) => {
  expect(endingOf({ id: '', reference: '', createdAt: 1, ...fields })).toEqual({ label, time });
});
