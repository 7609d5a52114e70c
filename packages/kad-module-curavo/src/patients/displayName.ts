import type { PharmacyPatient } from 'kad-contracts/pharmacy';

export const getPatientFullName = (person?: Pick<PharmacyPatient, 'firstName' | 'lastName'> | null) =>
  `${person?.firstName ?? ''} ${person?.lastName ?? ''}`.trim();
