import assert from 'node:assert/strict';
import { BREAD, getsReadyToPay } from '../checkout/steps';
import { journey } from '../journey';
import type { Customer } from '../steps/customer';
import { REGULAR } from '../steps/people';
import { accountOf, DECLINED, PAYS } from './steps';

const link =
  'https://shop.example.com/?moduleId=kad-module-rushko&screenId=WalletBalance&node=transactionsKudoSavingsPlus';

async function asksForARefundTo(customer: Customer, card: RegExp) {
  await customer.presses('Refund to my bank account');
  await customer.sees('Request Bank Refund', { disabled: true });
  await customer.presses(card);
  await customer.pressesTwice('Request Bank Refund');
}

journey(
  'credit stays when the bank declines it, and is paid out once to another card',
  async ({ customer, backend }) => {
    await customer.isSignedIn(REGULAR, { link });
    await customer.reads('Purselet Credit');
    await customer.reads('R 99.00');
    await asksForARefundTo(customer, DECLINED);
    await customer.reads('Bank refund failed');
    await customer.presses('Close');

    await backend.losesAnswer('/wallet-refund');
    await asksForARefundTo(customer, PAYS);
    await customer.reads('Bank refund submitted');
    await customer.presses('Okay, Got it');
    await customer.reads('-R99.00');
    await customer.readsNoMore('Refund to my bank account');
    assert.equal((await accountOf(backend, REGULAR)).wallet.BalanceAmountKudoSavingsPlus, 0);
    assert.equal((await backend.requests('/wallet-refund', 'POST')).length, 2);
  },
);

journey('in the older flow a refund is called submitted only when it was paid out', async ({ customer, backend }) => {
  await backend.send('POST', '/local/flags', { mobile: REGULAR, flags: { 'enable-v2-payments-refunds': false } });
  await customer.isSignedIn(REGULAR, { link });
  await backend.fails('/account/refund', { drop: true });
  await asksForARefundTo(customer, PAYS);
  await customer.reads('We have tried contacting your bank');
  await customer.presses('Close');

  await backend.recovers();
  await backend.losesAnswer('/account/refund');
  await asksForARefundTo(customer, PAYS);
  await customer.reads('We have instructed your bank to process the refund of R99.00');
  await customer.losesTheNetwork();
  await customer.reads('It looks like you’re offline.');
  await customer.findsTheNetworkAgain();
  await customer.reads('We have instructed your bank to process the refund of R99.00');
  assert.equal((await accountOf(backend, REGULAR)).wallet.BalanceAmountKudoSavingsPlus, 0);
});

journey('a wallet or its refund methods that do not load are not called empty', async ({ customer, backend }) => {
  await backend.fails('/api/v1/account/|/payment-methods/refund');
  await customer.isSignedIn(REGULAR, { link });
  // The start loads the wallet too, and late.
  await backend.hearsTheWholeStart();
  await customer.reads('Something went wrong');
  await backend.recovers();
  await backend.fails('/payment-methods/refund');
  await customer.presses('Retry');

  await customer.presses('Refund to my bank account');
  await customer.reads('Something went wrong');
  await backend.recovers();
  await customer.presses('Retry');
  await customer.reads(PAYS);
});

journey('Purselet becomes credit at the checkout, although the answer is lost', async ({ customer, backend }) => {
  const purseletCredit = async () => (await accountOf(backend, REGULAR)).wallet.balanceAmountPurselet;
  const before = await purseletCredit();
  await backend.send('POST', '/local/basket', { mobile: REGULAR, lines: [{ name: BREAD, quantity: 20 }] });
  await customer.isSignedIn(REGULAR, { link: 'https://shop.example.com/?moduleId=kad-module-rushko&screenId=Basket' });
  await customer.presses(/^Checkout/);
  await customer.presses('Continue');
  await customer.presses('Got it');
  await getsReadyToPay(customer);
  await backend.losesAnswer('/purselet/redeem');
  await customer.presses('Pay with Purselet');
  await customer.pressesTwice('Yes');
  await customer.reads('Purselet applied!');
  await customer.readsNoMore('Pay with Purselet');
  assert.ok((await purseletCredit()) > before);
  assert.equal((await backend.requests('/purselet/redeem', 'POST')).length, 1);
});
