/*
 * Turns identity numbers and medical aid data into what the screens show. An identity pairs a
 * number with its type, and the type picks the label from one of two tables: one for the patient,
 * one for the main member of a medical aid. Missing data becomes empty or placeholder text here,
 * so callers need no checks of their own.
 */
import type { MedicalAid, PatientIdentity } from 'kad-contracts/pharmacy';
import { IdentityType } from '../constants';

const IdentityDisplayLkp: Record<IdentityType, string> = {
  [IdentityType.SAId]: 'SA ID Number',
  [IdentityType.Passport]: 'Passport Number',
  [IdentityType.Unknown]: '',
};

const MedicalAidIdentityDisplayLkp: Record<IdentityType, string> = {
  [IdentityType.SAId]: 'Main Member SA ID',
  [IdentityType.Passport]: 'Main Member Passport',
  [IdentityType.Unknown]: 'Main Member ID',
};

/** The SA ID wins over a passport. */
export function buildIdentity(saIdNumber?: string | null, passportNumber?: string | null): PatientIdentity | null {
  // An empty string counts as missing: buildIdentity('', 'P1') gives the passport P1, and two
  // empty values give null.
  if (saIdNumber) return { type: IdentityType.SAId, number: saIdNumber };
  return passportNumber ? { type: IdentityType.Passport, number: passportNumber } : null;
}

export function getIdentityDisplayDetails(identity?: PatientIdentity | null) {
  // No identity is treated as type Unknown, which yields an empty label and an empty value.
  const identityType = identity?.type ?? IdentityType.Unknown;
  return { identityType, identityLabel: IdentityDisplayLkp[identityType] ?? '', identityValue: identity?.number ?? '' };
}

interface MedicalAidDetailItem {
  title: string;
  body: string;
}

interface MedicalAidDetailSection {
  items: MedicalAidDetailItem[];
  hasBottomDivider?: true;
}

export function getMedicalAidSections(medicalAid?: MedicalAid | null): MedicalAidDetailSection[] {
  if (!medicalAid) return [];
  const { name, number, plan, mainMemberName, mainMemberIdentity } = medicalAid;
  // Only null and undefined become 'N/A'; an empty string stays empty.
  const item = (title: string, body?: string | null) => ({ title, body: body ?? 'N/A' });
  // Without a main member identity the label is 'Main Member ID' and its body 'N/A'.
  const identityLabel = MedicalAidIdentityDisplayLkp[mainMemberIdentity?.type ?? IdentityType.Unknown];
  return [
    { items: [item('Medical Aid Scheme', name), item('Medical Aid Number', number)] },
    { items: [item('Medical Aid Plan', plan)], hasBottomDivider: true },
    { items: [item('Main Member', mainMemberName), item(identityLabel, mainMemberIdentity?.number)] },
  ];
}
