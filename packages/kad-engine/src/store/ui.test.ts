import { createStore } from 'easy-peasy';
import { ui } from './ui';

const newStore = () => createStore(ui, { devTools: false });

test('toasts queue up to the limit, newest first, and one with a known id takes its place', () => {
  const store = newStore();
  const { showToasties, showToasty, hideToasty } = store.getActions().toastyNotification;
  const messages = () => store.getState().toastyNotification.configs.map(({ message }) => message);
  hideToasty();
  showToasties([{ id: 'a', message: 'a' }]);
  showToasties([{ id: 'a', message: 'a again' }, { message: 'b' }, { message: 'c' }]);
  expect(messages()).toEqual(['b', 'a again']);
  showToasties([{ id: 'a', message: 'too late' }]);
  expect(messages()).toEqual(['b', 'a again']);
  showToasty({ message: 'only this' });
  expect(messages()).toEqual(['only this']);
});

test.each([
  [true, { isVisible: true, isTransparent: true }],
  [
    { isVisible: true, isTransparent: false },
    { isVisible: true, isTransparent: true },
  ],
  [
    { isVisible: true, isHandshake: true, title: 'One moment' },
    { isVisible: true, isTransparent: false, title: 'One moment' },
  ],
  [
    { isVisible: false, title: 'One moment' },
    { isVisible: false, isTransparent: true },
  ],
])('the loader asked for with %j', (request, loader) => {
  const store = newStore();
  store.getActions().toggleLoader({ isVisible: true, bannerTheme: { theme: 'curavo' } });
  store.getActions().toggleLoader(request);
  expect(store.getState().loader).toEqual(loader);
});

test('a queued dialog never takes the place of an open one', () => {
  const { getState, getActions } = newStore();
  const { modal } = getActions();
  const title = () => getState().modal.config.title;
  modal.queueModal({ title: 'Your plan did not load' });
  modal.queueModal({ title: 'Your balance did not load' });
  expect(title()).toBe('Your plan did not load');
  modal.hideModal();
  expect(getState().modal.config).toMatchObject({ title: 'Your balance did not load', isVisible: true });
  modal.queueModal({ title: 'Your slips did not load', id: 'slips' });
  modal.queueModal({ title: 'Your points did not load', id: 'points' });
  modal.withdrawModal('slips');
  expect(title()).toBe('Your balance did not load');
  modal.hideModal();
  expect(title()).toBe('Your points did not load');
  modal.withdrawModal('points');
  expect(getState().modal.config.isVisible).toBe(false);
  modal.queueModal({ title: 'Your card did not load' });
  modal.hideAllModals();
  expect(getState().modal).toMatchObject({ config: { isVisible: false }, waiting: [] });
});

test('a dialog can be dismissed unless it says otherwise, and sheets are never counted below none', () => {
  const store = newStore();
  const { modal, blockingModal } = store.getActions();
  modal.showModal({ title: 'Update' });
  expect(store.getState().modal.config).toEqual({ title: 'Update', isVisible: true, dismissable: true });
  modal.showModal({ dismissable: false });
  expect(store.getState().modal.config).toEqual({ isVisible: true, dismissable: false });
  blockingModal.registerBlockingModal();
  blockingModal.unregisterBlockingModal();
  blockingModal.unregisterBlockingModal();
  expect(store.getState().blockingModal.activeCount).toBe(0);
});
