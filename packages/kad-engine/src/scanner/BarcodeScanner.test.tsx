/*
 * Runs the real scanner, sheet and permission hook against a mocked phone, with a small caller
 * that never finds a product. The mocked camera keeps its latest props in mockPhone, through which
 * the tests both report codes and read whether the camera is active. Timers are faked, so the
 * search result arrives only when a test calls answer.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { StoreProvider } from 'easy-peasy';
import type { CodeScannerProps } from 'kad-platform/camera/types';
import { useState } from 'react';
import { createTestStore } from '../testing';
import { BarcodeScanner } from './BarcodeScanner';

/**
 * Jest lifts the mock factories above the imports and lets them use outer variables only if their
 * names start with "mock". They read this object when called, not while the module loads.
 */
const mockPhone: { permission: string; camera?: CodeScannerProps } = { permission: 'granted' };
jest.mock('kad-platform/app-state', () => ({ getAppStatus: () => 'active', subscribeToAppStatus: () => () => {} }));
jest.mock('kad-platform/camera', () => ({
  checkScannerPermission: async () => mockPhone.permission,
  requestScannerPermission: async () => mockPhone.permission,
  CodeScanner: (props: CodeScannerProps) => {
    // Overwritten on every render, so isActive is that of the last one; it stays undefined if no
    // camera is rendered.
    mockPhone.camera = props;
    return null;
  },
}));

const searched = jest.fn();
const see = (code: string) => act(() => mockPhone.camera?.onCodeScanned(code));

/** Finds nothing under any code, a moment after it was asked. */
function Search() {
  const [isAvailable, setIsAvailable] = useState(true);
  const search = (code: string) => {
    searched(code);
    // Clears the previous failure at once, as the scanner expects; otherwise a second try would
    // show the old result straight away.
    setIsAvailable(true);
    setTimeout(() => setIsAvailable(false), 100);
  };
  return <BarcodeScanner onBarcodeScanned={search} onClose={() => {}} isProductAvailable={isAvailable} />;
}

async function open() {
  jest.useFakeTimers();
  searched.mockClear();
  mockPhone.camera = undefined;
  render(
    <StoreProvider store={createTestStore()}>
      <NavigationContainer>
        <Search />
      </NavigationContainer>
    </StoreProvider>,
  );
  // Lets the promise of the permission check settle; until then the scanner renders no camera.
  await act(async () => {});
}

const answer = () => act(() => jest.advanceTimersByTime(1000));

test('a code in view is searched once; an unknown one stops the camera and can be tried again', async () => {
  await open();
  see('6001087365451');
  see('6001087365451');
  expect(searched).toHaveBeenCalledTimes(1);
  expect(mockPhone.camera?.isActive).toBe(true);

  // The 1000 ms pass the 100 ms of the search, so the failure arrives and the open sheet pauses
  // the camera.
  answer();
  expect(mockPhone.camera?.isActive).toBe(false);
  fireEvent.press(screen.getByText('Scan Another Barcode'));
  answer();
  expect(mockPhone.camera?.isActive).toBe(true);

  // The same code counts as new, because the button made the scanner forget it.
  see('6001087365451');
  expect(searched).toHaveBeenCalledTimes(2);
  expect(screen.queryByText('No Results')).toBeNull();
});

test('without a camera a barcode can be typed, from five digits on', async () => {
  // Only 'denied' leads to a request, so 'blocked' is the final answer. The value outlasts this
  // test: one added below must set its own.
  mockPhone.permission = 'blocked';
  await open();
  expect(mockPhone.camera).toBeUndefined();
  fireEvent.press(screen.getByText('Enter Barcode Manually'));
  // The four digits leave the sheet open, so the second round finds the same field and replaces
  // its text.
  for (const code of ['1234', '12345']) {
    fireEvent.changeText(screen.getByLabelText('Barcode Number'), code);
    fireEvent.press(screen.getByText('Find Product'));
  }
  expect(searched.mock.calls).toEqual([['12345']]);
  answer();
  expect(screen.getByText('No Results')).toBeOnTheScreen();
});
