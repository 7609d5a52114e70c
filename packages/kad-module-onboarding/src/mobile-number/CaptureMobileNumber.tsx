import { generateTestId } from 'kad-engine';
import { Button, CustomText, Fonts, MobileNumberInput, theme } from 'kad-ui-library';
import { useRef } from 'react';
import { Keyboard, type ScrollView, StatusBar } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import styled from 'styled-components/native';
import { Title } from '../ui/Title';
import { ImageContainer } from './ImageContainer';
import { useMobileNumber } from './useMobileNumber';

/** Where signing in begins. */
export function CaptureMobileNumber() {
  const { number, changeNumber, hideValidation, submit } = useMobileNumber();
  const { bottom } = useSafeAreaInsets();
  const page = useRef<ScrollView>(null);

  return (
    <StyledKeyboardAvoidingView behavior="padding">
      <StatusBar barStyle="dark-content" />
      <StyledScrollView
        ref={page}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        // The keyboard takes the picture's place: the number and the button stay in sight.
        onLayout={() => Keyboard.isVisible() && page.current?.scrollToEnd()}
      >
        <ImageContainer testID="onboard-brindlelogo" />
        <StyledEnterMobileNumber>
          <Title
            value="Welcome to our new app!"
            testID={generateTestId('onboard-newworld-txt')}
            fontSize="32px"
            lineHeight="36px"
            textAlign="center"
          />
          <CustomText
            value="To verify your details we need to send you a One Time Pin. You'll only need to do this once to start shopping."
            testID={generateTestId('onboard-newapp-desc-txt')}
            fontSize="18px"
            lineHeight="22px"
            fontColor={theme.colors.greyLight}
            textAlign="center"
            style={{ marginTop: 24, marginBottom: 16 }}
          />
          <MobileNumberInput
            value={number.value}
            defaultCallingCode={number.callingCode}
            onChange={changeNumber}
            onSubmitEditing={submit}
            hideValidation={hideValidation}
            marginBottom="0px"
            testID={generateTestId('login-mobile-number')}
          />
        </StyledEnterMobileNumber>
        <StyledRequestOtpButton style={{ marginBottom: 35 + bottom }}>
          <Button
            title="Let's Go!"
            onPress={submit}
            disabled={!number.value.trim()}
            testID={generateTestId('login-letsgo-btn')}
            width="100%"
            borderRadius="15px"
            titleColor={theme.colors.coreWhite}
            fontFamily={Fonts.OpenSansBold700}
          />
        </StyledRequestOtpButton>
      </StyledScrollView>
    </StyledKeyboardAvoidingView>
  );
}

const StyledKeyboardAvoidingView = styled.KeyboardAvoidingView`
  flex: 1;
  background-color: ${theme.colors.coreWhite};
`;

const StyledScrollView = styled.ScrollView`
  flex: 1;
`;

const StyledEnterMobileNumber = styled.View`
  padding: 40px 32px 0;
`;

const StyledRequestOtpButton = styled.View`
  margin: 16px 32px 0;
`;
