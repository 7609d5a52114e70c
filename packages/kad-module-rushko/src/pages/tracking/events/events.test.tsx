import { ask, navigationRef, signOut } from 'kad-engine';
import { FakeSocket } from 'kad-engine/testing';
import { getSingleOrderGroupAndCommitToStore } from '../../../customer/orders/loading/singleGroup';
import { OrderService } from '../../../customer/orders/OrderService';
import { selectOrderById } from '../../../customer/orders/selectors';
import { openShop } from '../../../customer/orders/testing';
import { deliveryActions, deliveryState } from '../../../store';
import { handleSwitchToForeground } from '../../start-up/handleSwitchToForeground';

const FIRST = '+27820000001';
const SECOND = '+27820000002';
const V2 = 'super-app-enable-websockets-v2';

const stored = (orderId: string) => selectOrderById(orderId)(deliveryState());
const openSockets = () => FakeSocket.all.filter(({ readyState }) => readyState === FakeSocket.OPEN);

async function withOrder() {
  const shop = await openShop(FIRST);
  const order = await shop.orders('6789');
  const advance = (to: string, id = order.orderId) => shop.steer('advance', { what: 'order', id, to });
  return { shop, ...order, advance };
}

describe('the socket', () => {
  test('changes its transport by event, and each transport acknowledges', async () => {
    const shop = await openShop(SECOND);
    const own = FakeSocket.latest;
    expect(own.url).not.toContain('wsVersion');
    await shop.does(() => own.receive('not JSON'));
    await shop.receives({ code: 'user.feature.flag', messageId: 'a', userSegment: { [V2]: true } });
    expect(own.sent).toEqual(['{"messageId":"a","type":"ack"}']);

    expect(openSockets().map(({ url }) => url)).toEqual([expect.stringMatching(/&wsVersion=2$/)]);
    await shop.receives({ code: 'credit-updated', messageId: 'b', transactionType: 'CREDIT' });
    expect(FakeSocket.latest.sent).toEqual(['{"messageId":"b","type":"ack"}']);
    expect(shop.sees().params).toEqual({ showCreditUpdatedToasty: true });
  });

  test('follows other stores, but neither the same stores nor a renewed token', async () => {
    const shop = await openShop(FIRST);
    const socket = FakeSocket.latest;
    const { updateStoreContexts } = deliveryActions().catalogue;
    await shop.does(() =>
      updateStoreContexts((deliveryState().catalogue.storeContexts ?? []).map((store) => ({ ...store }))),
    );
    await shop.does(() =>
      shop.store.getActions().tokens.updateTokens({ ...shop.store.getState().tokens, accessToken: 'renewed' }),
    );
    expect(openSockets()).toEqual([socket]);

    await shop.does(() => updateStoreContexts([{ storeId: '101' }, { storeId: '202' }]));
    const { accessToken } = shop.store.getState().tokens;
    const address = `token=${accessToken}&storeIds=101,202&`;
    expect(openSockets().map(({ url }) => url)).toEqual([expect.stringContaining(address)]);
  });

  test('comes back with a live token when the phone wakes a day later', async () => {
    const shop = await openShop(FIRST);
    const { setAppStatus } = shop.store.getActions().appInfo;
    const oldToken = shop.store.getState().tokens.accessToken;
    await shop.does(() => [setAppStatus('background'), FakeSocket.latest.drop(1006)]);
    jest.setSystemTime(new Date('2026-03-03T10:00:00+02:00'));
    await shop.does(() => [setAppStatus('active'), handleSwitchToForeground()], 500);

    const { accessToken } = shop.store.getState().tokens;
    expect(accessToken).not.toBe(oldToken);
    expect(openSockets().map(({ url }) => url)).toEqual([expect.stringContaining(`token=${accessToken}&`)]);
  });

  test('closes at sign-out, and nothing that was under way arrives afterwards', async () => {
    const shop = await openShop(SECOND);
    const { orderGroupId } = await shop.orders('6789');
    const socket = FakeSocket.latest;
    const slowLoad = shop.backend.holdNext('activeOnly');
    await shop.does(() => OrderService.loadOrderGroupsNow());
    await shop.receives({ code: 'ORDER.STATUS.accepted', orderGroupId });
    await shop.does(signOut);
    const callCount = shop.backend.callsTo('/orders/').length;

    await shop.does((await slowLoad).deliver);
    await shop.does(() => socket.receive(JSON.stringify({ code: 'ORDER.STATUS.accepted', orderGroupId })), 3000);
    expect(openSockets()).toEqual([]);
    expect(deliveryState().orders.orderGroups).toBeNull();
    expect(shop.backend.callsTo('/orders/')).toHaveLength(callCount);
  });
});

describe('stored orders', () => {
  test('take a status that changes during a load of all groups', async () => {
    const { shop, orderId, advance } = await withOrder();
    const slowLoad = shop.backend.holdNext('activeOnly');
    await shop.does(() => OrderService.getOrderGroupsAndCommitToStore());
    await advance('accepted');
    await shop.does((await slowLoad).deliver, 1500);
    expect(stored(orderId)?.status?.code).toBe('accepted');
  });

  test('take the last status of a burst, with two loads in all', async () => {
    const { shop, orderId, advance } = await withOrder();
    const loads = () => shop.backend.callsTo('/orders/groups').length;
    const before = loads();
    await advance('accepted');
    await shop.pass(200);
    await advance('driver-assigned');
    await shop.pass(3000);
    expect(stored(orderId)?.status?.code).toBe('driver-assigned');
    expect(loads() - before).toBe(2);
  });

  test.each(['activeOnly', 'groups?id'])('are not put back by a late answer to %s', async (call) => {
    const { shop, orderId, orderGroupId, advance } = await withOrder();
    const loadGroup = () => getSingleOrderGroupAndCommitToStore(orderGroupId, undefined, true);
    const late = shop.backend.holdNext(call);
    await shop.steer('silence', { on: true });
    await shop.does(call === 'activeOnly' ? () => OrderService.getOrderGroupsAndCommitToStore() : loadGroup);
    await advance('accepted');
    await shop.does(loadGroup);
    await shop.does((await late).deliver);
    expect(stored(orderId)?.status?.code).toBe('accepted');
  });

  test('outlive a failed load, which two callers share', async () => {
    const { shop, orderId } = await withOrder();
    const before = shop.backend.callsTo('activeOnly').length;
    await shop.fails({ path: '/orders/groups', drop: true });
    await shop.does(
      () => [OrderService.getOrderGroupsAndCommitToStore(), OrderService.getOrderGroupsAndCommitToStore()],
      1500,
    );
    expect(stored(orderId)).toBeDefined();
    expect(shop.backend.callsTo('activeOnly')).toHaveLength(before + 1);
  });

  test('merge picked items, and take one new time a second', async () => {
    const { shop, orderId } = await withOrder();
    const [item] = stored(orderId)?.orderItems ?? [];
    await shop.receives({
      code: 'picking-count-update',
      orderId,
      orderItems: [{ id: 'backup' }, { id: item?.id ?? '', resolved: 4 }],
    });
    expect(stored(orderId)?.orderItems).toEqual([{ ...item, resolved: 4 }, { id: 'backup' }]);

    for (const eta of ['first', 'second', 'third']) await shop.receives({ code: 'ORDER.ETA_UPDATED', orderId, eta });
    expect(stored(orderId)?.deliveryTime).toBe('first');
    await shop.pass(1000);
    expect(stored(orderId)?.deliveryTime).toBe('third');
  });
});

describe('screens that open by themselves', () => {
  const position = (orderId: string) => ({
    code: 'ORDER.DRIVER_LOCATION_UPDATED',
    orderId,
    currentLocation: { latitude: -33.9, longitude: 18.4 },
  });

  test('with two drivers under way, a closed map stays closed', async () => {
    const { shop, orderId, advance } = await withOrder();
    const other = await shop.orders('6789');
    await shop.steer('silence', { on: true });
    await advance('departed');
    await advance('departed', other.orderId);
    await shop.does(() => OrderService.loadOrderGroupsNow());

    for (const id of [orderId, other.orderId]) {
      await shop.receives(position(id));
      expect(shop.sees()).toMatchObject({ page: 'TrackDriverScreen', params: { orderId: id } });
      await shop.does(() => navigationRef.goBack());
    }
    await shop.receives(position(orderId));
    await shop.receives(position(other.orderId));
    expect(shop.sees().page).toBe('Home');
    expect(stored(orderId)?.orderDelivery?.driver?.currentLocation).toEqual(position(orderId).currentLocation);
  });

  test('live shopping waits for a dialog to close', async () => {
    const { shop, orderId } = await withOrder();
    await shop.does(() => ask({ title: 'A question', primary: ['OK'] }));
    await shop.receives({ code: 'picking-count-update', orderId, orderItems: [] }, 500);
    expect(shop.sees().page).toBe('Home');

    await shop.does(() => shop.store.getActions().ui.modal.hideModal(), 500);
    expect(shop.sees().page).toBe('LiveShoppingScreen');
  });
});

test('a refund result that comes late is told when the page of the next refund has been left', async () => {
  const shop = await openShop(FIRST);
  const name = 'kad-module-rushko-WalletRefundPaymentMethods';
  await shop.does(() => navigationRef.dispatch({ type: 'NAVIGATE', payload: { name } }));
  await shop.receives({ code: 'payment.refund', status: 'completed', title: 'Refund sent', message: '*R50.00*' });
  expect(shop.sees()).toMatchObject({ page: 'WalletRefundPaymentMethods', dialog: undefined });
  await shop.does(() => navigationRef.goBack());
  expect(shop.sees()).toMatchObject({ page: 'Home', dialog: 'Refund sent' });
});
