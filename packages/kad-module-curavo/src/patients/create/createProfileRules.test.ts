import type { CreateProfileType } from '../../constants';
import {
  type CreateProfileValues,
  ctaTitleMap,
  getCreateProfileDefaultValues,
  getCreateProfileNextRequiredAction,
} from './createProfileRules';

const details = {
  firstName: 'Kea',
  lastName: 'Mokoena',
  identityNumber: '1905075123082',
  isIdentityValid: true,
  mobile: '831234567',
  isMobileValid: true,
};

test.each<[CreateProfileType, Partial<CreateProfileValues>, string]>([
  ['someone-else', { ...details, firstName: '  ' }, 'Add Patient Details'],
  ['someone-else', { ...details, isIdentityValid: false }, 'Add Patient Details'],
  // The fields call an emptied number valid.
  ['someone-else', { ...details, identityNumber: '' }, 'Add Patient Details'],
  ['someone-else', { ...details, mobile: '' }, 'Add Patient Details'],
  ['someone-else', details, 'Complete allergies'],
  ['someone-else', { ...details, allergies: 'Bees', conditions: 'Eczema' }, 'Submit Profile'],
  ['self-manual', { conditions: 'Asthma' }, 'Complete allergies'],
  ['self-manual', { allergies: '   ' }, 'Complete medical conditions'],
  ['self-autolink', { noAllergiesSelected: true, noConditionsSelected: true }, 'Confirm Profile'],
])('%s with %j: "%s"', (type, values, title) => {
  const action = getCreateProfileNextRequiredAction(type, { ...getCreateProfileDefaultValues(), ...values });
  expect(ctaTitleMap[action]).toBe(title);
});
