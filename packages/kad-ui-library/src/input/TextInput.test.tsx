import { fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { act } from 'react-test-renderer';
import { TextInput, type TextInputHandle, type TextInputProps } from './TextInput';

const parts = ['label', 'placeholder', 'negative', 'positive', 'error-label', 'disabled-overlay'];
const shown = () => parts.filter((part) => screen.queryByTestId(`name-${part}`, { includeHiddenElements: true }));

const draw = (props: Partial<TextInputProps>) =>
  render(<TextInput testID="name" handleOnChange={() => {}} {...props} />);

test.each<[string, Partial<TextInputProps>, string[]]>([
  ['empty', { label: 'Name', placeholder: 'Your name' }, ['label']],
  ['focused', { label: 'Name', placeholder: 'Your name', autoFocus: true }, ['label', 'placeholder']],
  ['filled', { label: 'Name', placeholder: 'Your name', textInputValue: 'Ann' }, ['label']],
  ['without a label', { placeholder: 'Search', autoFocus: true }, ['placeholder']],
  ['with a floating placeholder', { placeholder: 'Search', autoFocus: true, useFloatingPlaceholder: true }, []],
  ['wrong', { isTouched: true, error: 'Wrong' }, ['negative', 'error-label']],
  ['wrong, before it was left', { error: 'Wrong' }, ['error-label']],
  ['wrong, without its icon', { isTouched: true, error: 'Wrong', hideAlertIcon: true }, ['error-label']],
  ['wrong, in silence', { isTouched: true, error: 'Wrong', hideValidation: true }, []],
  ['right', { isValidated: true }, ['positive']],
  ['locked', { isValidated: true, isEditable: false }, ['disabled-overlay']],
])('a field that is %s', (_, props, result) => {
  draw(props);
  expect(shown()).toEqual(result);
});

test('a field keeps its own text, until it is cleared or gets a new default', () => {
  const field = createRef<TextInputHandle>();
  const onChange = jest.fn();
  const { rerender } = draw({ ref: field, handleOnChange: onChange, defaultValue: 'An' });
  fireEvent.changeText(screen.getByTestId('name-input'), 'Ann');
  expect(onChange).toHaveBeenCalledWith('Ann');
  expect(screen.getByTestId('name-input').props.value).toBe('Ann');
  act(() => field.current?.clear());
  expect(screen.getByTestId('name-input').props.value).toBe('');
  rerender(<TextInput testID="name" handleOnChange={onChange} defaultValue="Ben" />);
  expect(screen.getByTestId('name-input').props.value).toBe('Ben');
});

test('a field whose owner refuses a text does not show it', () => {
  draw({ textInputValue: '12' });
  fireEvent.changeText(screen.getByTestId('name-input'), '12x');
  expect(screen.getByTestId('name-input').props.value).toBe('12');
});
