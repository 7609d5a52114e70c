/*
 * Runs a refund against the local till service while its event is held back, so the result has to
 * come from the account that is read when the countdown ends. One card leads to a refund that
 * shows as paid out, the other to one that stays unconfirmed.
 */
import type { PaymentCard } from 'kad-contracts/payments';
import { tillService } from 'local-backend/src/till/service';
import { openShop } from '../../../customer/orders/testing';
import { CreditGroupTypes } from '../../../customer/payments/constants';
import { mapCardToPaymentMethod } from '../../../customer/payments/rules/methods';
import { refundToBank } from './refund';

test.each([
  ['6789', { dialog: 'Bank refund submitted', toast: undefined }],
  ['0002', { dialog: undefined, toast: "We're still confirming your refund." }],
])('without its event, the wallet tells whether a refund to card %s was paid out', async (digits, told) => {
  const shop = await openShop('+27820000007', {}, { services: [tillService] });
  const { cards } = await shop.account();
  const card = cards.find(({ maskedCardNumber }) => maskedCardNumber?.endsWith(digits)) as PaymentCard;
  // Must come before the refund starts, or the event could settle the wait and the fallback would
  // never run.
  await shop.steer('silence', { on: true });
  const refund = {
    method: mapCardToPaymentMethod(card),
    selectedCreditType: CreditGroupTypes.KudoSavingsPlus,
    refundAmount: 'R99.00',
    leave() {},
  };
  await shop.does(() => refundToBank(refund), 11_000);
  expect(shop.sees()).toMatchObject({ isCovered: false, ...told });
});
