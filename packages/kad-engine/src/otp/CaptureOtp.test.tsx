import { NavigationContainer, useNavigation } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { StoreProvider } from 'easy-peasy';
import { useState } from 'react';
import { Button } from 'react-native';
import { createTestStore } from '../testing';
import { CaptureOtp } from './CaptureOtp';

const submitted = jest.fn();
const { Navigator, Screen } = createNativeStackNavigator();

/** Refuses every code, and is told about the passing of time by a button. */
function PinScreen() {
  const [errorMessage, setErrorMessage] = useState('');
  const [seconds, setSeconds] = useState(10);
  const { navigate } = useNavigation<{ navigate: (name: string) => void }>();
  return (
    <>
      <CaptureOtp
        contactInfo={`${'long.name.'.repeat(6)}@example.co.za`}
        errorMessage={errorMessage}
        countDownValue={seconds}
        onOTPSubmit={(code) => {
          submitted(code);
          setErrorMessage('OTP incorrect');
        }}
        resetErrorStates={() => setErrorMessage('')}
        handleResendOTP={() => {}}
      />
      <Button title="Time passes" onPress={() => setSeconds(0)} />
      <Button title="Go on" onPress={() => navigate('Next')} />
    </>
  );
}

function open() {
  const store = createTestStore();
  render(
    <StoreProvider store={store}>
      <NavigationContainer>
        <Navigator>
          <Screen name="Pin" component={PinScreen} />
          <Screen name="Next">{({ navigation }) => <Button title="Back" onPress={navigation.goBack} />}</Screen>
        </Navigator>
      </NavigationContainer>
    </StoreProvider>,
  );
  // Reads the store at each call, so one getter serves before and after the dialog opens.
  return () => store.getState().ui.modal.config.title;
}

/** As a keyboard does: each key adds to what the field shows. */
function type(keys: string) {
  // The field's label becomes the error text after a refusal, hence both names. It is looked up
  // again for each key because the value changes with every render.
  const field = () => screen.getByLabelText(/One Time Pin|OTP incorrect/);
  for (const key of keys) fireEvent.changeText(field(), field().props.value + key);
}

test('after a refused code the next one is typed whole, from its first digit', () => {
  open();
  type('1111');
  type('1234');
  expect(submitted.mock.calls).toEqual([['1111'], ['1234']]);
});

test('an expired code is announced when its screen shows, not over the screen that follows', () => {
  const dialog = open();
  fireEvent.press(screen.getByText('Go on'));
  // `hidden` lets the query reach the Pin screen while Next covers it.
  act(() => fireEvent.press(screen.getByText('Time passes', { hidden: true })));
  expect(dialog()).toBe('');
  fireEvent.press(screen.getByText('Back'));
  expect(dialog()).toBe('Your OTP has expired');
});

test('the title stays readable with a long e-mail address', () => {
  // The address has 74 characters, so in a window narrower than about 1045 the division gives less
  // than 17 and the lower bound of 16 decides.
  open();
  expect(screen.getByText(/^Enter the One-Time PIN/)).toHaveStyle({ fontSize: 16 });
});
