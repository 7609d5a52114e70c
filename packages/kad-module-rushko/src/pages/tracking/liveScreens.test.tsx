/*
 * Checks which page the customer ends up on when an order's status or the clock moves on, or when
 * an order can't be loaded. Each test opens a test shop with the same pages, navigates with
 * `safeNavigate` and compares the page that the shop reports.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { navigationRef, safeNavigate } from 'kad-engine';
import { openShop } from '../../customer/orders/testing';
import { OrderDeliveredScreen } from './delivered/OrderDeliveredScreen';
import { LiveShoppingScreen } from './live-shopping/LiveShoppingScreen';

const NALEDI = '+27820000001';
const pages = { LiveShoppingScreen, OrderDeliveredScreen };

// "Order details" puts a second page on top, so live shopping is covered when the order reaches
// `shopping-complete`. Going back must then skip it and land on Home.
test('live shopping that ends under another page leaves that page open, and goes when it is uncovered', async () => {
  const shop = await openShop(NALEDI, pages);
  const ids = await shop.orders('6789');
  await shop.steer('advance', { what: 'order', to: 'in-progress' });
  await shop.does(() => safeNavigate('kad-module-rushko-LiveShoppingScreen', ids), 2000);
  await shop.does(() => fireEvent.press(screen.getByText('Order details')));

  await shop.steer('advance', { what: 'order', to: 'shopping-complete' });
  await shop.pass(2000);
  expect(shop.sees().page).toBe('OrderDetail');
  await shop.does(() => navigationRef.goBack());
  expect(shop.sees().page).toBe('Home');
});

test.each([
  [119, 'OrderDetail'],
  [121, 'OrderDeliveredScreen'],
])('"Rate and tip" pressed %i minutes after the delivery ends on %s', async (minutes, page) => {
  const shop = await openShop(NALEDI, pages);
  const deliveredOrder = { id: 'order-1', orderGroupId: 'group-1', orderDelivery: { timeDelivered: Date.now() } };
  await shop.does(() => safeNavigate('kad-module-rushko-OrderDeliveredScreen', { deliveredOrder }));
  // The clock jumps after the screen has opened, so a check made only at opening would not pass.
  // The two cases lie one minute to either side of two hours.
  jest.setSystemTime(Date.now() + minutes * 60_000);
  await shop.does(() => fireEvent.press(screen.getByText('Rate and tip your driver')));
  expect(shop.sees().page).toBe(page);
});

test('"Delivered" for an order that cannot be loaded goes back', async () => {
  const shop = await openShop(NALEDI, pages);
  await shop.does(() => safeNavigate('kad-module-rushko-OrderDeliveredScreen', { orderId: 'unknown' }), 1000);
  // Proves that the order was asked for, and just once, before the screen gave up.
  expect(await shop.backend.steer('GET', '/local/requests?path=orders/unknown')).toHaveLength(1);
  expect(shop.sees().page).toBe('Home');
});
