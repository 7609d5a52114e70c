/*
 * Drives the location hook with mocked positioning and geocoding, then checks the address and
 * location it returns and the dialog in the store. `geoCode` takes a chosen place and
 * `getLocation` the device's position; both end with an address looked up for coordinates.
 * Failures are read from the dialog, whose primary action repeats a timed-out attempt.
 */
import { act, renderHook } from '@testing-library/react-native';
import { getPosition } from 'kad-platform/location';
import { MapsApi } from '../address/MapsApi';
import { handleApiError, handleApiSuccess } from '../calls/results';
import type { ModalConfig } from '../store/ui';
import { createTestStore } from '../testing';
import { useLocation } from './useLocation';

// Permission is granted in every test here, so a refusal can only come from `getPosition`
// rejecting.
jest.mock('kad-platform/location', () => ({
  checkLocationPermission: async () => 'granted',
  requestLocationPermission: async () => 'granted',
  getPosition: jest.fn(),
}));
jest.mock('../address/MapsApi', () => ({ MapsApi: { reservedGeocoding: jest.fn(), geoCodeAddress: jest.fn() } }));

const found = (formatted_address: string) =>
  handleApiSuccess({ results: [{ formatted_address, geometry: { location: { lat: -33.9, lng: 18.4 } } }] });
const start = async () => {
  const { result } = renderHook(useLocation);
  await act(async () => {});
  return result;
};

let dialog: () => ModalConfig;

beforeEach(() => {
  const store = createTestStore();
  // Read through a function, since the dialog's config changes while a test runs.
  dialog = () => store.getState().ui.modal.config;
  jest.mocked(MapsApi.reservedGeocoding).mockResolvedValue(found('1 Kloof Street'));
});

test('a chosen place shows the address of its own position', async () => {
  jest.mocked(MapsApi.geoCodeAddress).mockResolvedValue(found('Kloof Street'));
  const result = await start();
  await act(() => result.current.geoCode('place-1'));
  // The two lookups answer differently: '1 Kloof Street' shows that the address comes from
  // `reservedGeocoding`, not from the place search that gave the coordinates.
  expect(result.current).toMatchObject({ address: '1 Kloof Street', location: { latitude: -33.9, longitude: 18.4 } });
});

test.each([
  ['nothing found', handleApiSuccess({ results: [] }), ''],
  ['a time-out', handleApiError(null, 'You are offline'), 'You are offline'],
  ['a failure', handleApiError({ message: 'Refused' }), 'Refused'],
])('%s keeps the address', async (_case, answer, told) => {
  const result = await start();
  act(() => result.current.updateAddress('Home'));
  jest.mocked(MapsApi.geoCodeAddress).mockResolvedValue(answer);
  await act(() => result.current.geoCode('place-1'));
  expect(result.current).toMatchObject({ address: 'Home', location: undefined });
  expect(dialog().message).toBe(told);
});

test('a position that does not come can be asked for again and again', async () => {
  jest.mocked(getPosition).mockRejectedValue({ code: 3, message: 'Timed out' });
  const result = await start();
  await act(() => result.current.getLocation());
  // The rejection still holds, so the first press fails too, and the dialog must offer its action
  // again.
  await act(async () => dialog().primaryAction?.());
  expect(dialog()).toMatchObject({ isVisible: true, message: 'Timed out' });
  jest.mocked(getPosition).mockResolvedValue({ latitude: -33.9, longitude: 18.4 });
  await act(async () => dialog().primaryAction?.());
  expect(result.current.address).toBe('1 Kloof Street');
});

test.each([
  ['comes', () => Promise.resolve({ latitude: -26.2, longitude: 28 })],
  ['does not come', () => Promise.reject({ code: 3, message: 'Timed out' })],
])('a place that is chosen meanwhile stays when the position %s at last', async (_case, end) => {
  let giveUpWaiting = () => {};
  const waiting = new Promise<void>((resolve) => {
    giveUpWaiting = resolve;
  });
  // Stays pending until `giveUpWaiting` is called, so the place is chosen while the position is
  // still being sought.
  jest.mocked(getPosition).mockReturnValue(waiting.then(end));
  jest.mocked(MapsApi.geoCodeAddress).mockResolvedValue(found('Kloof Street'));
  const result = await start();
  let locating: Promise<void> | undefined;
  act(() => {
    locating = result.current.getLocation();
  });
  await act(() => result.current.geoCode('place-1'));
  giveUpWaiting();
  // Waits until the late result has been handled, or the checks would run too early. The rejection
  // fails the test if `getLocation` returned no promise.
  await act(() => locating ?? Promise.reject());
  // The late position is -26.2, 28, so an overwrite would show.
  expect(result.current.location).toEqual({ latitude: -33.9, longitude: 18.4 });
  expect(dialog().isVisible).toBe(false);
});

test('a refused permission leads to the settings', async () => {
  // Code 1 must open a different dialog from the time-out's code 3, which shows the error's own
  // message.
  jest.mocked(getPosition).mockRejectedValue({ code: 1, message: 'Denied' });
  const result = await start();
  await act(() => result.current.getLocation());
  expect(dialog().title).toBe('Enable Location Services');
});
