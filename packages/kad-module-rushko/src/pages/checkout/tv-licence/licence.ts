import type { TvLicenceRequest } from 'kad-contracts/checkout';

export const TvLicenceType = {
  Domestic: { code: 7, label: 'Domestic', hasAccountNumber: false },
  HolidayHome: { code: 40, label: 'Holiday Home', hasAccountNumber: false },
  Business: { code: 1, label: 'Business', hasAccountNumber: true },
  Dealer: { code: 6, label: 'Dealer', hasAccountNumber: true },
} as const;
export type TvLicenceType = (typeof TvLicenceType)[keyof typeof TvLicenceType];

export interface LicenceForm {
  type?: TvLicenceType;
  /** Unset until the customer types, when their profile has neither number. */
  idNumber?: string;
  accountNumber: string;
}

export const identifierOf = ({ type, idNumber, accountNumber }: LicenceForm) =>
  type?.hasAccountNumber ? accountNumber : idNumber;

/** Nothing while the form cannot be sent. */
export function buildLicenceRequest(form: LicenceForm, cartId: string): TvLicenceRequest | undefined {
  if (!form.type || identifierOf(form)?.trim() === '') return undefined;
  const licence = { productCode: form.type.code, cartId };
  if (!form.type.hasAccountNumber) return { ...licence, customerId: form.idNumber };
  const accountNumber = Number(form.accountNumber);
  return { ...licence, accountNumber: Number.isFinite(accountNumber) ? accountNumber : null };
}
