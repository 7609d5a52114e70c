import { generateTestId } from 'kad-engine';
import {
  IdPassportInput,
  type IdPassportInputProps,
  MobileNumberInput,
  type MobileNumberInputProps,
  parsePhoneNumber,
  TextInput,
  type TextInputProps,
  theme,
} from 'kad-ui-library';
import type { Ref } from 'react';
import { View } from 'react-native';
import { IdentityType } from '../../constants';
import { FormSectionTitle } from '../../ui/FormSectionTitle';
import { sectionStyles } from '../../ui/sectionStyles';

export interface PatientDetailsInputs {
  idType: IdentityType;
  onChangeFirstName: (text: string) => void;
  onChangeLastName: (text: string) => void;
  onChangeIdentity: IdPassportInputProps['onChange'];
  onToggleIdType: () => void;
  onChangeMobile: MobileNumberInputProps['onChange'];
}

interface PatientDetails {
  /** An empty one hides the line. */
  subtitle?: string;
  firstName?: string | null;
  lastName?: string | null;
  identityLabel?: string;
  identityValue?: string;
  mobile?: string | null;
}

interface PatientDetailsSectionProps extends PatientDetails {
  /** Without them the details are only shown. */
  inputs?: PatientDetailsInputs;
  ref?: Ref<View>;
}

const IDENTITY_TEST_ID = generateTestId('patient-details-identification');
const MOBILE_TEST_ID = 'patient-details-mobile';

const ignore = () => {};

export function PatientDetailsSection({
  subtitle = 'This information is from your Rushko profile.',
  firstName,
  lastName,
  inputs,
  ref,
  ...numbers
}: PatientDetailsSectionProps) {
  return (
    <View ref={ref} style={sectionStyles.section}>
      <FormSectionTitle title="Patient Details" subTitle={subtitle} />
      <Field
        label="First Name"
        testID={generateTestId('patient-details-firstname')}
        value={firstName}
        onChange={inputs?.onChangeFirstName}
      />
      <Field
        label="Last Name"
        testID={generateTestId('patient-details-lastname')}
        value={lastName}
        onChange={inputs?.onChangeLastName}
      />
      {inputs ? <PatientIdentityInputs {...numbers} {...inputs} /> : <PatientIdentityReadOnly {...numbers} />}
    </View>
  );
}

function PatientIdentityInputs({ identityValue = '', mobile, ...inputs }: PatientDetails & PatientDetailsInputs) {
  return (
    <>
      <IdPassportInput
        testID={IDENTITY_TEST_ID}
        value={identityValue}
        variant={inputs.idType === IdentityType.Passport ? 'passport' : 'said'}
        relationship="someoneElse"
        toggleColor={theme.colors.curavoTeal}
        marginBottom={0}
        onChange={inputs.onChangeIdentity}
        onToggleIdType={inputs.onToggleIdType}
      />
      <MobileNumberInput
        testID={MOBILE_TEST_ID}
        value={mobile ?? ''}
        marginBottom={0}
        onChange={inputs.onChangeMobile}
      />
    </>
  );
}

function PatientIdentityReadOnly({ identityLabel, identityValue, mobile }: PatientDetails) {
  // The field shows the calling code on its button, and would repeat that of a whole number.
  const parsed = mobile ? parsePhoneNumber(mobile) : undefined;
  return (
    <>
      {identityLabel && identityValue ? (
        <Field label={identityLabel} testID={IDENTITY_TEST_ID} value={identityValue} />
      ) : null}
      {mobile ? (
        <MobileNumberInput
          testID={MOBILE_TEST_ID}
          value={parsed?.nationalNumber ?? mobile}
          defaultCountryCode={parsed?.country}
          defaultCallingCode={parsed ? `+${parsed.countryCallingCode}` : undefined}
          disabled
          hideValidation
          hideError
          marginBottom={0}
          onChange={ignore}
        />
      ) : null}
    </>
  );
}

interface FieldProps extends Pick<TextInputProps, 'label' | 'testID'> {
  value?: string | null;
  onChange?: (text: string) => void;
}

function Field({ value, onChange, ...field }: FieldProps) {
  return (
    <TextInput
      {...field}
      textInputValue={value ?? ''}
      handleOnChange={onChange ?? ignore}
      isEditable={Boolean(onChange)}
      autoCapitalize="words"
      autoCorrect={false}
      width="100%"
      marginBottom={0}
      paddingLeft={16}
      textAlign="left"
    />
  );
}
