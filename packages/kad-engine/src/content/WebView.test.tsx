import { render, screen } from '@testing-library/react-native';
import { settings } from 'kad-platform/settings';
import { Linking } from 'react-native';
import { EngineWebView, type EngineWebViewProps } from './EngineWebView';

jest.mock('../calls/tokens/liveToken', () => ({
  ...jest.requireActual('../calls/tokens/liveToken'),
  getLiveAccessToken: async () => 'live',
}));

const cardPage = `${settings.services.payments}/cards/add`;

async function open(props: Omit<EngineWebViewProps, 'accessibilityLabel'>) {
  render(<EngineWebView accessibilityLabel="Page" testID="page" {...props} />);
  return (await screen.findByTestId('page')).props;
}

test.each([
  [cardPage, { userId: '7', Authorization: 'Bearer live' }],
  ['https://elsewhere.example/cards/add', undefined],
])('%s is sent the headers %p', async (uri, headers) => {
  const page = await open({ source: { uri, headers: { userId: '7' } }, authenticated: true });
  expect(page.source).toEqual({ uri, headers });
});

test.each([
  ['https://challenge.example/done', true],
  [cardPage, true],
  ['https://bank.example/', false],
  ['https://challenge.example.evil.example/', false],
  ['https://challenge.example@evil.example/', false],
])('a message of %s is heard: %p', async (url, isHeard) => {
  const onMessage = jest.fn();
  const page = await open({ source: { uri: 'https://challenge.example/start' }, onMessage });
  page.onMessage({ nativeEvent: { url, data: 'done' } });
  expect(onMessage.mock.calls).toEqual(isHeard ? [['done']] : []);
});

test.each([
  [{ uri: cardPage }, 'https://bank.example/', 'inside'],
  [{ uri: cardPage }, 'https://shop.example/terms', 'nowhere'],
  [{ uri: cardPage }, 'tel:0800', 'outside'],
  [{ uri: cardPage }, 'intent://anything', 'nowhere'],
  [{ html: '<table>' }, 'about:blank', 'inside'],
  [{ html: '<table>' }, 'https://bank.example/', 'nowhere'],
])('from %p, %s opens %s', async (source, url, place) => {
  const openOutside = jest.spyOn(Linking, 'openURL').mockClear();
  const page = await open({ source, onShouldStartLoad: (next) => !next.includes('terms') });
  expect(page.onShouldStartLoadWithRequest({ url })).toBe(place === 'inside');
  expect(openOutside).toHaveBeenCalledTimes(place === 'outside' ? 1 : 0);
});
