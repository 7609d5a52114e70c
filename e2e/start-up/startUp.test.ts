import { journey } from '../journey';
import { MISLINKED, REGULAR, WITHOUT_ADDRESS } from '../steps/people';

journey('a first launch waits for a service that is down', async ({ customer, backend }) => {
  await backend.fails('/config/channel/super-app');
  await customer.opensTheApp();
  await customer.reads('Something went wrong');
  await customer.tapsBesideTheDialog();
  await backend.recovers();
  await customer.presses('Retry');
  await customer.reads('Groceries & so much more!');
});

journey('without a network the app rests, and with it the shop is back at once', async ({ customer }) => {
  await customer.signsIn();
  await customer.reads('Basket');
  await customer.losesTheNetwork();
  await customer.reads('It looks like you’re offline.');
  await customer.findsTheNetworkAgain();
  await customer.presses('My Shop');
  await customer.reads('Order Again');
});

journey('a customer whose account does not load can try again or leave', async ({ customer, backend }) => {
  await backend.fails('/customer-profile/');
  await customer.signsIn();
  await customer.reads('Sorry, something has gone wrong');
  await customer.tapsBesideTheDialog();
  await backend.recovers();
  await customer.presses('Retry');
  await customer.reads('Basket');

  await backend.fails('/customer-profile/');
  await customer.relaunchesTheApp();
  await customer.presses('try again later');
  await customer.reads('WELCOME TO OUR NEW APP!');
});

journey('a saved address is kept although the stores do not answer at once', async ({ customer, backend }) => {
  await backend.fails('/store-contexts', { status: 500, times: 2 });
  await customer.signsIn();
  await customer.reads('Basket');
});

journey('what the start could not load comes later, and is not taken for "none" before', async (shop) => {
  const { customer, backend } = shop;
  const lines = [
    { name: 'Blue Heron Hake Fillets 600 g', quantity: 8 },
    { name: 'Homely Camping Chair', quantity: 2 },
  ];
  await backend.send('POST', '/local/basket', { mobile: REGULAR, lines });
  await backend.fails('first-slots|/ksplus/profile|/ZA/users$');
  await customer.isSignedIn(REGULAR);
  await customer.declinesThePopUps();
  await customer.presses('My Profile');
  await customer.presses(/View My\sKS Card/);
  await customer.reads('We couldn’t load your card.');
  await customer.goesBack();
  await customer.presses(/^Basket/);
  await customer.reads(/Sub-total/);
  await customer.readsNoMore(/SLOTS FULL|Delivery fee/);

  await backend.recovers();
  await customer.reads('Free Delivery');
  await customer.presses('My Profile');
  await customer.presses(/View My\sKS Card/);
  await customer.reads({ testId: 'customerCardNumber' });
});

journey('a customer without an address is asked for one', async ({ customer }) => {
  await customer.signsIn(WITHOUT_ADDRESS);
  await customer.reads(/Choose your\s+delivery address/i);
  await customer.presses('Let Me Enter My Address');
  await customer.presses('Back');
  await customer.presses('Use My Current Location');
});

journey('a mislinked account goes to a consultant', async ({ customer }) => {
  await customer.signsIn(MISLINKED);
  await customer.reads('Help is on the way!');
  await customer.reads(/Your reference # is BR/);
  await customer.presses('Got It');
  await customer.reads('WELCOME TO OUR NEW APP!');
});

journey('an app that is too old only offers the new one', async ({ customer, backend }) => {
  await backend.send('POST', '/local/remote-configuration', { requiredVersion: '99.0.0' });
  await customer.opensTheApp();
  await customer.reads('Update Required');
  await customer.tapsBesideTheDialog();
  await customer.reads('Update Now');
});
