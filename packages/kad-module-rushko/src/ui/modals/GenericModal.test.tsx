import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, Dimensions, StyleSheet } from 'react-native';
import { GenericModal } from './GenericModal';

jest.mock('react-native-safe-area-context', () => ({
  useSafeAreaInsets: () => ({ top: 40, bottom: 20, left: 0, right: 0 }),
}));

const noop = () => {};
const sheetStyle = () => {
  const styles = screen.UNSAFE_root.findAll((node) => !!node.props.style).map(({ props }) =>
    StyleSheet.flatten(props.style),
  );
  return styles.find((style) => style.maxHeight);
};

test.each([
  [{ secondaryButtonOnSelected: noop }, []],
  [{ primaryButtonOnSelected: noop }, ['Save']],
  [{ primaryButtonOnSelected: noop, secondaryButtonOnSelected: noop }, ['Save', 'Skip']],
  [{ primaryButtonOnSelected: noop, secondaryButtonOnSelected: noop, hidePrimaryButton: true }, ['Skip']],
])('with %o it has the buttons %j', (props, titles) => {
  render(<GenericModal visible primaryButtonText="Save" secondaryButtonText="Skip" {...props} />);
  expect(['Save', 'Skip'].filter((title) => screen.queryByText(title))).toEqual(titles);
});

test('a tap beside the sheet and a pull on its grab bar ask to close it', () => {
  const close = jest.fn();
  render(<GenericModal visible onCloseButtonPress={close} />);
  fireEvent.press(screen.getByTestId('sheet-backdrop'));
  fireEvent(screen.getByTestId('generic-modal-drag-to-close'), 'pressOut');
  expect(close).toHaveBeenCalledTimes(2);
});

test('it stays above the keyboard, and opens again without the gap', () => {
  const keyboard = (event: string, endCoordinates?: object) =>
    act(() => DeviceEventEmitter.emit(event, { endCoordinates }));
  render(<GenericModal visible />);
  expect(sheetStyle()).toMatchObject({ paddingBottom: 20, maxHeight: Dimensions.get('window').height - 40 });

  keyboard('keyboardDidShow', { screenY: Dimensions.get('screen').height - 300, height: 250 });
  expect(sheetStyle().paddingBottom).toBe(300);
  keyboard('keyboardWillHide');
  expect(sheetStyle().paddingBottom).toBe(20);
  keyboard('keyboardDidShow', { height: 250 });
  expect(sheetStyle().paddingBottom).toBe(250);

  screen.rerender(<GenericModal visible={false} />);
  screen.rerender(<GenericModal visible />);
  expect(sheetStyle().paddingBottom).toBe(20);
});
