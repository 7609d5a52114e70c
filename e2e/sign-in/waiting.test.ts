import { journey } from '../journey';
import { NALEDI } from '../steps/people';

journey('"back" closes a dialog first, and does nothing while the app checks a PIN', async ({ customer, backend }) => {
  await customer.asksForAPin(NALEDI);
  await customer.presses('Why do I need to enter an OTP?');
  await customer.reads('Got It');
  await customer.goesBack();
  await customer.readsNoMore('Got It');
  await customer.reads('ENTER THE ONE-TIME PIN');

  const letThrough = await customer.waitsForAnswersFrom('/otp/loginbymobile/verify');
  await customer.typesThePinSentTo(NALEDI);
  await backend.hears('/otp/loginbymobile/verify');
  await customer.goesBack();
  await customer.reads('ENTER THE ONE-TIME PIN');
  await letThrough();
  await customer.confirmsTheBirthDateOf(NALEDI);
  await customer.reads('Basket');
});
