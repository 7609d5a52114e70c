import type { DeliveryAddress } from 'kad-contracts/customer';
import { type AddressFields, areFieldsComplete, buildAddress, fieldsOf } from './addressForm';

const found: DeliveryAddress = { streetNumber: '12', street: 'Lantern Road' };

test.each<[DeliveryAddress, Partial<AddressFields>, boolean]>([
  [found, { type: 'house', name: 'Home', unitNumber: '12' }, true],
  [{ street: 'Lantern Road' }, { unitNumber: '' }, false],
  [{ ...found, type: 'office' }, { name: 'Work', unitNumber: '' }, false],
  [{ ...found, type: 'flat', unitNumber: '4' }, { unitNumber: '4' }, false],
  [
    { ...found, type: 'flat', unitNumber: '4', complexName: 'Court', deliveryNotes: 'Ring' },
    { instructions: 'Ring' },
    true,
  ],
])('%j opens with %j; complete: %s', (address, fields, isComplete) => {
  expect(fieldsOf(address)).toMatchObject(fields);
  expect(areFieldsComplete(fieldsOf(address))).toBe(isComplete);
});

test.each<[string, DeliveryAddress, Partial<AddressFields>, DeliveryAddress]>([
  ['a new house takes its number', found, {}, { streetNumber: '7', unitNumber: '7' }],
  ['a saved house keeps its street number', { ...found, type: 'house' }, {}, { streetNumber: '12' }],
  ['an office keeps it too', found, { type: 'office', name: '' }, { streetNumber: '12', name: 'Office' }],
  [
    'instructions can be removed',
    { ...found, addressInstruction: 'Ring' },
    { instructions: '' },
    { addressInstruction: '' },
  ],
])('%s', (_what, address, typed, saved) => {
  expect(buildAddress(address, { ...fieldsOf(address), unitNumber: '7', ...typed })).toMatchObject(saved);
});
