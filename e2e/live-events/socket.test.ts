import { journey } from '../journey';
import { NALEDI } from '../steps/people';

const refund = (title: string) => ({
  code: 'payment.refund',
  status: 'completed',
  title,
  message: '*R50.00* is on its way',
});

journey('events come again after a lost network', async ({ customer, backend }) => {
  await customer.isSignedIn();
  await backend.send('POST', '/local/socket', { mobile: NALEDI, message: refund('First refund sent') });
  await customer.reads('R50.00 is on its way');
  await customer.presses('Okay, Got it');

  await backend.send('POST', '/local/socket', { mobile: NALEDI, close: 1006 });
  await customer.losesTheNetwork();
  await customer.reads('It looks like you’re offline.');
  await customer.findsTheNetworkAgain();

  await backend.send('POST', '/local/socket', { mobile: NALEDI, message: refund('Second refund sent') });
  await customer.reads('Second refund sent');
});
