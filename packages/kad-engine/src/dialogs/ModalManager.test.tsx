import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { getCurrentDate } from '../dates';
import { createTestStore, inStore } from '../testing';
import { Modal } from './Modal';
import { ModalManager } from './ModalManager';

jest.mock('../navigation/useCurrentRouteName', () => ({ useCurrentRouteName: () => 'kad-module-rushko-Home' }));

// A dialog waits until the one before it has closed.
const press = async (text: string) => {
  const button = await screen.findByText(text);
  await act(async () => fireEvent.press(button));
};

test('pop-ups follow one another on Home, each once a day and as often as the back end wants', async () => {
  const Offer = ({ header, closeModal }: { header: string; closeModal: () => void }) => (
    <Text onPress={closeModal}>{`Offer: ${header}`}</Text>
  );
  const store = createTestStore();
  render(
    <>
      <ModalManager customPopups={[{ popupID: 'offer', component: Offer }]} />
      <Modal />
    </>,
    { wrapper: inStore(store) },
  );
  await act(async () =>
    store.getActions().universalPopUps.managePopUp([
      { id: '1', name: 'one', active: true, counter: 2, templateID: 'offer', header: 'Milk' },
      { id: '2', name: 'two', active: true, header: 'Bread', closeButton: 'No thanks' },
    ]),
  );
  await press('Offer: Milk');
  await press('No thanks');
  const presentedDate = getCurrentDate();
  expect(store.getState().universalPopUps.popups).toMatchObject([
    { id: '1', active: true, counter: 1, presentedDate },
    { id: '2', active: false, presentedDate },
  ]);
  expect(store.getState().ui.modal.config.isVisible).toBe(false);
});
