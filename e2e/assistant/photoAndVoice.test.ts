/*
 * Checks the two other ways into the chat, a photo and a spoken question, mostly in the browser,
 * where the sent requests and the microphone's tracks can be inspected. The photo journey compares
 * the bodies of the chat calls, and the voice journey follows whether the microphone is on through
 * each way of ending a recording. Phones get a shorter journey that looks at the screen alone.
 */
import assert from 'node:assert/strict';
import type { ChatCompletionRequest } from 'kad-contracts/assistant';
import { journey } from '../journey';
import { eventually } from '../steps/eventually';
import { picksFromTheLibrary } from '../steps/files';
import { asks, COMPLETIONS, FIELD, opensTheChat, plugsInAMicrophone } from './chatSteps';

journey.inBrowser('a photo goes with the question, and only with that one', async ({ customer, backend, page }) => {
  await opensTheChat(customer);
  await customer.presses('Add photo');
  await picksFromTheLibrary(customer, page, 'app/assets/icon.png');
  await customer.sees('Selected image preview');
  await asks(customer, 'rusks');
  await customer.sees('Attached image');
  await customer.reads('I cannot see photos');
  await customer.seesNoMore('Selected image preview');
  // The rating buttons mark a finished answer, so the next question does not cut into this one.
  await customer.sees('Like response');

  await customer.types(FIELD, 'tea');
  // Sent from the field itself this time, while asks uses the button.
  await customer.submits(FIELD);
  // Opening the chat makes the first call, with an empty query and no photo; the two questions
  // follow. The image is reduced to present or absent.
  const calls = await backend.hears<ChatCompletionRequest>(COMPLETIONS, 3);
  assert.deepEqual(
    calls.map(({ body }) => [body.query, !!body.image]),
    [
      ['', false],
      ['rusks', true],
      ['tea', false],
    ],
  );
});

journey.inBrowser(
  'speech lands in the field; a slide or leaving throws it away',
  async ({ customer, backend, page }) => {
    const microphone = await plugsInAMicrophone(page);
    const microphoneIs = (isOn: boolean) => eventually(async () => assert.equal(await microphone.isOn(), isOn));
    await opensTheChat(customer);

    await customer.presses('Start recording');
    await microphoneIs(true);
    await customer.swipes('Tap to send', { dx: -120 });
    await microphoneIs(false);

    await customer.presses('Open menu');
    await customer.presses('Close MORE OPTIONS');
    await customer.presses('Start recording');
    // Waiting for the counter leaves at least a second of sound to transcribe.
    await customer.reads('0:01 / 0:30');
    await customer.presses('Tap to send');
    await customer.sees(FIELD, { value: 'Put milk in my basket' });
    await microphoneIs(false);

    await customer.types(FIELD, '');
    await customer.presses('Start recording');
    await microphoneIs(true);
    await customer.presses('Open menu');
    await customer.presses('View Chat History');
    await microphoneIs(false);
    // Three recordings were started: one slid away, one sent and one abandoned by leaving. Only
    // the sent one may reach the service.
    assert.equal((await backend.requests('/chat/transcribe')).length, 1);

    await customer.presses('Go back');
    // The refusal comes last because it holds for every later recording on this page.
    await microphone.refuse();
    await customer.presses('Start recording');
    await customer.reads('Microphone Access');
  },
);

journey.onPhones('a recording starts with a tap and is thrown away with a slide', async ({ customer }) => {
  await opensTheChat(customer);
  await customer.presses('Start recording');
  await customer.reads('Slide to cancel');
  await customer.swipes('Tap to send', { dx: -120 });
  await customer.sees('Start recording');
  await customer.readsNoMore('Slide to cancel');
});
