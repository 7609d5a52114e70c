import { EIdType } from '../constants';
import { userRegistrationSchema } from './userRegistrationSchema';

const form = {
  firstName: 'Thandi',
  lastName: 'Nkosi',
  mobileNumber: '+27821234567',
  emailAddress: 'thandi@example.co.za',
  id: '8001015009087',
  dateOfBirth: '',
};

function problems(changes: Partial<typeof form>, idType: EIdType = EIdType.SAID) {
  const errors = Object.entries(userRegistrationSchema({ ...form, ...changes }, { idType }));
  return Object.fromEntries(errors.filter(([, error]) => error !== null));
}

const TOO_YOUNG = 'Sorry, you need to be 18 years or older to create an account';

test.each([
  [{}, {}],
  [{ firstName: '  ' }, { firstName: '' }],
  [{ emailAddress: 'thandi@market.africa' }, {}],
  [{ emailAddress: 'thandi@market' }, { emailAddress: 'Please enter a valid email address' }],
  [{ id: '8001015009080' }, { id: 'Please enter a valid ID number' }],
  [{ id: '800101' }, { id: 'Please enter a valid ID number' }],
  [{ id: `${String(new Date().getFullYear()).slice(2)}0101` }, { id: TOO_YOUNG }],
  [{ id: '8013015009083' }, { id: TOO_YOUNG }],
])('with an SA ID, %j gives %j', (changes, expected) => {
  expect(problems(changes)).toEqual(expected);
});

test.each([
  ['A', ''],
  ['A12', 'Must be 6 characters or more'],
  ['A1234#', undefined],
  ['A1234é', 'No special characters allowed'],
  ['A12345#', 'No special characters allowed'],
  ['A1234567', undefined],
])('the passport %s gives %s', (id, error) => {
  expect(problems({ id, dateOfBirth: '01/01/1980' }, EIdType.PASSPORT).id).toBe(error);
});

test('a passport needs a date of birth beside it', () => {
  expect(problems({ id: 'A1234567' }, EIdType.PASSPORT)).toEqual({ dateOfBirth: '' });
});
