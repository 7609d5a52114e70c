import { ask, type ScreenProps, safeNavigate } from 'kad-engine';
import { CustomText, type TextInputHandle, theme } from 'kad-ui-library';
import { useRef, useState } from 'react';
import { ConsentTitle, EIdType } from '../constants';
import { IdentityFields } from '../identity/IdentityFields';
import { FormField } from '../ui/FormField';
import { FormPage } from '../ui/FormPage';
import { MainButton } from '../ui/formButtons';
import { StyledDivider } from '../ui/StyledDivider';
import { TextLink } from '../ui/TextLink';
import { Title } from '../ui/Title';
import type { RegistrationForm } from './api';
import { rowText } from './ConsentRow';
import { MarketingAndPromotionsConsent } from './MarketingAndPromotionsConsent';
import { TermsAndConditions } from './TermsAndConditions';
import { useRegistration } from './useRegistration';
import { userRegistrationSchema } from './userRegistrationSchema';

const emptyForm = {
  firstName: '',
  lastName: '',
  emailAddress: '',
  idType: EIdType.SAID as EIdType,
  id: '',
  dateOfBirth: '',
};

/** Where a customer whose mobile number is new opens an account. */
export function Registration({ route }: ScreenProps<'module-onboarding-Registration'>) {
  const { mobileNumber } = route.params;
  const [form, setForm] = useState(emptyForm);
  const [isTsAndCsChecked, setIsTsAndCsChecked] = useState(false);
  const [isMarketingAndPromotionsChecked, setIsMarketingAndPromotionsChecked] = useState(false);
  const { submit, isSending, areDetailsSent } = useRegistration(mobileNumber, isMarketingAndPromotionsChecked);
  const lastName = useRef<TextInputHandle>(null);
  const emailAddress = useRef<TextInputHandle>(null);
  const id = useRef<TextInputHandle>(null);

  const change = (changes: Partial<typeof form>) => setForm((now) => ({ ...now, ...changes }));
  const errors = userRegistrationSchema({ ...form, mobileNumber }, form);
  const isValid = Object.values(errors).every((error) => error === null);

  const explainId = () =>
    ask({
      title: 'Why do you need my ID Number?',
      message:
        'We use your ID number to automatically and securely sign you up to Kudo Savings, unlocking deals and other VIP benefits uniquely tailored to you.',
      primary: ['Got It'],
    });

  const explainMarketing = () =>
    ask({
      title: 'Marketing Communication',
      message:
        'Stay updated on new Rushko features and the latest Kudo Savings deals and promos. You can manage your communication preferences under your profile.',
      primary: ['Got It'],
    });

  return (
    <FormPage
      hasHeader
      buttons={
        <>
          {areDetailsSent && (
            <CustomText {...rowText} value="Your details have been sent. Press Next to finish." textAlign="center" />
          )}
          <MainButton
            title="Next"
            onPress={() => submit(toRegistrationForm({ ...form, mobileNumber }))}
            disabled={!isValid || !isTsAndCsChecked || isSending}
            testID="onboard-regis-next"
          />
        </>
      }
    >
      <Title value="Create your account" headingLevel={1} testID="create-your-account" fontSize={28} lineHeight={34} />
      <StyledDivider color={theme.colors.skyBase} marginTop={16} marginBottom={24} />
      <FormField
        label="First Name"
        value={form.firstName}
        onChange={(text) => change({ firstName: text })}
        error={errors.firstName}
        isEditable={!areDetailsSent}
        textContentType="givenName"
        autoComplete="given-name"
        autoCapitalize="words"
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => lastName.current?.focus()}
        testID="firstn-txt"
      />
      <FormField
        ref={lastName}
        label="Last Name"
        value={form.lastName}
        onChange={(text) => change({ lastName: text })}
        error={errors.lastName}
        isEditable={!areDetailsSent}
        textContentType="familyName"
        autoComplete="family-name"
        autoCapitalize="words"
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => emailAddress.current?.focus()}
        testID="lastn-txt"
      />
      <FormField
        label="Mobile Number"
        placeholder="0831234567"
        value={mobileNumber}
        onChange={() => {}}
        error={null}
        isEditable={false}
        testID="mobile-numb-txt"
      />
      <FormField
        ref={emailAddress}
        label="Email Address"
        value={form.emailAddress}
        onChange={(text) => change({ emailAddress: text.trim() })}
        error={errors.emailAddress}
        isEditable={!areDetailsSent}
        keyboardType="email-address"
        textContentType="emailAddress"
        autoComplete="email"
        autoCapitalize="none"
        autoCorrect={false}
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => id.current?.focus()}
        testID="email-txt"
      />
      <IdentityFields
        ref={id}
        identity={form}
        onChange={change}
        errors={errors}
        isEditable={!areDetailsSent}
        testIDs={{ id: 'sa-id-num-txt', dateOfBirth: 'enter-dob-pkr' }}
      />
      {form.idType === EIdType.SAID && (
        <TextLink title="Why do you need my ID Number?" onPress={explainId} testID="why-do-you-need-my-id-number" />
      )}
      <MarketingAndPromotionsConsent
        isMarketingAndPromotionsChecked={isMarketingAndPromotionsChecked}
        setIsMarketingAndPromotionsChecked={setIsMarketingAndPromotionsChecked}
        handleMarketingConsent={explainMarketing}
      />
      <TermsAndConditions
        isTsAndCsChecked={isTsAndCsChecked}
        setIsTsAndCsChecked={setIsTsAndCsChecked}
        handleTermsOfUse={() => openDocument('Terms And Conditions')}
        handlePrivacyPolicy={() => openDocument(ConsentTitle.PrivacyPolicy)}
      />
    </FormPage>
  );
}

const openDocument = (title: string) => safeNavigate('module-onboarding-Consent', { title });

/** An ID number holds the date of birth itself: one typed for a passport before must not go with it. */
function toRegistrationForm(form: typeof emptyForm & { mobileNumber: string }): RegistrationForm {
  const names = { firstName: form.firstName.trim(), lastName: form.lastName.trim() };
  return form.idType === EIdType.SAID
    ? { ...form, ...names, idType: 'SAID', dateOfBirth: '' }
    : { ...form, ...names, idType: 'PASSPORT' };
}
