import { render, screen } from '@testing-library/react-native';
import { getComponentFromRegistry, getMethodFromRegistry } from 'kad-engine';
import { createPackageApp } from 'kad-engine/testing';
import { KudoSavingsModule } from '.';
// The registry loads it on demand. Imported here, it is compiled before the test's time limit runs.
import './promo-codes/modals';

test('another package gets the promo code errors, and their modal, from the registry', async () => {
  await createPackageApp(KudoSavingsModule);
  const contentOf = getMethodFromRegistry('module-kudo-savings-getPromoCodeErrorContent');
  expect(contentOf?.('expired')).toEqual({ title: 'Your promo code has expired' });

  const ErrorModal = getComponentFromRegistry('module-kudo-savings-PromoCodeErrorModal');
  if (ErrorModal) render(<ErrorModal visible variant="redeemed" onClose={() => {}} />);
  await screen.findByText('Your promo code has been redeemed');
});
