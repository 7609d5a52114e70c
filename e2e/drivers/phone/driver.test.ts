/*
 * Runs two journeys on the phone driver against screens written here in place of the app: a long
 * list, and a web view fed by a local HTTP server. Each journey replaces the app's entry module
 * first and opens the app afterwards, since the replacement takes effect when a launch loads that
 * module.
 */
import assert from 'node:assert/strict';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { journey } from '../../journey';

/** Small screens in the app's place show that the phones' stand-ins behave as the journeys expect. */
function showInstead(screen: (react: typeof import('react'), native: typeof import('react-native')) => unknown) {
  // The factory runs when a launch requires the entry, after the modules were reset, so its
  // `require` calls give the same fresh React and React Native that the launch uses.
  jest.doMock('../../../app/index', () => {
    const native = require('react-native');
    native.AppRegistry.registerComponent('main', () => () => screen(require('react'), native));
  });
}

journey.onPhones('a long list draws its rows as it is scrolled, and takes presses and pulls', async ({ customer }) => {
  showInstead(({ createElement: h, useState }, { Pressable, Text, View }) => {
    const [last, setLast] = useState('');
    const row = ({ item }: { item: string }) =>
      h(
        View,
        null,
        h(Text, null, item),
        h(
          Pressable,
          { onPress: () => setLast(`Added ${item}`), onLongPress: () => setLast(`Held ${item}`) },
          h(Text, null, 'Add'),
        ),
      );
    return h(
      View,
      { onLayout: ({ nativeEvent }) => setLast(`${nativeEvent.layout.width} wide`) },
      h(Text, null, last),
      h(require('@shopify/flash-list').FlashList, {
        data: Array.from({ length: 60 }, (_, index) => `Row ${index}.`),
        renderItem: row,
        refreshing: false,
        onRefresh: () => setLast('Refreshed'),
        onEndReached: () => setLast('The end'),
      }),
    );
  });
  await customer.opensTheApp();
  // The root view's `onLayout` has to report the phone's width of 390 points.
  await customer.reads('390 wide');
  await customer.presses('Add', { near: 'Row 3.' });
  await customer.reads('Added Row 3.');
  // Counted from 0, so this is the second button, that of "Row 1.".
  await customer.longPresses('Add', { nth: 1 });
  await customer.reads('Held Row 1.');
  await customer.pullsToRefresh();
  await customer.reads('Refreshed');
  // Row 40 must not be drawn before the scroll, or finding it afterwards would prove nothing.
  await customer.readsNoMore('Row 40.');
  await customer.scrollsTo('Row 40.');
  await customer.scrollsTo('The end');
});

journey.onPhones('a web view runs its page: a form, a redirect by script and a message', async ({ customer }) => {
  const server = createServer(async (request, response) => {
    let body = '';
    for await (const part of request) body += part;
    const pages: Record<string, string> = {
      '/': '<form method="post" action="/sent"><label>Code <input name="code"></label><button name="go" value="yes">Approve</button></form>',
      '/sent': `<script>location.href = '/done?${body}'</script>`,
    };
    // The redirect leads to `/done?code=123&go=yes`, which is no key of `pages`, so the fallback
    // page answers and posts its own query to the app as the message.
    response.end(pages[request.url ?? ''] ?? '<script>ReactNativeWebView.postMessage(location.search)</script>');
  }).listen(0);
  const uri = `http://localhost:${(server.address() as AddressInfo).port}/`;

  showInstead(({ createElement: h, useState }, { Text }) => {
    const [message, onMessage] = useState('');
    return message
      ? h(Text, null, message)
      : h(require('kad-platform/web-view').WebView, { source: { uri }, onMessage });
  });
  try {
    await customer.opensTheApp();
    await customer.types('Code', '123');
    await customer.presses('Approve');
    assert.equal(await customer.reads('code='), '?code=123&go=yes');
  } finally {
    server.close();
  }
});
