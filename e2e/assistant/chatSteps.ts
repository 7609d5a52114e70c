/*
 * Shared steps for the assistant's journeys: they open the chat, send questions, use its menu,
 * steer the next answers and read what the assistant holds for an account. It also supplies a
 * generated tone as microphone, so that browser journeys can record without a device. The
 * microphone has to be plugged in before the app is opened.
 */
import type { Page } from '@playwright/test';
import type { ChatEvaluationRequest, Conversation } from 'kad-contracts/assistant';
import type { Backend } from '../steps/backend';
import type { Customer } from '../steps/customer';
import { screenLink } from '../steps/links';
import { NALEDI } from '../steps/people';

export const FIELD = 'Chat with Nimbi';
export const COMPLETIONS = '/chat/completions';
export const COOK = 'What can I cook tonight?';
export const SHORTCUT = { testId: 'nimbi-chat-basket-tab-container' };
export const APOLOGY = "Sorry, I couldn't respond right now. Please try again.";

export async function opensTheChat(customer: Customer, mobile = NALEDI) {
  await customer.isSignedIn(mobile, { link: screenLink('module-smart-cart', 'NimbiChat') });
  await customer.reads('NIMBI CHAT');
  // The greeting phase must be over, or a question could be typed into a chat that is not ready
  // yet.
  await customer.readsNoMore('Starting up...');
}

export async function asks(customer: Customer, question: string) {
  await customer.types(FIELD, question);
  await customer.presses('Send message');
}

export async function choosesFromTheMenu(customer: Customer, row: string) {
  await customer.presses('Open menu');
  await customer.presses(row);
}

/**
 * Steering applies to the default customer only; a journey that opens the chat with another number
 * is not affected.
 */
export const steersTheAnswer = (backend: Backend, how: object) =>
  backend.send('POST', '/local/assistant', { mobile: NALEDI, ...how });

export async function heldByTheAssistant(backend: Backend, mobile = NALEDI) {
  type Held = { conversations: Conversation[]; evaluations: ChatEvaluationRequest[] };
  return (await backend.account<{ assistant: Held }>(mobile)).assistant;
}

/** A swelling tone in place of the microphone; the recorder is the browser's own. */
const TONE_AS_MICROPHONE = `{
  window.microphones = [];
  navigator.mediaDevices.getUserMedia = async () => {
    if (window.refusesMicrophone) throw new DOMException('Refused', 'NotAllowedError');
    const audio = new AudioContext();
    const [tone, swell] = [220, 0.7].map((frequency) => new OscillatorNode(audio, { frequency }));
    const volume = new GainNode(audio, { gain: 0 });
    swell.connect(volume.gain);
    const { stream } = tone.connect(volume).connect(audio.createMediaStreamDestination());
    tone.start();
    swell.start();
    window.microphones.push(...stream.getTracks());
    return stream;
  };
}`;

export async function plugsInAMicrophone(page: Page) {
  // An init script runs before the page's own scripts at each navigation, so the app finds the
  // replacement from the start, and a reload empties the list of tracks.
  await page.addInitScript(TONE_AS_MICROPHONE);
  return {
    // Stopped tracks stay in the list with the state 'ended', so their state counts and not their
    // number.
    isOn: () => page.evaluate<boolean>(`window.microphones.some((track) => track.readyState === 'live')`),
    // The flag is read at the next request for a microphone; a recording that is already running
    // goes on.
    refuse: () => page.evaluate('window.refusesMicrophone = true'),
  };
}
