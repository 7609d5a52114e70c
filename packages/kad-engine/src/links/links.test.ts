import { addBreadcrumb } from 'kad-platform/crash-reporting';
import { canOpenLink, openLink } from 'kad-platform/links';
import { openExternalUrl } from './externalLinks';
import { callPhoneNumber, getPharmacyPhoneNumber } from './phoneCalls';

jest.mock('kad-platform/links', () => ({ canOpenLink: jest.fn(), openLink: jest.fn() }));
jest.mock('kad-platform/crash-reporting', () => ({
  ...jest.requireActual('kad-platform/crash-reporting'),
  addBreadcrumb: jest.fn(),
}));

beforeEach(() => {
  jest.resetAllMocks();
  jest.mocked(canOpenLink).mockResolvedValue(true);
});

test.each([
  [callPhoneNumber, ' +27 (82) 000-0001', 'tel:+27820000001'],
  [callPhoneNumber, '0800 +123', 'tel:0800123'],
  [openExternalUrl, ' HTTPS://shop.example/help ', 'HTTPS://shop.example/help'],
])('%p opens %j', async (open, typed, link) => {
  await expect(open(typed)).resolves.toEqual({ success: true });
  expect(openLink).toHaveBeenCalledWith(link);
});

test.each([
  [callPhoneNumber, 'call me', 'Invalid phone number'],
  [callPhoneNumber, undefined, 'Invalid phone number'],
  [openExternalUrl, 'mailto:help@shop.example', 'Invalid external URL'],
  [openExternalUrl, 'javascript:alert("https://")', 'Invalid external URL'],
])('%p refuses %j', async (open, typed, reason) => {
  await expect(open(typed)).resolves.toEqual({ success: false, reason });
  expect(openLink).not.toHaveBeenCalled();
  expect(addBreadcrumb).toHaveBeenCalledTimes(1);
});

test('a phone that cannot or will not open it gives a reason', async () => {
  jest.mocked(openLink).mockRejectedValue(new Error('busy'));
  await expect(callPhoneNumber('0800')).resolves.toMatchObject({ reason: 'Failed to open phone dialer' });
  await expect(openExternalUrl('https://shop')).resolves.toMatchObject({ reason: 'Failed to open URL' });
  jest.mocked(canOpenLink).mockResolvedValue(false);
  await expect(callPhoneNumber('0800')).resolves.toMatchObject({
    reason: 'Phone calls are not supported on this device',
  });
  await expect(openExternalUrl('https://shop')).resolves.toMatchObject({ reason: 'URL not supported' });
});

test('the pharmacy has a number even when the configuration gives none', () => {
  const withNumber = (curavo: string) => ({ appConfig: { data: { callCenterNumbers: { curavo } } } }) as never;
  expect(getPharmacyPhoneNumber(withNumber('0860'))).toBe('0860');
  expect(getPharmacyPhoneNumber(withNumber(''))).toMatch(/^0\d{9}$/);
});
