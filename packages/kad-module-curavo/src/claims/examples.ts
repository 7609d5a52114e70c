import type { ClaimItem, ClaimMedicalAid, MedicalAidClaim } from './claim';
import { bottle, carton, leafLogo, sunriseLogo } from './examplePictures';

// No service provides claims. Schemes, people and numbers are invented.

const dawnridge: ClaimMedicalAid = {
  name: 'Dawnridge Medical Scheme',
  plan: 'Family Saver',
  number: '482915730',
  mainMemberName: 'Nomsa Example',
  mainMemberIdentity: { type: 'southafricanid', number: '8001010000080' },
  imageURL: sunriseLogo,
};

const renosterveld: ClaimMedicalAid = {
  name: 'Renosterveld Health',
  plan: 'Core',
  number: '730044186',
  mainMemberName: 'Tendai Example',
  mainMemberIdentity: { type: 'passport', number: 'EX1234567' },
  imageURL: leafLogo,
};

const patient = { id: 'example-patient', firstName: 'Nomsa', lastName: 'Example' };

type Medicine = Pick<ClaimItem, 'nappiCode' | 'description' | 'imageURL' | 'quantity' | 'amount'>;

const medicine = (nappiCode: string, name: string, imageURL: string, quantity: number, amount: string): Medicine => ({
  nappiCode,
  description: `Clear Day ${name}`,
  imageURL,
  quantity,
  amount,
});

const amoxicillin = medicine('700101001', 'Amoxicillin 500 mg 15 Capsules', carton('#DB504A'), 1, '89.99');
const cetirizine = medicine('700102001', 'Cetirizine 10 mg 10 Tablets', carton('#38A8AE'), 2, '69.98');
const coughSyrup = medicine('700103001', 'Cough Syrup 100 ml', bottle('#FF8E32'), 1, '54.99');
const metformin = medicine('700104001', 'Metformin 500 mg 60 Tablets', carton('#14407A'), 1, '74.99');
const amlodipine = medicine('700105001', 'Amlodipine 5 mg 30 Tablets', carton('#6B2D5C'), 1, '64.99');
const simvastatin = medicine('700106001', 'Simvastatin 20 mg 30 Tablets', carton('#3DA960'), 2, '119.98');
const ironTonic = medicine('700107001', 'Iron Tonic 200 ml', bottle('#DB504A'), 1, '79.99');
const folicAcid = medicine('700108001', 'Folic Acid 5 mg 30 Tablets', carton('#FF8E32'), 1, '29.99');
const zincSyrup = medicine('700109001', 'Zinc Syrup 100 ml', bottle('#38A8AE'), 2, '85.98');

const covered = (item: Medicine, amount: string, coPayment: string): ClaimItem => ({
  ...item,
  patient,
  result: { covered: amount, coPayment, reason: '' },
});

const refused =
  (reason: string) =>
  (item: Medicine): ClaimItem => ({ ...item, patient, result: { covered: '0.00', coPayment: item.amount, reason } });

const declined = (message: string) => ({ message, state: 'cancelled', when: '2025-03-05T12:07:00Z' });
const overLimit = refused('Annual medicine limit reached');

const accepted = {
  medicalAid: dawnridge,
  otc: { items: [covered(coughSyrup, '30.00', '24.99')] },
};
const scriptReference = 'Rx000104729301586';
const coveredAmoxicillin = covered(amoxicillin, '89.99', '0.00');

export const exampleMedClaimData: { claims: MedicalAidClaim[] } = {
  claims: [
    {
      ...accepted,
      id: 'example-claim',
      scripts: [{ scriptReference, items: [coveredAmoxicillin, covered(cetirizine, '50.00', '19.98')] }],
    },
  ],
};

export const medClaimResultData: { claims: MedicalAidClaim[] } = {
  claims: [
    {
      ...accepted,
      id: 'accepted-claim',
      claimReference: '204815162342',
      scripts: [{ scriptReference, items: [coveredAmoxicillin] }],
    },
    {
      id: 'over-limit-claim',
      claimReference: '204815162359',
      medicalAid: dawnridge,
      status: declined('The medicine benefit for this year has been used up. Please contact your medical aid.'),
      reversal: { reference: '904815162359' },
      scripts: [
        { scriptReference: 'Rx000104729301612', items: [overLimit(metformin)] },
        { scriptReference: 'Rx000104729301637', items: [amlodipine, simvastatin].map(overLimit) },
      ],
    },
    {
      id: 'wrong-dependant-claim',
      claimReference: '204815162367',
      medicalAid: renosterveld,
      status: declined('The dependant code is incorrect. Please check it with your medical aid.'),
      scripts: [
        {
          scriptReference: 'Rx000104729301655',
          items: [ironTonic, folicAcid, zincSyrup].map(refused('Your plan does not cover this product')),
        },
      ],
    },
  ],
};
