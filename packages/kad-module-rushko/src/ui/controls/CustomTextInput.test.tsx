import { fireEvent, render, screen } from '@testing-library/react-native';
import { CustomTextInput } from './CustomTextInput';

test('the label stands in for the placeholder until the field is in use', () => {
  const field = (value: string) => (
    <CustomTextInput label="CVV" placeholder="123" testID="cvv" textInputValue={value} handleOnChange={() => {}} />
  );
  const input = () => screen.getByTestId('cvv-input');
  render(field(''));
  const placeholders = [input().props.placeholder];
  for (const step of [
    () => fireEvent(input(), 'focus'),
    () => fireEvent(input(), 'blur'),
    () => screen.rerender(field('4')),
  ]) {
    step();
    placeholders.push(input().props.placeholder);
  }
  expect(placeholders).toEqual(['', '123', '', '123']);
});
