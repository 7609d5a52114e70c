import type { PatientIdentity } from 'kad-contracts/pharmacy';
import { getPatientFullName } from '../patients/displayName';

// Money travels as decimal texts in rands.

export interface ClaimMedicalAid {
  name: string;
  number: string;
  plan: string;
  mainMemberName: string;
  mainMemberIdentity: PatientIdentity;
  imageURL: string;
}

export interface ClaimItem {
  /** The medicine's national product code, by which items are ticked. */
  nappiCode: string;
  description: string;
  imageURL: string;
  quantity: number;
  amount: string;
  patient?: { id: string; firstName?: string; lastName?: string };
  /** `reason` says why the medical aid does not pay, and is empty otherwise. */
  result: { coPayment: string; covered: string; reason: string };
}

export interface MedicalAidClaim {
  id: string;
  claimReference?: string;
  medicalAid: ClaimMedicalAid;
  /** Only a declined claim has one. */
  status?: { message: string; state: string; when: string };
  reversal?: { reference: string };
  scripts?: { scriptReference?: string; items: ClaimItem[] }[];
  /** Over the counter. */
  otc?: { items: ClaimItem[] };
}

export interface ClaimSection {
  key: string;
  title: string;
  patientFullName?: string;
  items: ClaimItem[];
}

const SELF_MEDICATION = 'Self Medication';

export function buildClaimSections({ scripts = [], otc }: Pick<MedicalAidClaim, 'scripts' | 'otc'>): ClaimSection[] {
  const ofScripts = scripts.map(({ scriptReference, items }, position) => ({
    key: `script-${position}`,
    title: scriptReference || SELF_MEDICATION,
    patientFullName: getPatientFullName(items[0]?.patient) || undefined,
    items,
  }));
  const overTheCounter = { key: 'otc', title: SELF_MEDICATION, items: otc?.items ?? [] };
  return [...ofScripts, overTheCounter].filter(({ items }) => items.length);
}

export const randsOf = (figure: string) => Number.parseFloat(figure) || 0;

/** In rands. */
export function calculateClaimTotals(sections: ClaimSection[]) {
  const results = sections.flatMap(({ items }) => items.map(({ result }) => result));
  const sum = (part: 'coPayment' | 'covered') =>
    results.reduce((cents, result) => cents + Math.round(randsOf(result[part]) * 100), 0) / 100;
  return { totalAmountDue: sum('coPayment'), amountCovered: sum('covered') };
}

export function getMedicalAidSections({ name, number, plan, mainMemberName, mainMemberIdentity }: ClaimMedicalAid) {
  return [
    {
      hasBottomDivider: true,
      items: [
        { title: 'Medical Aid Scheme', body: name },
        { title: 'Medical Aid Number', body: number },
        { title: 'Medical Aid Plan', body: plan },
      ],
    },
    {
      items: [
        { title: 'Main Member', body: mainMemberName },
        { title: 'Main Member SA ID', body: mainMemberIdentity.number },
      ],
    },
  ];
}
