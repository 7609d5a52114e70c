import { getCreditCardDisplayName, getCreditCardType } from './bankCards';

test.each([
  ['41234567', false, 'Visa'],
  ['54123456', false, 'Mastercard'],
  ['56147500', false, 'RCS'],
  ['91234567', false, 'Staff Card'],
  ['37123456', true, 'American Express'],
  ['37123456', false, ''],
  [undefined, false, 'Mastercard'],
])('the card %p (American Express accepted: %p) is called %p', (number, isAmexEnabled, name) => {
  expect(getCreditCardDisplayName(getCreditCardType(number, isAmexEnabled))).toBe(name);
});
