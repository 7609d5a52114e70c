import { createTestStore, playServices } from 'kad-engine/testing';
import { gateway } from '../services';
import type { RegistrationForm } from './api';
import { type NewAccount, openAccount } from './openAccount';

const form: RegistrationForm = {
  firstName: 'Thandi',
  lastName: 'Nkosi',
  mobileNumber: '+27821234567',
  emailAddress: 'thandi@example.co.za',
  id: '8001015009087',
  idType: 'SAID',
  dateOfBirth: '',
};

test.each<[string, number | 'lost', string | undefined, NewAccount]>([
  ['is refused', 409, 'holder', { status: 'notOpened' }],
  ['loses its response', 'lost', 'holder', { status: 'open', uuid: 'holder' }],
  ['fails, and the holder has another ID', 500, undefined, { status: 'notOpened' }],
])('an account holds the number after a registration that %s', async (_case, outcome, idHolder, account) => {
  createTestStore();
  playServices({
    '/token/dsl': () => ({ data: { access_token: 'client' } }),
    '/users/partialuser': () => (outcome === 'lost' ? outcome : { status: outcome }),
    '/users/verify': ({ headers }) => ({ data: { response: { uid: headers.idNumber ? idHolder : 'holder' } } }),
  });
  expect(await openAccount(gateway, form, { status: 'notOpened' })).toEqual(account);
});
