import { journey } from '../journey';
import { NALEDI } from '../steps/people';

journey('messages show one after another, and a press opens their page', async ({ customer, backend }) => {
  await customer.isSignedIn(NALEDI);
  await customer.reads('Basket');
  const order = { moduleId: 'kad-module-rushko', screenId: 'OrderDetail', params: { orderGroupId: '1' } };
  await backend.send('POST', '/local/push', { mobile: NALEDI, title: 'Packed', message: 'Your order is on its way' });
  await backend.send('POST', '/local/push', { mobile: NALEDI, title: 'Here', message: 'Open the gate', data: order });

  await customer.reads('Packed');
  await customer.readsNoMore('Open the gate');
  await customer.presses('Close');
  await customer.presses('Open the gate');
  await customer.readsNoMore('Here');
  await customer.presses('Go Back');
  await customer.reads('Basket');
});
