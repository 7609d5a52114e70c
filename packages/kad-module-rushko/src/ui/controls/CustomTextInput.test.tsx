import { render, screen } from '@testing-library/react-native';
import { CustomTextInput } from './CustomTextInput';

test('a screen reader learns with the field that it is wrong, and why', () => {
  render(<CustomTextInput label="CVV" hasError errorText="Three digits" handleOnChange={() => {}} />);
  expect(screen.getByLabelText('CVV').props).toMatchObject({ 'aria-invalid': true, accessibilityHint: 'Three digits' });
});
