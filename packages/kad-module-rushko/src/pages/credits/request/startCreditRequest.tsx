import type { Order, OrderGroup } from 'kad-contracts/orders';
import { ask, formatDateAs, safeNavigate, withLoader } from 'kad-engine';
import { tellChangeFailed } from '../../../customer/orders/changeFailed';
import { FeatureFlagKey } from '../../../session/flags';
import { isUserFeatureFlagEnabled } from '../../../session/selectors';
import { deliveryActions, deliveryState } from '../../../store';
import { getRequestCreditOrderGroupForSingleOrder } from '../api';
import { getClaimWindowEnd } from '../rules/claimWindows';
import { CreditRequestEntryPoint } from '../slice';
import { DateAndTime } from '../ui/DateAndTime';
import { DialogMessage, DialogTitle } from '../ui/ModalText';

/** Every way into a credit request. For a customer with return collections, the return's steps take over. */
export async function onRequestCredit(subject: { order: Order } | { orderGroup: OrderGroup }) {
  const orderGroup = 'orderGroup' in subject ? subject.orderGroup : await loadGroupOf(subject.order);
  if (!orderGroup) return tellChangeFailed();
  if (isUserFeatureFlagEnabled(FeatureFlagKey.ReturnCollections)) {
    return safeNavigate('kad-module-rushko-ReturnChooseProducts', { orderGroupId: orderGroup.id });
  }

  const validUntil = getClaimWindowEnd(orderGroup);
  const isInsideWindow = validUntil > Date.now();
  const mayClaim = deliveryState().user.user?.allow_claims === true;
  const { clearCreditRequestStoreState, updateOrderGroupData } = deliveryActions().creditRequest;
  clearCreditRequestStoreState();

  function openProducts(group: OrderGroup) {
    updateOrderGroupData({
      orderGroup: group,
      startedAt: Date.now(),
      validUntil,
      validUntilTimestamp: formatDateAs(validUntil || null, 'd MMM yyyy hh:mm a', ''),
      isClaimsAllowed: isInsideWindow && mayClaim,
      isFraudFlaggedUser: !mayClaim,
      entryPoint: CreditRequestEntryPoint.OrderDetails,
    });
    safeNavigate('kad-module-rushko-RequestClaimChooseProducts');
  }

  if (isInsideWindow && mayClaim) openProducts(orderGroup);
  else {
    const texts = isInsideWindow ? CLAIMS_DISABLED : windowExpired(validUntil);
    ask({ ...texts, primary: ['Got It', () => openProducts(orderGroup)] });
  }
}

const loadGroupOf = async ({ id }: Order) =>
  (await withLoader(() => getRequestCreditOrderGroupForSingleOrder(id, true))).result;

const CLAIMS_DISABLED = {
  title: 'Your profile has been disabled from submitting credit requests',
  message: 'You are welcome to return these items to your nearest Brindle or Hyper store to request a refund.',
};

const windowExpired = (windowEnd: number) => ({
  title: <DialogTitle>This order is no longer eligible for a credit request</DialogTitle>,
  message: (
    <DialogMessage>
      The credit request window period {windowEnd ? 'expired on ' : 'has expired'}
      {!!windowEnd && <DateAndTime time={windowEnd} />}. You can still return these items to your nearest Brindle store
      to request a refund.
    </DialogMessage>
  ),
});
