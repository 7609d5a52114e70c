/*
 * Runs the leave guard inside a small app with real navigation. Going back from a guarded page
 * must ask and stay put, while signing out must remove the page without asking.
 */
import { act, render, screen } from '@testing-library/react-native';
import { BottomTabId, type IModuleContract, navigationRef, signOut } from 'kad-engine';
import { createPackageApp, signInAs } from 'kad-engine/testing';
import { Text } from 'react-native';
import { useLeaveGuard } from './useLeaveGuard';

/**
 * Does nothing when called, so the question stays unanswered and the page has to remain.
 */
const confirmLeaving = jest.fn();

function Draft() {
  useLeaveGuard(true, confirmLeaving);
  return <Text>Draft</Text>;
}

const page = (name: string) => ({ id: name, name, testID: name, component: () => <Text>{name}</Text> });

/**
 * The least an app needs here: a page for signed-out users, a home tab to start from and the
 * guarded draft.
 */
class Shop implements IModuleContract {
  prefix = () => 'shop';
  tabs = () => [{ id: BottomTabId.Home, title: 'Home' as const, icon: () => null, position: 1, screens: [] }];
  screens = () => [
    { ...page('Welcome'), usedForAuthentication: true },
    { ...page('kad-module-rushko-Home'), bottomTabId: BottomTabId.Home },
    { ...page('Draft'), component: Draft },
  ];
}

test('"back" is held for a question, a sign-out is not', async () => {
  jest.useFakeTimers();
  const { app } = await createPackageApp(Shop);
  signInAs('naledi');
  render(app);
  await screen.findByText('kad-module-rushko-Home');
  await act(async () => navigationRef.dispatch({ type: 'NAVIGATE', payload: { name: 'Draft' } }));
  await act(async () => navigationRef.goBack());
  expect(screen.getByText('Draft')).toBeTruthy();

  await act(async () => signOut());
  // Hidden elements are searched too, so a draft still mounted beneath another screen would fail
  // the test.
  expect(screen.queryByText('Draft', { includeHiddenElements: true })).toBeNull();
  expect(confirmLeaving).toHaveBeenCalledTimes(1);
});
