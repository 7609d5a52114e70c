import { generateTestId, useStoreState } from 'kad-engine';
import { MobileNumberInput, TextInput, type TextInputHandle, type TextInputProps } from 'kad-ui-library';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FooterButton, FooterPage } from '../../ui/FooterPage';
import { MyAccountButton } from '../picture/MyAccountButton';
import { useEditDetails } from './useEditDetails';

export function ProfileEdit() {
  const { values, errors, change, submit, canSubmit } = useEditDetails();
  const id = useStoreState(({ auth: { userProfile } }) => userProfile.saIdNumber || userProfile.passportNumber || '');
  const lastName = useRef<TextInputHandle>(null);
  const mobileNumber = useRef<TextInputHandle>(null);
  const email = useRef<TextInputHandle>(null);
  // The number field keeps its own country: it is mounted anew when a refresh, not the customer, brings another.
  const [chosenCountry, setChosenCountry] = useState(values.countryCode);
  const [mountCount, setMountCount] = useState(0);
  if (chosenCountry !== values.countryCode) {
    setChosenCountry(values.countryCode);
    setMountCount(mountCount + 1);
  }

  return (
    <FooterPage
      title="Edit My Details"
      buttons={
        <FooterButton title="Update My Details" testID="update_mydetails_btn" disabled={!canSubmit} onPress={submit} />
      }
    >
      <View style={styles.picture}>
        <MyAccountButton showGoToProfile size={120} containerRadius={100} />
      </View>
      <View style={styles.fields}>
        <NameField
          label="First Name"
          testID="edit-fname-txt"
          autoComplete="given-name"
          textInputValue={values.firstName}
          handleOnChange={(text) => change('firstName', text)}
          isValidated={!errors.firstName}
          onSubmitEditing={() => lastName.current?.focus()}
        />
        <NameField
          ref={lastName}
          label="Last Name"
          testID="edit-lname-txt"
          autoComplete="family-name"
          textInputValue={values.lastName}
          handleOnChange={(text) => change('lastName', text)}
          isValidated={!errors.lastName}
          onSubmitEditing={() => mobileNumber.current?.focus()}
        />
        <MobileNumberInput
          key={mountCount}
          ref={mobileNumber}
          testID={generateTestId('edit-mobile-txt')}
          value={values.mobileNumber}
          defaultCallingCode={values.callingCode}
          defaultCountryCode={values.countryCode}
          onChange={({ value, callingCode, countryCode }) => {
            setChosenCountry(countryCode);
            change('mobileNumber', value);
            change('callingCode', callingCode);
            change('countryCode', countryCode);
          }}
          onSubmitEditing={() => email.current?.focus()}
          isTouched
          hideAlertIcon
        />
        <Field
          ref={email}
          label="Email Address"
          testID="edit-email-txt"
          keyboardType="email-address"
          autoCapitalize="none"
          autoComplete="email"
          returnKeyType="done"
          textInputValue={values.email}
          handleOnChange={(text) => change('email', text)}
          isValidated={!errors.email}
          error={errors.email}
          hideAlertIcon={false}
          onSubmitEditing={submit}
        />
        <Field
          label="SA ID/Passport Number"
          testID="edit-id-txt"
          textInputValue={id}
          handleOnChange={() => {}}
          isEditable={false}
          hideValidation
        />
      </View>
    </FooterPage>
  );
}

/** A name that is being replaced is empty for a moment, so it turns red only once the customer has left it. */
function NameField(input: TextInputProps) {
  const [isTouched, setIsTouched] = useState(false);
  return <Field {...input} isTouched={isTouched} handleOnBlur={() => setIsTouched(true)} />;
}

function Field({ testID, ...input }: TextInputProps) {
  return (
    <TextInput
      width="100%"
      paddingLeft={16}
      textAlign="left"
      returnKeyType="next"
      autoCorrect={false}
      isTouched
      hideAlertIcon
      testID={generateTestId(testID)}
      {...input}
    />
  );
}

const styles = StyleSheet.create({
  picture: { alignItems: 'center', paddingTop: 32, paddingBottom: 24 },
  fields: { paddingHorizontal: 24 },
});
