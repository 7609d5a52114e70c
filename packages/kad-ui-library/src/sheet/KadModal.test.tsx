import { act, fireEvent, render, screen } from '@testing-library/react-native';
// biome-ignore lint/style/noRestrictedImports: the test counts the platform's modals
import { Modal, Text } from 'react-native';
import { KadModal, type KadModalProps } from './KadModal';

beforeEach(() => jest.useFakeTimers());

test('tells once each time it is shown and hidden, and to the newest listener', () => {
  const told: string[] = [];
  const sheet = (isModalVisible: boolean, name: string) => (
    <KadModal
      isModalVisible={isModalVisible}
      onModalShown={() => told.push(`${name} shown`)}
      onModalHidden={() => told.push(`${name} hidden`)}
    />
  );
  const { rerender, unmount } = render(sheet(false, 'a'));
  rerender(sheet(true, 'a'));
  rerender(sheet(true, 'b'));
  rerender(sheet(false, 'b'));
  rerender(sheet(true, 'c'));
  unmount();
  expect(told).toEqual(['a shown', 'b hidden', 'c shown', 'c hidden']);
});

test.each<[string, Partial<KadModalProps>, string[]]>([
  ['a sheet with a close button', {}, ['closed']],
  ['a sheet that closes by a swipe', { handleCloseButton: undefined }, ['shown: false']],
  ['a sheet that has to be answered', { handleCloseButton: undefined, disableDragDownToClose: true }, []],
])('the back key on %s', (_, props, result) => {
  const asked: string[] = [];
  render(
    <KadModal
      isModalVisible
      title="Sort by"
      setIsModalShown={(isShown) => asked.push(`shown: ${isShown}`)}
      handleCloseButton={() => asked.push('closed')}
      {...props}
    />,
  );
  fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');
  expect(asked).toEqual(result);
});

test('the next sheet opens when the former has closed', () => {
  const sheets = (open: string) => (
    <>
      {['first', 'second'].map((name) => (
        <KadModal key={name} isModalVisible={open === name}>
          <Text>{name}</Text>
        </KadModal>
      ))}
    </>
  );
  const { rerender } = render(sheets('second'));
  screen.getByText('second');
  rerender(sheets('first'));
  expect(screen.queryByText('first')).toBeNull();
  act(() => screen.UNSAFE_getByType(Modal).props.onDismiss());
  screen.getByText('first');
  expect(screen.queryByText('second')).toBeNull();

  // A phone that doesn't report the closing.
  rerender(sheets('second'));
  expect(screen.queryByText('second')).toBeNull();
  act(() => jest.advanceTimersByTime(1000));
  screen.getByText('second');
});
