import { fireEvent, screen, within } from '@testing-library/react-native';
import { pressBack } from 'kad-platform/back-button/holds';
import { KadModal } from 'kad-ui-library';
import { useState } from 'react';
// biome-ignore lint/style/noRestrictedImports: the test counts the platform's modals
import { Modal, Text } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';
import { endExpiredSession } from '../customer/endExpiredSession';
import { signOut } from '../customer/signOut';
import { ask } from '../dialogs/ask';
import { startLoaderTask } from '../loader/withLoader';
import { useHoldBack } from '../navigation/useHoldBack';
import { after, goBack, goTo, openTestApp } from './testApp';

const hidden = { includeHiddenElements: true };
const press = (text: string) => after(() => fireEvent.press(screen.getByText(text, hidden)));
const askToRetry = (retry?: () => void) => ask({ title: 'No SMS was sent', primary: ['Retry', retry] });

function Sheet({ name }: { name: string }) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <Text onPress={() => setIsOpen(true)}>{`Open ${name}`}</Text>
      <KadModal isModalVisible={isOpen} title={name} setIsModalShown={setIsOpen} />
    </>
  );
}

const Sheets = () => ['Slots', 'Addresses'].map((name) => <Sheet key={name} name={name} />);

describe('when the screens go', () => {
  test('a sign-out closes the dialog and keeps the toast; the dialog that explains it shows', async () => {
    const { ui } = await openTestApp();
    await after(() => {
      askToRetry();
      ui.toastyNotification.showToasty({ message: 'Your reference is 12', isPersisted: true });
    });
    screen.getByText('No SMS was sent');

    await after(signOut);
    screen.getByText('Welcome');
    screen.getByText('Your reference is 12');
    expect(screen.queryByText('No SMS was sent')).toBeNull();

    await after(endExpiredSession);
    screen.getByText('Your session has timed out');
  });

  test('only results come back with the network, whether they opened before the loss or during it', async () => {
    const { store, setOnline } = await openTestApp();
    const tellResult = (title: string) => ask({ title, primary: ['Okay'], isResult: true });
    await after(askToRetry);
    await after(() => tellResult('Paid'));
    await setOnline(false);
    expect(store.getState().ui.modal.config.isVisible).toBe(false);
    await after(askToRetry);
    await after(() => tellResult('Tip paid'));
    await setOnline(true);
    expect(screen.queryByText('No SMS was sent')).toBeNull();
    for (const title of ['Paid', 'Tip paid']) {
      screen.getByText(title);
      await press('Okay');
    }
    expect(screen.queryByText('Okay')).toBeNull();
  });
});

describe('on iOS', () => {
  const overlays = () => screen.UNSAFE_getAllByType(FullWindowOverlay).map((overlay) => within(overlay));

  test('two sheets, the loader, a dialog and a toast all show, with one presented modal', async () => {
    const { ui } = await openTestApp({ beside: <Sheets /> });
    await press('Open Slots');
    await press('Open Addresses');
    const retry = jest.fn();
    let endTask = () => {};
    await after(() => {
      endTask = startLoaderTask();
      askToRetry(retry);
      ui.toastyNotification.showToasty({ message: 'Saved', isPersisted: true });
    });

    within(screen.UNSAFE_getByType(Modal)).getByText('Slots');
    const [sheet, dialog] = overlays();
    sheet?.getByTestId('full_screen_loader');
    expect(sheet?.queryByText('Addresses')).toBeNull();
    expect(dialog?.getByText('Saved')).toBeOnTheScreen();

    await press('Retry');
    expect(retry).toHaveBeenCalled();
    await after(endTask);
    sheet?.getByText('Addresses');
    sheet?.getByText('Saved');
  });

  test('over a modal screen, the loader and a sheet of the root are lifted, and no modal is presented', async () => {
    await openTestApp({ pages: { Slot: { options: { presentation: 'modal' } } }, beside: <Sheets /> });
    await goTo('Slot');
    let endTask = () => {};
    await after(() => {
      endTask = startLoaderTask();
    });
    overlays()[0]?.getByTestId('full_screen_loader');
    await after(endTask);

    await press('Open Slots');
    screen.getByText('Slots');
    expect(screen.UNSAFE_queryByType(Modal)).toBeNull();
  });
});

test('a sheet that is asked for under a dialog opens when the dialog has closed', async () => {
  await openTestApp({ beside: <Sheets /> });
  await after(askToRetry);
  await press('Open Slots');
  expect(screen.queryByText('Slots')).toBeNull();
  await press('Retry');
  screen.getByText('Slots');
});

test('"back" goes to the dialog, else the loader, else the newest sheet, else the focused screen that holds it', async () => {
  const askToDiscard = jest.fn();
  function Editor() {
    useHoldBack(askToDiscard);
    return <Sheets />;
  }
  await openTestApp({ pages: { Editor: { component: Editor }, Help: {} } });
  await goTo('Editor');
  await goTo('Help');
  expect(pressBack()).toBe(false);
  await goBack();

  await press('Open Addresses');
  await press('Open Slots');
  await after(askToRetry);
  let endTask = () => {};
  await after(() => {
    endTask = startLoaderTask();
  });
  const shownAfterBack = async () => {
    await after(pressBack);
    return ['Addresses', 'Slots', 'No SMS was sent'].filter((text) => screen.queryByText(text, hidden));
  };

  expect(await shownAfterBack()).toEqual(['Addresses', 'Slots']);
  expect(await shownAfterBack()).toEqual(['Addresses', 'Slots']);
  await after(endTask);
  expect(await shownAfterBack()).toEqual(['Addresses']);
  expect(await shownAfterBack()).toEqual([]);
  expect(askToDiscard).not.toHaveBeenCalled();
  await after(pressBack);
  expect(askToDiscard).toHaveBeenCalledTimes(1);

  await after(signOut);
  expect(pressBack()).toBe(false);
});
