import { fireEvent, screen } from '@testing-library/react-native';
import { safeNavigate } from 'kad-engine';
import { claimsService } from 'local-backend/src/claims/service';
import { returnsService } from 'local-backend/src/returns/service';
import type { CreditRequestResolutionOption } from '../../../customer/orders/constants';
import { openShop } from '../../../customer/orders/testing';
import { deliveryActions, deliveryState } from '../../../store';
import { getRequestCreditOrderGroups } from '../api';
import { creditsFeature } from '../feature';
import { getOrderDeliveredItems } from '../rules/claimableItems';
import { RequestClaimSummary } from './RequestClaimSummary';
import { onRequestCredit } from './startCreditRequest';

/** With one item of each of two deliveries, both reported as missing. */
async function aboutToSubmit(resolution: CreditRequestResolutionOption) {
  const shop = await openShop(
    '+27820000002',
    { RequestClaimSummary },
    { features: [creditsFeature], services: [returnsService, claimsService] },
  );
  await shop.does(async () => {
    const [orderGroup] = (await getRequestCreditOrderGroups()).result ?? [];
    if (!orderGroup) throw new Error('The customer has no delivered order');
    await onRequestCredit({ orderGroup });
    const firstItems = orderGroup.orders?.flatMap((order) => getOrderDeliveredItems(order).slice(0, 1)) ?? [];
    const { updateCreditRequestItems, updateCreditRequestResolution } = deliveryActions().creditRequest;
    const answer = { creditQuantity: 1, selectedCreditRequestReason: { id: 'issue-missing', name: 'Item missing' } };
    updateCreditRequestItems(firstItems.map((orderItem) => ({ orderItem, ...answer })));
    updateCreditRequestResolution(resolution);
    safeNavigate('kad-module-rushko-RequestClaimSummary');
  }, 1000);
  screen.getByText('2 Items');
  return shop;
}

test('when one delivery is credited and the other refused, only the refused one is left to send', async () => {
  const shop = await aboutToSubmit('Credit my Rushko Wallet');
  // The service takes the fish of the first delivery, and refuses the chair of the second.
  await shop.does(() => fireEvent.press(screen.getByText('Submit Request')), 1000);
  expect(shop.store.getState().ui.modal.config).toMatchObject({
    title: 'Partial Success',
    message: expect.stringMatching(/^R89\.99 will be credited shortly, but/),
    dismissable: false,
  });
  const { creditRequestItems, orderGroupData } = deliveryState().creditRequest;
  expect(creditRequestItems).toMatchObject([
    { orderItem: { requestCreditProductInfo: { displayName: 'Homely Camping Chair' } } },
  ]);
  expect(orderGroupData?.orderGroup.orders?.[0]?.orderItems?.[0]?.refunded).toBe(1);
});

test('feedback that was refused for one delivery is sent again for that one only', async () => {
  const shop = await aboutToSubmit('I’m just providing feedback');
  await shop.fails({ path: '/feedback', status: 409, times: 1 });
  await shop.does(() => fireEvent.press(screen.getByText('Submit Feedback')), 1000);
  expect(shop.backend.callsTo('/feedback')).toHaveLength(2);
  await shop.does(() => shop.store.getState().ui.modal.config.primaryAction?.(), 1000);
  expect(shop.backend.callsTo('/feedback')).toHaveLength(3);
  screen.getByText('Thanks, Got It');
});
