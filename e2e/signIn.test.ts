import { journey } from './journey';

journey('a customer signs in on a new phone and is at home', async ({ customer }) => {
  await customer.signsIn();
  await customer.reads('Home');
  await customer.presses('My Profile');
  await customer.presses('Log Out');
  await customer.reads('WELCOME TO OUR NEW APP!');
});
