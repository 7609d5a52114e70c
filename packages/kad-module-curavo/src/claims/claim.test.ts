import { buildClaimSections, type ClaimItem, calculateClaimTotals } from './claim';

const item = (covered: string, coPayment: string, patient?: ClaimItem['patient']): ClaimItem => ({
  nappiCode: '1',
  description: 'Tablets',
  imageURL: '',
  quantity: 1,
  amount: '10.00',
  patient,
  result: { covered, coPayment, reason: '' },
});

const sections = buildClaimSections({
  otc: { items: [item('0.10', 'none')] },
  scripts: [
    { scriptReference: 'Rx1', items: [] },
    { scriptReference: 'Rx2', items: [item('0.20', '5.50', { id: '1', firstName: 'Ann' }), item('', '6.00')] },
  ],
});

test('an empty script gives no section, and self-medication comes last', () => {
  expect(sections).toMatchObject([
    { key: 'script-1', title: 'Rx2', patientFullName: 'Ann' },
    { key: 'otc', title: 'Self Medication' },
  ]);
});

test('totals are exact to the cent, and a figure that is no number counts as nothing', () => {
  expect(calculateClaimTotals(sections)).toEqual({ totalAmountDue: 11.5, amountCovered: 0.3 });
});
