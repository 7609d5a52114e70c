import type { ParamListBase } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { StatusBar } from 'react-native';
import { ConsentTitle } from '../constants';
import { ConsentBody } from './ConsentBody';

interface ConsentProps {
  navigation: NativeStackNavigationProp<ParamListBase>;
  route: { params: { title: string } };
}

/** What a customer reads before there is an account. Any other title than that of the privacy policy opens the terms. */
export function Consent({ navigation, route }: ConsentProps) {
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
