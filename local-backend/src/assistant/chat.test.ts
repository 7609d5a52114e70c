import { productWithId } from '../catalogue/products';
import { homeStoresOf } from '../catalogue/stores';
import { DAY_MS } from '../core/durations';
import { seededCustomer } from '../customer/customer';
import { orderingServices } from '../orderingServices';
import { testBackend } from '../testing';
import { cookbook } from './cookbook';
import { assistantService } from './service';

const backend = testBackend(...orderingServices, assistantService);

const MILK = 'Mooi Meadow Full Cream Fresh Milk 2 L';

function post(path: string, body: object = {}, number = 1) {
  const customer = seededCustomer(backend.shop, number);
  return backend.call('POST', `/assistant/api/v1/${path}`, {
    headers: backend.asCustomer(number),
    body: {
      userId: customer.uid,
      storeContext: homeStoresOf(customer).map(({ storeId }) => ({ storeID: storeId })),
      promotionalParameters: { isKudoSavingsMember: true, particularMemberBonusBuyIds: [] },
      ...body,
    },
  });
}

async function ask(query: string, number = 1) {
  const { body } = await post('chat/completions', { query }, number);
  const events = [...String(body).matchAll(/event: (.*)\ndata: (.*)\n\n/g)].map(([, name, data = '']) => ({
    name,
    ...JSON.parse(data),
  }));
  const pieces: string[] = events.filter(({ name }) => name === 'stream').map(({ text }) => text);
  const names = [...new Set(events.map(({ name }) => name))];
  return { names, pieces, text: pieces.join(''), closing: events.findLast(({ chatId }) => chatId), first: events[0] };
}

async function basket() {
  const { carts } = await backend.account();
  const lines: { productId: string; quantity: number }[] = carts.flatMap((cart: { lineItems: [] }) => cart.lineItems);
  return lines.map(({ productId, quantity }) => [productWithId(productId)?.name, quantity]);
}

test('an order adds to what the cart holds', async () => {
  await ask('Put milk in my basket');
  const { names, text } = await ask(`add 2 ${MILK} to my basket.`);
  expect(names).toEqual(['update_cart', 'stream', 'final_product_output', 'follow_up_pills']);
  expect(text).toContain(MILK);
  expect(await basket()).toEqual([[MILK, 3]]);
});

test.each([
  ['3 raw comb honey', 'limited to 2'],
  ['Little Acre Coconut Each', 'out of stock'],
  ['900 milk', 'not enough in stock'],
  ['unicorns', 'no product'],
])('an order for %s changes nothing, and says why', async (wanted, reason) => {
  const { names, text } = await ask(`Put ${wanted} in my basket`);
  expect(text).toContain(reason);
  expect(names).not.toContain('update_cart');
  expect(await basket()).toEqual([]);
});

test.each([
  ['What can I cook tonight?', 'recipe'],
  ['bolognese', 'recipe'],
  ['spaghetti', 'products'],
  ['Do you have any coffee?', 'products'],
  ['Show me snacks on promotion', 'products'],
  ['Put milk and bread in my basket', 'products'],
  ['Hi!', 'text'],
])('"%s" is answered with: %s', async (question, kind) => {
  expect((await ask(question)).closing).toHaveProperty(kind);
});

test('every recipe is found by its title, closes with what it streamed, and has a picture and a PDF', async () => {
  for (const { title } of cookbook) {
    const { text, closing } = await ask(title);
    expect([closing.recipe.title, closing.text]).toEqual([title, text]);
    expect((await backend.call('GET', new URL(closing.recipe.imageUrl).pathname)).status).toBe(200);
    const pdf = await backend.call('GET', `/assistant/api/v1/chat/${closing.chatId}/recipe-download`, {
      headers: backend.asCustomer(),
    });
    expect(pdf.body).toMatch(/^%PDF-/);
  }
  expect((await ask('Spaghetti Bolognese')).pieces.join('|')).toContain('|100|0|');
});

test('the opening continues the current conversation until a new one begins or seven days have passed', async () => {
  const opening = async () => (await ask('')).first.name;
  expect(await opening()).toBe('greeting');
  await ask('tea');
  expect(await opening()).toBe('chat_history');
  await post('chat/new');
  expect(await opening()).toBe('greeting');

  const [{ conversationId }] = (await post('chat-history')).body.conversations;
  await post('chat-history/resume', { conversationId });
  expect(await opening()).toBe('chat_history');
  await backend.steer('clock', { advanceMs: 7 * DAY_MS });
  expect(await opening()).toBe('greeting');
  expect((await post('chat-history')).body.conversations).toEqual([]);
});

test("another customer's ids are refused", async () => {
  const { chatId } = (await ask('dinner', 7)).closing;
  const [{ conversationId }] = (await post('chat-history', {}, 7)).body.conversations;
  const other = seededCustomer(backend.shop, 7);
  const download = (number: number, headers = {}) =>
    backend.call('GET', `/assistant/api/v1/chat/${chatId}/recipe-download`, {
      headers: { ...backend.asCustomer(number), ...headers },
    });
  const answers = [
    await post('chat-history', { userId: other.uid }),
    await post('chat-history/resume', { conversationId }),
    await post('chat/evaluation', { chatId, score: 1 }),
    await download(1),
    await download(7, { userid: seededCustomer(backend.shop, 1).identifier }),
  ];
  expect(answers.map(({ status }) => status)).toEqual([403, 403, 403, 403, 403]);
});
