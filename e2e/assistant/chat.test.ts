/*
 * Plays the written side of the assistant's chat through the app and checks the outcome in the
 * screen, the baskets, the tracked events and what the backend holds for the account. Faults are
 * set on the backend just before the step they should hit, often for one call, so that the same
 * journey also shows the recovery. Questions go out by pressing a suggestion or by typing, and the
 * journeys wait for a visible answer before they rely on its effects.
 */
import assert from 'node:assert/strict';
import { cartsHold, MILK } from '../cart/steps';
import { journey } from '../journey';
import { opensTheSearch } from '../search/steps';
import { eventually } from '../steps/eventually';
import { REGULAR } from '../steps/people';
import {
  APOLOGY,
  asks,
  COMPLETIONS,
  COOK,
  choosesFromTheMenu,
  heldByTheAssistant,
  opensTheChat,
  SHORTCUT,
  steersTheAnswer,
} from './chatSteps';

const TOTAL = { testId: 'nimbi-chat-basket-total' };

journey('a pill brings products, and the answer is liked at the second try', async ({ customer, backend }) => {
  await opensTheSearch(customer);
  await customer.presses('Nimbi Chat');
  await customer.reads('Naledi');
  await customer.presses('Show me snacks on promotion');
  await customer.reads('Here is what I found on promotion');
  await customer.presses({ testId: /quick-add-press-quantity-btn$/ }, { near: 'Kettle & Clove Milk Chocolate 150 g' });
  await cartsHold(backend, [{ 'Kettle & Clove Milk Chocolate 150 g': 1 }, {}]);

  await backend.fails('/chat/evaluation', { times: 1 });
  await customer.presses('Like response');
  // The failed call must have arrived before the buttons are looked at, or the check below could
  // pass on their state before the press.
  await backend.hears('/chat/evaluation');
  await customer.sees('Dislike response', { disabled: false });
  await customer.presses('Like response');
  await customer.seesNoMore('Dislike response');
  // Exactly one score may be held: the refused first try must leave nothing behind.
  await eventually(async () => {
    const { evaluations } = await heldByTheAssistant(backend);
    assert.deepEqual(
      evaluations.map(({ score }) => score),
      [1],
    );
  });

  await customer.presses(COOK);
  await customer.sees('View full recipe');
  assert.equal((await customer.isTracked('chat_prompts')).prompt, COOK);
  // Both prompts here were sent by pressing suggestions, and no chat_started may be tracked. The
  // next journey types its questions and expects exactly one.
  assert.ok(!customer.events().some(({ name }) => name === 'chat_started'));
});

journey('what the assistant adds reaches the phone, also when its answer is lost', async ({ customer, backend }) => {
  await opensTheChat(customer);
  // The request is still carried out and only its answer goes missing, so the app has to find out
  // about the added milk in another way.
  await backend.losesAnswer(COMPLETIONS);
  await asks(customer, 'Put milk in my basket');
  await customer.reads(/your basket has changed/);
  const totalOfOne = await customer.reads(TOTAL);

  await asks(customer, 'Put 2 milk in my basket');
  await customer.reads('I added 2');
  await customer.sees(COOK);
  assert.notEqual(await customer.reads(TOTAL), totalOfOne);
  // One milk from the lost answer and two from the second question make 3. A repeated first
  // request would show up here as 4.
  await cartsHold(backend, [{ [MILK]: 3 }, {}]);
  assert.equal(customer.events().filter(({ name }) => name === 'chat_started').length, 1);

  await customer.presses(SHORTCUT);
  await customer.reads('MY BASKET');
  await customer.reads(MILK);
  // Leaving for the basket and coming back through Home must keep the conversation, including its
  // suggestions.
  await customer.presses({ testId: /bottom-tab-Home$/ });
  await customer.presses('Nimbi Chat');
  await customer.reads('Put 2 milk in my basket');
  await customer.sees(COOK);
});

journey('however an answer fails, the next question can be sent', async ({ customer, backend }) => {
  await opensTheChat(customer);
  await backend.fails(COMPLETIONS, { status: 429, times: 1 });
  await asks(customer, 'coffee');
  await customer.reads('Nimbi is currently unavailable. Please try again shortly.');

  // The answer breaks off midway, and the part that had already arrived stays readable.
  await steersTheAnswer(backend, { breakAfter: 1 });
  await asks(customer, 'tea');
  await customer.reads('Here is what');

  await asks(customer, 'rusks');
  await customer.reads('Early Ibis Buttermilk Rusks 500 g');
  // The apology for the broken answer has to go once a later question succeeds.
  await customer.readsNoMore(APOLOGY);
});

journey('an earlier chat is reopened and continued, and a new one begins afresh', async ({ customer, backend }) => {
  await opensTheChat(customer, REGULAR);
  await customer.reads('Show me coffee');
  await choosesFromTheMenu(customer, 'View Chat History');
  await customer.presses('Open chat history Do you have tomatoes like these?');
  await customer.sees('Attached image');
  await customer.readsNoMore('Show me coffee');
  await asks(customer, 'rusks');
  await customer.reads('Early Ibis Buttermilk Rusks 500 g');

  // The new chat begins while an answer is still on its way.
  const deliver = await customer.waitsForAnswersFrom(COMPLETIONS);
  await asks(customer, 'honey');
  await customer.reads('Thinking...');
  // The third call is the one for honey, after the call made on opening and the one for rusks.
  // Waiting for it makes sure that the question has left before its chat is replaced.
  await backend.hears(COMPLETIONS, 3);
  await choosesFromTheMenu(customer, 'Start New Chat');
  await customer.sees(COOK);
  // The held answer is let go only when the new chat is on the screen, so an answer that landed in
  // the wrong chat would be caught by the last check.
  await deliver();
  await asks(customer, 'popcorn');
  await customer.reads('Kettle & Clove Butter Popcorn 90 g');
  await customer.readsNoMore('honey');

  const { conversations } = await heldByTheAssistant(backend, REGULAR);
  // A preview keeps the first question, so rusks and honey do not appear. The continued tomato
  // chat stands above the coffee chat, although coffee was the one shown on opening.
  assert.deepEqual(
    conversations.map(({ preview }) => preview),
    ['popcorn', 'Do you have tomatoes like these?', 'Show me coffee', 'Spaghetti Bolognese recipe'],
  );
});

journey('the history says whether it is empty or could not be loaded', async ({ customer, backend }) => {
  await opensTheChat(customer);
  await backend.fails('/chat-history', { times: 1 });
  await choosesFromTheMenu(customer, 'View Chat History');
  await customer.reads('Unable to load chat history. Please try again.');
  await customer.presses('Go back');
  await choosesFromTheMenu(customer, 'View Chat History');
  await customer.reads('No chat history found.');
});
