import { fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { after, openTestApp } from '../overlays/testApp';
import { getCurrentDate } from '../time/calendar';
import { ModalManager } from './ModalManager';

const press = (text: string) => after(() => fireEvent.press(screen.getByText(text)));

test('pop-ups follow one another on Home, each once a day and as often as the back end wants', async () => {
  const Offer = ({ header, closeModal }: { header: string; closeModal: () => void }) => (
    <Text onPress={closeModal}>{`Offer: ${header}`}</Text>
  );
  const { store } = await openTestApp({
    beside: <ModalManager customPopups={[{ popupID: 'offer', component: Offer }]} />,
  });
  await after(() =>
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
