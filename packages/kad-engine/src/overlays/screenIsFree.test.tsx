import { render, screen } from '@testing-library/react-native';
import { KadModal } from 'kad-ui-library';
import type { ScreenConfiguration } from '../contract';
import { signOut } from '../customer/signOut';
import { ask } from '../dialogs/ask';
import { startLoaderTask, withLoader } from '../loader/withLoader';
import { getCurrentRouteName } from '../navigation/currentRoute';
import { navigationRef } from '../navigation/navigationRef';
import { isScreenFree, whenScreenIsFree } from './screenIsFree';
import { after, goBack, goTo, openTestApp } from './testApp';

type App = Awaited<ReturnType<typeof openTestApp>>;

const pages: Record<string, Partial<ScreenConfiguration>> = {
  Payment: { blocksInterruptions: true },
  Complaint: { isForm: true },
  Review: {},
  Orders: {},
};
const tell = (title: string) => ask({ title, primary: ['Okay'] });

/** Each puts something in front of the customer, and returns the way to take it away. */
const obstacles: Record<string, (app: App) => () => unknown> = {
  'the loader': () => startLoaderTask(),
  'a dialog': ({ ui }) => {
    tell('Saved');
    return () => ui.modal.hideModal();
  },
  'a payment page': () => {
    navigationRef.dispatch({ type: 'NAVIGATE', payload: { name: 'Payment' } });
    return () => navigationRef.goBack();
  },
  'a package that still starts': ({ store }) => {
    const { setModuleStatuses, setModuleReady } = store.getActions().modules;
    setModuleStatuses([{ id: 'shop', status: 'loading' }]);
    return () => setModuleReady('shop');
  },
};

test.each(Object.entries(obstacles))('what opens unasked waits for %s', async (_, obstruct) => {
  const app = await openTestApp({ pages });
  const open = jest.fn();
  let clear: () => unknown = () => {};
  await after(() => {
    clear = obstruct(app);
  });
  await after(() => whenScreenIsFree(open));
  expect(open).not.toHaveBeenCalled();
  await after(clear);
  expect(open).toHaveBeenCalledTimes(1);
});

test('it waits for a sheet of the design system, which the store does not count', async () => {
  await openTestApp();
  const sheet = render(<KadModal isModalVisible />);
  const open = jest.fn();
  await after(() => whenScreenIsFree(open));
  expect(open).not.toHaveBeenCalled();
  await after(sheet.unmount);
  expect(open).toHaveBeenCalled();
});

test('the result of a task comes first, then the waiters one by one', async () => {
  const { ui } = await openTestApp();
  await after(async () => {
    await withLoader(async () => {
      whenScreenIsFree(() => tell('First'));
      whenScreenIsFree(() => tell('Cancelled'))();
      whenScreenIsFree(() => tell('Second'));
    });
    tell('Paid');
  });
  for (const title of ['Paid', 'First', 'Second']) {
    screen.getByText(title);
    await after(() => ui.modal.hideModal());
  }
  expect(screen.queryByText('Okay')).toBeNull();
});

test('a waiter for the tabs lets others pass, and outlasts a lost network', async () => {
  const { setOnline } = await openTestApp({ pages });
  await goTo('Orders');
  const openedOn: unknown[] = [];
  const open = () => openedOn.push(getCurrentRouteName());
  await after(() => {
    whenScreenIsFree(open, { onlyOnTabs: true });
    whenScreenIsFree(open);
  });
  await setOnline(false);
  expect(openedOn).toEqual(['Orders']);
  await setOnline(true);
  expect(openedOn).toEqual(['Orders', 'kad-module-rushko-Home']);
});

test('a page waits until a form and the steps over it have been left, while a dialog may open over them', async () => {
  await openTestApp({ pages });
  await goTo('Complaint');
  await goTo('Review');
  const opened: string[] = [];
  await after(() => {
    whenScreenIsFree(() => opened.push('map'), { opensPage: true });
    whenScreenIsFree(() => opened.push('dialog'));
  });
  await goBack();
  expect(opened).toEqual(['dialog']);
  await goBack();
  expect(opened).toEqual(['dialog', 'map']);
});

test('a page waits for what holds pages and is due, also when that came later', async () => {
  await openTestApp();
  const opened: string[] = [];
  await after(() => {
    whenScreenIsFree(() => opened.push('map'), { opensPage: true });
    whenScreenIsFree(() => opened.push('offer'), { holdsPages: true });
    whenScreenIsFree(() => opened.push('next offer'), { holdsPages: true, isDue: () => false });
    expect(isScreenFree({ opensPage: true })).toBe(false);
  });
  expect(opened).toEqual(['offer', 'map']);
});

test('what waited for one customer never opens for the next', async () => {
  const { store } = await openTestApp({ pages });
  await goTo('Payment');
  const open = jest.fn();
  whenScreenIsFree(open);
  await after(signOut);
  await after(() => store.getActions().auth.setIsAuthenticated(true));
  expect(getCurrentRouteName()).toBe('kad-module-rushko-Home');
  expect(open).not.toHaveBeenCalled();
});
