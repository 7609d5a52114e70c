import type { Ref } from 'react';
import type { UseFormSetValue } from 'react-hook-form';
import type { View } from 'react-native';
import { IdentityType } from '../../constants';
import { type PatientDetailsInputs, PatientDetailsSection } from '../sections/PatientDetailsSection';
import type { CreateProfileValues } from './createProfileRules';

interface EditablePatientDetailsProps {
  values: CreateProfileValues;
  setValue: UseFormSetValue<CreateProfileValues>;
  ref?: Ref<View>;
}

export function EditablePatientDetails({ values, setValue, ref }: EditablePatientDetailsProps) {
  const { firstName, lastName, idType, identityNumber, mobile } = values;
  const inputs: PatientDetailsInputs = {
    idType,
    onChangeFirstName: (text) => setValue('firstName', text),
    onChangeLastName: (text) => setValue('lastName', text),
    onChangeIdentity: (text, verdict) => {
      setValue('identityNumber', text);
      setValue('isIdentityValid', verdict === true);
    },
    onToggleIdType: () => {
      setValue('idType', idType === IdentityType.Passport ? IdentityType.SAId : IdentityType.Passport);
      setValue('identityNumber', '');
      setValue('isIdentityValid', false);
    },
    onChangeMobile: ({ value, callingCode }, verdict) => {
      setValue('mobile', value);
      setValue('mobileCallingCode', callingCode);
      setValue('isMobileValid', verdict === true);
    },
  };
  return (
    <PatientDetailsSection
      ref={ref}
      subtitle=""
      firstName={firstName}
      lastName={lastName}
      identityValue={identityNumber}
      mobile={mobile}
      inputs={inputs}
    />
  );
}
