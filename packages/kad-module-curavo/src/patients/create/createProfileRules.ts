import type { OrdwinUserDetails } from 'kad-contracts/pharmacy';
import * as v from 'valibot';
import { CreateProfileNextRequiredAction as Action, CreateProfileType, IdentityType } from '../../constants';
import { allergiesAndConditionsSchema, getAllergiesAndConditionsDefaults } from '../declarations';

const filled = v.pipe(v.string(), v.trim(), v.nonEmpty());

/** Only someone else's details are typed; in the customer's own profile these fields stay empty. */
const createProfileSchema = v.object({
  firstName: filled,
  lastName: filled,
  idType: v.enum(IdentityType),
  identityNumber: filled,
  isIdentityValid: v.pipe(v.boolean(), v.value(true, 'Identity must be valid')),
  mobile: filled,
  mobileCallingCode: filled,
  isMobileValid: v.pipe(v.boolean(), v.value(true, 'Mobile number must be valid')),
  ...allergiesAndConditionsSchema.entries,
});

export type CreateProfileValues = v.InferInput<typeof createProfileSchema>;

export const getCreateProfileDefaultValues = (record?: OrdwinUserDetails): CreateProfileValues => ({
  firstName: '',
  lastName: '',
  idType: IdentityType.SAId,
  identityNumber: '',
  isIdentityValid: false,
  mobile: '',
  mobileCallingCode: '+27',
  isMobileValid: false,
  ...getAllergiesAndConditionsDefaults(record?.allergiesAndConditions),
});

export function getCreateProfileNextRequiredAction(type: CreateProfileType, values: CreateProfileValues): Action {
  const isSomeoneElse = type === CreateProfileType.SomeoneElse;
  if (isSomeoneElse && !v.is(createProfileSchema, values)) return Action.CompletePatientDetails;
  if (values.allergies === '' && !values.noAllergiesSelected) return Action.CompleteAllergies;
  if (values.conditions === '' && !values.noConditionsSelected) return Action.CompleteMedicalConditions;
  return isSomeoneElse ? Action.SubmitFormSomeoneElse : Action.SubmitFormSelf;
}

export const ctaTitleMap: Record<Action, string> = {
  CompletePatientDetails: 'Add Patient Details',
  CompleteAllergies: 'Complete allergies',
  CompleteMedicalConditions: 'Complete medical conditions',
  SubmitFormSelf: 'Confirm Profile',
  SubmitFormSomeoneElse: 'Submit Profile',
};

export type Section = 'patientDetails' | 'allergies' | 'conditions';

/** Where the main button scrolls to; without a section it submits. */
export const scrollSectionMap: Partial<Record<Action, Section>> = {
  CompletePatientDetails: 'patientDetails',
  CompleteAllergies: 'allergies',
  CompleteMedicalConditions: 'conditions',
};

export function getPatientDetailsSectionSubTitle(type: CreateProfileType) {
  if (type === CreateProfileType.SelfAutolink) return 'This information is from your Curavo account.';
  return type === CreateProfileType.SelfManual ? 'This information is from your Rushko profile.' : '';
}
