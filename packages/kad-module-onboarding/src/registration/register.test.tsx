import { createTestStore, playServices } from 'kad-engine/testing';
import { type RegistrationForm, register } from './api';

const form: RegistrationForm = {
  firstName: 'Thandi',
  lastName: 'Nkosi',
  mobileNumber: '+27821234567',
  emailAddress: 'thandi@example.co.za',
  id: '8001015009087',
  idType: 'SAID',
  dateOfBirth: '',
};

test.each<[string, number | 'lost', string | undefined, object]>([
  ['is refused', 409, 'holder', { state: 'refused' }],
  ['loses its response', 'lost', 'holder', { state: 'done', result: { response: { uuid: 'holder' } } }],
  ['fails, and the holder has another ID', 500, undefined, { state: 'unknown', isMissing: true }],
])('an account holds the number after a registration that %s', async (_case, answer, idHolder, outcome) => {
  createTestStore();
  playServices({
    '/token/dsl': () => ({ data: { access_token: 'client' } }),
    '/users/partialuser': () => (answer === 'lost' ? answer : { status: answer }),
    '/users/verify': ({ headers }) => ({ data: { response: { uid: headers.idNumber ? idHolder : 'holder' } } }),
  });
  expect(await register(form)).toMatchObject(outcome);
});
