import type { ScreenProps } from 'kad-engine';
import { StatusBar } from 'react-native';
import { ConsentTitle } from '../constants';
import { ConsentBody } from './ConsentBody';

/** The privacy policy or, for any other title, the terms, opened from the registration form. */
export function Consent({ navigation, route }: ScreenProps<'module-onboarding-Consent'>) {
  const isPrivacyPolicy = route.params.title === ConsentTitle.PrivacyPolicy;
  return (
    <>
      <StatusBar barStyle="light-content" translucent={false} />
      <ConsentBody
        title={isPrivacyPolicy ? ConsentTitle.PrivacyPolicy : ConsentTitle.TermsAndConditions}
        buttonTitle="Close"
        onPress={navigation.goBack}
      />
    </>
  );
}
