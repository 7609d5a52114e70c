import { createTestStore, playServices, signInAs } from 'kad-engine/testing';
import { stopCard } from './stopCard';

const card = { cardNumber: '9710084123456001', active: true };
const stopped = { cards: [{ ...card, active: false }] };
const featureFlags = { 'super-app-enable-zephor': true };

async function stopWith(answer: { data: object } | 'late', loyaltyCards = stopped) {
  const store = createTestStore();
  signInAs('naledi');
  store.getActions().auth.updateUserProfile({ featureFlags, loyaltyCards: { cards: [card] } });
  playServices({
    '/card/stop': () => answer,
    '/users': () => ({ data: { response: { user: { uid: 'naledi', loyaltyCards } } } }),
  });
  await stopCard(card.cardNumber);
  const { auth, ui } = store.getState();
  return { profile: auth.userProfile, toast: ui.toastyNotification.configs[0]?.message };
}

test('a stopped card changes the cards of the profile, and leaves its flags', async () => {
  expect(await stopWith({ data: {} })).toMatchObject({
    profile: { featureFlags, loyaltyCards: stopped },
    toast: 'Card stopped successfully',
  });
});

test('a stop that times out is no success while the card works', async () => {
  const { toast } = await stopWith('late', { cards: [card] });
  expect(toast).toBe('Something went wrong. Please try again in a few moments.');
});
