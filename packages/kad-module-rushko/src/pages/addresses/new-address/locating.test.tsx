import { fireEvent, screen } from '@testing-library/react-native';
import { safeNavigate } from 'kad-engine';
import { device, hasGoogleServices } from 'kad-platform/device';
import { getPosition, requestLocationPermission } from 'kad-platform/location';
import { mapsService } from 'local-backend/src/maps/service';
import { openShop } from '../../../customer/orders/testing';
import { MapComponent } from '../map/MapComponent';
import { OVERVIEW_REGION } from '../map/regions';
import { AddLocationScreen } from './AddLocationScreen';
import { ChooseLocation } from './ChooseLocation';
import { FindAddressScreen } from './FindAddressScreen';

jest.mock('kad-platform/location', () => ({ requestLocationPermission: jest.fn(), getPosition: jest.fn() }));
jest.mock('kad-platform/device', () => ({
  ...jest.requireActual('kad-platform/device'),
  hasGoogleServices: jest.fn(),
}));
jest.mock('../map/MapComponent', () => ({ MapComponent: jest.fn(() => null) }));

const CURRENT_LOCATION = 'Use My Current Location';

async function choosingALocation({ hasMaps }: { hasMaps: boolean }) {
  jest.replaceProperty(device, 'os', 'android');
  jest.mocked(hasGoogleServices).mockResolvedValue(hasMaps);
  const shop = await openShop(
    '+27820000001',
    { ChooseLocation, AddLocationScreen, FindAddressScreen },
    { services: [mapsService] },
  );
  await shop.does(() => safeNavigate('kad-module-rushko-ChooseLocation'));
  return shop;
}

test.each([
  ['blocked', 'Permission Required', 'secondaryAction', 'ChooseLocation'],
  ['unavailable', 'Location Services Unavailable', 'primaryAction', 'FindAddressScreen'],
] as const)('the location is %s: the dialog is "%s"', async (permission, dialog, answer, page) => {
  jest.mocked(requestLocationPermission).mockResolvedValue(permission);
  const shop = await choosingALocation({ hasMaps: true });
  await shop.does(() => fireEvent.press(screen.getByText(CURRENT_LOCATION)));
  expect(shop.sees()).toMatchObject({ page: 'AddLocationScreen', dialog });

  await shop.does(() => shop.store.getState().ui.modal.config[answer]?.(), 1000);
  expect(shop.sees()).toMatchObject({ page, dialog: undefined });
});

test('a phone without map services is told so, and can only type the address', async () => {
  const shop = await choosingALocation({ hasMaps: false });
  expect(shop.sees().dialog).toMatch(/^A Map cannot be displayed/);
  await shop.does(() => shop.store.getState().ui.modal.config.primaryAction?.(), 1000);

  await shop.does(() => fireEvent.press(screen.getByText(CURRENT_LOCATION)));
  expect(shop.sees().page).toBe('ChooseLocation');
  await shop.does(() => fireEvent.press(screen.getByText('Let Me Enter My Address')));
  expect(shop.sees()).toMatchObject({ page: 'FindAddressScreen', params: { hasGMS: false } });
});

test.each([
  ['stays where the customer has put it', { latitude: -33.9336, longitude: 18.4101 }, 'Gardens'],
  ['goes there when the map was only zoomed', { latitudeDelta: 0.001 }, 'Claremont'],
  ['goes there when it was not touched', undefined, 'Claremont'],
])('the pin, when the position comes late, %s', async (_title, gesture, suburb) => {
  let arrive = (_position: Awaited<ReturnType<typeof getPosition>>) => {};
  jest.mocked(requestLocationPermission).mockResolvedValue('granted');
  jest.mocked(getPosition).mockReturnValue(
    new Promise((resolve) => {
      arrive = resolve;
    }),
  );
  const shop = await choosingALocation({ hasMaps: true });
  await shop.does(() => fireEvent.press(screen.getByText(CURRENT_LOCATION)));
  const { region = OVERVIEW_REGION, onRegionChange } = jest.mocked(MapComponent).mock.lastCall?.[0] ?? {};
  if (gesture) await shop.does(() => onRegionChange?.({ ...region, ...gesture }, { isGesture: true }));

  await shop.does(() => arrive({ latitude: -33.9806, longitude: 18.4653 }));
  expect(screen.getByText(new RegExp(suburb))).toBeTruthy();
});

test('of two suggestions pressed one after the other, the second opens', async () => {
  const shop = await choosingALocation({ hasMaps: true });
  await shop.does(() => fireEvent.press(screen.getByText('Let Me Enter My Address')));
  await shop.does(() => fireEvent.changeText(screen.getByLabelText('Search'), 'Keurboom'));
  const answers = [shop.backend.holdNext('/geocode/'), shop.backend.holdNext('/geocode/')];
  await shop.does(() => fireEvent.press(screen.getByLabelText('3 Keurboom Street')));
  await shop.does(() => fireEvent.press(screen.getByLabelText('17 Keurboom Street')));
  for (const answer of answers) await shop.does(async () => (await answer).deliver());
  expect(shop.sees()).toMatchObject({
    page: 'AddLocationScreen',
    params: { address: { fullAddress: expect.stringContaining('17 Keurboom Street') } },
  });
});

test('a search for an address that fails can be repeated', async () => {
  const shop = await choosingALocation({ hasMaps: true });
  await shop.does(() => fireEvent.press(screen.getByText('Let Me Enter My Address')));
  await shop.steer('faults', { path: '/autocomplete/', status: 500, times: 1 });
  await shop.does(() => fireEvent.changeText(screen.getByLabelText('Search'), 'Keurboom'));
  await shop.does(() => fireEvent.press(screen.getByText('Retry')));
  expect(screen.getByLabelText('3 Keurboom Street')).toBeTruthy();
  expect(screen.queryByText('Retry')).toBeNull();
});
