import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { safeNavigate } from 'kad-engine';
import { createPackageApp, playServices, signInAs } from 'kad-engine/testing';
import { KudoSavingsModule } from '../..';
import { FeatureFlags } from '../../constants';
// Its row loads it on demand. Imported here, a change to it also runs this test.
import './CardDetails';

test('another card is billed after its CVV and the terms, and a refused change is sent again as it was', async () => {
  const { store, app } = await createPackageApp(KudoSavingsModule);
  const { auth, appKeys } = store.getActions();
  appKeys.setAppKeys({ API_KEY_KUDO_SAVINGS: 'loyalty key' });
  signInAs('thandi');
  auth.setFeatureFlags({ [FeatureFlags.EnablePromoCodes]: true });
  const kudoSavingsPlus = { subscriptions: [{ nextBillingAt: '2030-03-22 06:00:00 +0000' }] };
  auth.setKSData({ kudoSavingsPlus, lifeTimeSavings: {} });
  const statuses = [403, 200];
  const { callsTo } = playServices({ billingInformation: () => ({ status: statuses.shift(), data: {} }) });
  render(app);
  const card = { mongoUserId: 'u1', cardToken: 't2', expiryMonth: 3, expiryYear: '2030' };
  await act(async () => safeNavigate('module-kudo-savings-CardDetails', card));

  await screen.findByDisplayValue('03/2030');
  screen.getByText(/You’ll be billed R99.00 on the 22nd of each following month/);
  fireEvent.changeText(screen.getByLabelText('Enter CVV Number'), '737');
  expect(screen.getByLabelText('Use this card')).toBeDisabled();
  fireEvent.press(screen.getByLabelText('I agree to the terms'));
  await act(async () => fireEvent.press(screen.getByLabelText('Use this card')));

  const { primaryActionText, primaryAction } = store.getState().ui.modal.config;
  expect(primaryActionText).toBe('Try again');
  await act(async () => primaryAction?.());
  const body = { email: 'thandi@example.com', mobileNumber: '', paymentCardToken: 'u1/t2' };
  expect(callsTo('billingInformation?uid=thandi').map(({ data }) => data)).toEqual([body, body]);
  expect(store.getState().ui.toastyNotification.configs).toMatchObject([{ message: 'Payment method updated' }]);
  expect(screen.queryByLabelText('Use this card')).toBeNull();
});
