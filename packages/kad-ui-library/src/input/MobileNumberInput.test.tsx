import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { MobileNumberInput } from './MobileNumberInput';

const onChange = jest.fn();

function Form({ start = '' }: { start?: string }) {
  const [value, setValue] = useState(start);
  return (
    <MobileNumberInput
      testID="mobile"
      value={value}
      onChange={(number, check) => {
        onChange(number, check);
        setValue(number.value);
      }}
    />
  );
}

const type = (text: string) => fireEvent.changeText(screen.getByTestId('mobile-input'), text);

test('a number that the browser fills in with its calling code is taken without it', () => {
  render(<Form />);
  type('+27');
  expect(screen.queryByTestId('mobile-error-label')).toBeNull();
  type('+27831234567');
  expect(onChange).toHaveBeenLastCalledWith({ callingCode: '+27', countryCode: 'ZA', value: '831234567' }, true);
  expect(screen.getByTestId('mobile-input').props.value).toBe('831234567');
});

test('another country starts the number afresh', async () => {
  render(<Form />);
  type('12');
  screen.getByText('The length of your phone number is too short');
  fireEvent.press(screen.getByRole('button', { name: '+27' }));
  fireEvent.changeText(await screen.findByLabelText('Search'), 'KINGDOM');
  fireEvent.press(screen.getByRole('button', { name: 'United Kingdom' }));
  expect(onChange).toHaveBeenLastCalledWith({ callingCode: '+44', countryCode: 'GB', value: '' }, true);
  expect(screen.queryByText('The length of your phone number is too short')).toBeNull();
  screen.getByRole('button', { name: '+44' });
});

test("the owner's number in international form chooses the country", () => {
  render(<Form start="+26771234567" />);
  screen.getByRole('button', { name: '+267' });
});
