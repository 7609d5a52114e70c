import { fireEvent, screen } from '@testing-library/react-native';
import { safeNavigate } from 'kad-engine';
import { device, hasGoogleServices } from 'kad-platform/device';
import { requestLocationPermission } from 'kad-platform/location';
import { openShop } from '../../../customer/orders/testing';
import { AddLocationScreen } from './AddLocationScreen';
import { ChooseLocation } from './ChooseLocation';

jest.mock('kad-platform/location', () => ({ requestLocationPermission: jest.fn() }));
jest.mock('kad-platform/device', () => ({
  ...jest.requireActual('kad-platform/device'),
  hasGoogleServices: jest.fn(),
}));
jest.mock('../map/MapComponent', () => ({ MapComponent: () => null }));

const CURRENT_LOCATION = 'Use My Current Location';

async function choosingALocation({ hasMaps }: { hasMaps: boolean }) {
  jest.replaceProperty(device, 'os', 'android');
  jest.mocked(hasGoogleServices).mockResolvedValue(hasMaps);
  const shop = await openShop('+27820000001', { ChooseLocation, AddLocationScreen });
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
