import { journey } from './journey';
import { NALEDI } from './people';

journey('"back" does nothing while the app checks a PIN', async ({ customer, backend }) => {
  await customer.asksForAPin(NALEDI);
  const letThrough = await customer.waitsForAnswersFrom('**/otp/loginbymobile/verify');
  await customer.typesThePinSentTo(NALEDI);
  await backend.hears('/otp/loginbymobile/verify');
  await customer.goesBack();
  await customer.reads('ENTER THE ONE-TIME PIN');
  await letThrough();
  await customer.confirmsTheBirthDateOf(NALEDI);
  await customer.reads('Basket');
});
