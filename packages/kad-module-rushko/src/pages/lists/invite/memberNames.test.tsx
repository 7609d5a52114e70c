import { toDeviceContacts } from '../deviceContacts';
import { withContactNames } from './memberNames';

const contacts = toDeviceContacts([
  { givenName: 'Carmen', familyName: 'Petersen', numbers: ['076 555 0105'] },
  { givenName: 'Alice', numbers: ['+44 7700 900123'] },
]);

test.each([
  ['27765550105', '27765550105', false, 'Carmen', '076 555 0105'],
  ['447700900123', undefined, false, 'Alice', '+44 7700 900123'],
  ['27825550199', '27825550199', false, '+27 82 555 0199', '27825550199'],
  ['27765550105', 'Cazza', false, 'Cazza', '27765550105'],
  ['+27765550105', 'Cazza', true, 'Cazza', '+27765550105'],
])('%s, whom the service calls %s (accepted: %s), is %s', (mobile, firstName, inviteAccepted, shown, number) => {
  const [member] = withContactNames([{ id: '', firstName, mobile, inviteAccepted }], contacts);
  expect(member).toMatchObject({ firstName: shown, mobile: number });
});
