import { setTimeout as wait } from 'node:timers/promises';
import { journey } from './journey';

interface SeededCustomer {
  mobile: string;
  idNumber: string;
}

const MOVED_OVER = '+27820000004';
const WITHOUT_TERMS_AND_CARD = '+27820000003';

journey('a customer who was moved over gives an ID and accepts the terms', async ({ customer, backend }) => {
  const customers = await backend.get<SeededCustomer[]>('/local/customers');
  const idOf = (mobile: string) => customers.find((each) => each.mobile === mobile)?.idNumber ?? '';
  await backend.fails('/ZA/users$', { method: 'PATCH', status: 500, times: 1 });
  await customer.asksForAPin(MOVED_OVER);
  await customer.typesThePinSentTo(MOVED_OVER);

  await customer.types('SA ID Number', idOf('+27820000001'));
  await customer.presses('Continue');
  await customer.reads(/unable to verify your SA ID Number/);
  await customer.types('SA ID Number', idOf(MOVED_OVER));
  await customer.presses('Continue');
  await customer.presses('Retry');
  await customer.presses('Accept Terms');
  await customer.reads('Basket');
});

journey('a customer without a card gets one, and only one', async ({ customer, backend }) => {
  await backend.fails('/card/digital', { status: 500, times: 1 });
  await customer.signsIn(WITHOUT_TERMS_AND_CARD);
  await customer.presses('Accept Terms');
  await customer.presses('Cancel');
  await customer.reads('WELCOME TO OUR NEW APP!');

  await customer.presses("Let's Go!");
  await customer.reads('ENTER THE ONE-TIME PIN');
  while ((await backend.requests('/users/loginbymobile')).length < 2) await wait(100);
  await customer.typesThePinSentTo(WITHOUT_TERMS_AND_CARD);
  await customer.reads('Basket');
  const cards = await backend.requests('/card/digital');
  if (cards.map(({ status }) => status).join() !== '500,200') throw new Error(`Asked for ${cards.length} cards`);
});

journey(
  'without the back end for the front end the phone compares the date of birth',
  async ({ customer, backend }) => {
    await backend.send('POST', '/local/configuration', { enableBff: false });
    await customer.signsIn();
    await customer.reads('Basket');
  },
);
