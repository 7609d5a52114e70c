/*
 * Shows dialogs, toasts, loaders, sheets and full-page notices on demand. The buttons dispatch
 * actions to a store that holds the ui model, and Overlays, laid over the page, wraps the sheets.
 * The sheets do not use the store for their visibility: a count in MessagesPage decides which are
 * open. Dialogs, Toasts, Loaders and Sheets are components of their own because their store hooks
 * need the StoreProvider that MessagesPage renders above them.
 */
import { createStore, StoreProvider } from 'easy-peasy';
import { CouldNotLoad, Emblem, KadModal, ToastyType, useStoreActions } from 'kad-engine';
import { NoInternetConnection, Overlays } from 'kad-engine/root';
import { Button } from 'kad-ui-library';
import { appleLine, basketLine, bottleLine, leafLine } from 'kad-ui-library/artwork';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ui } from '../../../packages/kad-engine/src/store/ui';
import { Group } from '../Group';

/**
 * Created once for the module, so its state outlives a render of the page.
 */
const store = createStore({ ui });

/** What the app tells its customers, and what they see while they wait. */
export function MessagesPage() {
  // How many sheets are open, one over another: 0 for none, 1 for the first, 2 for both. It is
  // kept here because the button for the first sheet stands outside Overlays, while the sheets
  // stand inside.
  const [openSheets, setOpenSheets] = useState(0);
  return (
    <StoreProvider store={store}>
      <Dialogs />
      <Group title="One over another">
        <Button variant="primary" outlined title="A sheet" onPress={() => setOpenSheets(1)} />
      </Group>
      <Toasts />
      <Loaders />
      <Group title="A page that is still quiet">
        <View style={{ alignItems: 'center', padding: 16 }}>
          <Emblem drawing={basketLine} accents={[appleLine, bottleLine, leafLine]} />
        </View>
      </Group>
      <Group title="A page that could not load">
        <View style={{ height: 420 }}>
          <CouldNotLoad onRetry={() => {}} />
        </View>
      </Group>
      <Group title="Without a network">
        <View style={{ height: 520 }}>
          <NoInternetConnection />
        </View>
      </Group>
      <View style={styles.overThePage}>
        <Overlays>
          <Sheets openSheets={openSheets} setOpenSheets={setOpenSheets} />
        </Overlays>
      </View>
    </StoreProvider>
  );
}

function Dialogs() {
  const { showModal, hideModal } = useStoreActions((actions) => actions.ui.modal);
  // Calls hideModal without arguments, whatever the pressed button passes to its handler.
  const close = () => hideModal();
  const question = {
    title: 'Your OTP has expired',
    message: 'Request a new one',
    primaryActionText: 'Request A New OTP',
    primaryAction: close,
    secondaryActionText: 'Cancel',
    secondaryAction: close,
  };
  // Goes through the same showModal as the question; isNotification sets it apart, and it brings
  // actions for its body and its close control instead of two labelled buttons.
  const notification = {
    isNotification: true,
    title: 'On its way',
    message: 'Your driver is at the gate.',
    onBodyPressAction: close,
    onCloseAction: close,
  };
  return (
    <Group title="Dialogs">
      <Button variant="primary" outlined title="A question" onPress={() => showModal(question)} />
      <Button variant="primary" outlined title="A push message" onPress={() => showModal(notification)} />
    </Group>
  );
}

function Toasts() {
  const { showToasty } = useStoreActions((actions) => actions.ui.toastyNotification);
  // The buttons come from the values of ToastyType, so a new type gets its button without a change
  // here. The value serves as key, as title and as the type that is sent.
  return (
    <Group title="Toasts">
      {Object.values(ToastyType).map((type) => (
        <Button
          key={type}
          variant="secondary"
          outlined
          title={type}
          onPress={() => showToasty({ type, message: 'Max quantity reached', hasDismissButton: true })}
        />
      ))}
    </Group>
  );
}

/**
 * The keys become the titles of the buttons, and the values are merged into what toggleLoader
 * receives. An empty object therefore asks for the loader's plain look.
 */
const loaders = {
  'Over a page': {},
  'Between two pages': { isHandshake: true },
  Pharmacy: { bannerTheme: { theme: 'curavo' }, title: 'Almost there', message: 'We are reading your script.' },
};

function Loaders() {
  const toggleLoader = useStoreActions((actions) => actions.ui.toggleLoader);
  // isVisible comes after the spread, so no look can switch it off. The loader is taken away by
  // the timer, since the buttons may be covered while it shows.
  const showFor2Seconds = (look: object) => {
    toggleLoader({ ...look, isVisible: true });
    setTimeout(() => toggleLoader(false), 2000);
  };
  return (
    <Group title="Loaders, for two seconds">
      {Object.entries(loaders).map(([name, look]) => (
        <Button key={name} variant="secondary" outlined title={name} onPress={() => showFor2Seconds(look)} />
      ))}
    </Group>
  );
}

function Sheets({ openSheets, setOpenSheets }: { openSheets: number; setOpenSheets: (count: number) => void }) {
  const { toggleLoader, modal, toastyNotification } = useStoreActions((actions) => actions.ui);
  // Builds the props that both sheets share. With a count of 2, sheets 1 and 2 are both visible,
  // since 2 is at least either number.
  const sheet = (number: number) => ({
    isModalVisible: openSheets >= number,
    // Closing a sheet also closes those above it: closing the second sets 1 and leaves the first
    // open, closing the first sets 0.
    handleCloseButton: () => setOpenSheets(number - 1),
    isModalTransparent: true,
    borderTopLeftRadius: 30,
    borderTopRightRadius: 30,
  });
  // Asks for loader, dialog and toast in one go while two sheets are open, so that the order in
  // which they cover each other can be seen. The loader goes after three seconds; the dialog waits
  // for its button.
  const showAll = () => {
    toggleLoader(true);
    setTimeout(() => toggleLoader(false), 3000);
    modal.showModal({ title: 'Over the loader', primaryActionText: 'Okay', primaryAction: () => modal.hideModal() });
    toastyNotification.showToasty({ message: 'Over everything', type: ToastyType.Info });
  };
  return (
    <>
      <KadModal title="First sheet" {...sheet(1)}>
        <View style={{ height: 320, padding: 16 }}>
          <Button variant="primary" title="Another sheet" onPress={() => setOpenSheets(2)} />
        </View>
      </KadModal>
      <KadModal title="Second sheet" {...sheet(2)}>
        <View style={{ padding: 16 }}>
          <Button variant="primary" title="Loader, dialog and toast" onPress={showAll} />
        </View>
      </KadModal>
    </>
  );
}

// Only browsers know "fixed".
const fixed: object = { position: 'fixed', inset: 0 };

/**
 * The layer is fixed over the whole window, so 'box-none' is needed: the layer itself takes no
 * presses and the page's buttons below stay usable, while its children can still be pressed.
 */
const styles = StyleSheet.create({
  overThePage: { ...fixed, maxWidth: 430, marginHorizontal: 'auto', overflow: 'hidden', pointerEvents: 'box-none' },
});
