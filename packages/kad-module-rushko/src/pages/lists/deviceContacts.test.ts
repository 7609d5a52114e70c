import { searchContacts, toDeviceContacts } from './deviceContacts';

const rows = toDeviceContacts([
  { id: '1', givenName: 'Zola', numbers: [' 082 555 0101 ', '+27 82 555 0101', '071 555 0102', ' '] },
  { id: '2', givenName: 'ZOLA', numbers: ['27825550101'] },
  { id: '3', familyName: 'Adams', numbers: ['0825550101'] },
  { id: '4', givenName: ' ', numbers: ['083 555 0103'] },
  { id: '5', givenName: 'Ben', numbers: [] },
]);

test('each named person has one row for each distinct number, in the form that came first', () => {
  expect(rows.map(({ id }) => id)).toEqual(['3-0825550101-0', '1-082 555 0101-0', '1-071 555 0102-1']);
});

test.each([
  ['  ', 3],
  [' zoLA ', 2],
  ['071 5', 1],
  ['ben', 0],
])('"%s" finds %i', (term, count) => expect(searchContacts(rows, term)).toHaveLength(count));
