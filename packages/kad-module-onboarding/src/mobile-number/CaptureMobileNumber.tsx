import { generateTestId } from 'kad-engine';
import { Button, CustomText, Fonts, MobileNumberInput, theme } from 'kad-ui-library';
import { useRef } from 'react';
import { Keyboard, KeyboardAvoidingView, ScrollView, StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Title } from '../ui/Title';
import { ImageContainer } from './ImageContainer';
import { useMobileNumber } from './useMobileNumber';

/** The first step of the sign-in: asks for the mobile number. */
export function CaptureMobileNumber() {
  const { number, changeNumber, hideValidation, submit } = useMobileNumber();
  const { bottom } = useSafeAreaInsets();
  const page = useRef<ScrollView>(null);

  return (
    <KeyboardAvoidingView style={styles.page} behavior="padding">
      <StatusBar barStyle="dark-content" />
      <ScrollView
        style={styles.page}
        ref={page}
        contentContainerStyle={styles.content}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        // Keep the number field and the button in sight above the keyboard.
        onLayout={() => Keyboard.isVisible() && page.current?.scrollToEnd()}
      >
        <ImageContainer testID="onboard-brindlelogo" />
        <View style={styles.form}>
          <Title
            value="Welcome to our new app!"
            headingLevel={1}
            testID={generateTestId('onboard-newworld-txt')}
            fontSize={32}
            lineHeight={36}
            textAlign="center"
          />
          <CustomText
            value="To verify your details we need to send you a One Time Pin. You'll only need to do this once to start shopping."
            testID={generateTestId('onboard-newapp-desc-txt')}
            fontSize={18}
            lineHeight={22}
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
            marginBottom={0}
            testID={generateTestId('login-mobile-number')}
          />
        </View>
        <View style={[styles.button, { marginBottom: 35 + bottom }]}>
          <Button
            title="Let's Go!"
            onPress={submit}
            disabled={!number.value.trim()}
            testID={generateTestId('login-letsgo-btn')}
            width="100%"
            borderRadius={15}
            titleColor={theme.colors.white}
            fontFamily={Fonts.OpenSansBold700}
          />
        </View>
      </ScrollView>
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme.colors.white },
  content: { flexGrow: 1 },
  form: { paddingTop: 40, paddingHorizontal: 32 },
  button: { marginTop: 16, marginHorizontal: 32 },
});
