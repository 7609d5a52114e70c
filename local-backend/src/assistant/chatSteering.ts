/*
 * Lets a local caller list the recipes with their catalogue products, and set what the assistant
 * says next to the customer with a given mobile number. The settings wait in that customer's chats
 * until the chat routes use them up.
 */
import * as v from 'valibot';
import { MINUTE_MS } from '../core/durations';
import { get, post } from '../core/route';
import { integer, mobile, text } from '../core/schemas';
import { customerWithMobile } from '../customer/customer';
import { chatsOf } from './conversations';
import { cookbook, type Ingredient } from './cookbook';
import { productOf } from './recipes';

const namesOf = (ingredients: Ingredient[]) => ingredients.map((ingredient) => productOf(ingredient).name);

export const chatSteering = [
  get('/local/recipes').answers<{ title: string; fresh: string[]; pantry: string[] }[]>(() =>
    cookbook.map(({ title, fresh, pantry }) => ({ title, fresh: namesOf(fresh), pantry: namesOf(pantry) })),
  ),

  post('/local/assistant', {
    body: v.object({
      mobile,
      events: v.optional(v.array(v.object({ event: text, data: v.optional(v.unknown()) }))),
      packetBytes: v.optional(integer(1)),
      pauseMs: v.optional(integer(0, MINUTE_MS)),
      breakAfter: v.optional(integer()),
      transcript: v.optional(v.string()),
    }),
  }).answers<void>(({ shop, body: { mobile, transcript, ...answer } }) => {
    const chats = chatsOf(shop, customerWithMobile(shop, mobile));
    if (transcript !== undefined) chats.nextTranscript = transcript;
    // Replaces earlier steering as a whole. A call with only a transcript leaves `answer` without
    // keys, and so keeps an answer that is still waiting.
    if (Object.keys(answer).length > 0) chats.nextAnswer = answer;
  }),
];
