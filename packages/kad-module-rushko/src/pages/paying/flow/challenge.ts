import { captureException, getCurrentRouteName, navigationRef, safeNavigate } from 'kad-engine';
import type { PaidThing } from '../../../customer/payments/owners';
import { isValidPaymentChallengePayload } from '../../../customer/payments/rules/challenge';
import { dispatchResetNavigationAction } from '../../../navigation/resets';

const CHALLENGE_ROUTE = 'kad-module-rushko-PaymentChallengeScreen';

/** Opens the bank's page. Without `isOverPage` only Home lies under it: "back" must not lead to a page that pays again. */
export function openPaymentChallenge(url: string | undefined, thing: PaidThing, { isOverPage = false } = {}) {
  if (getCurrentRouteName() === CHALLENGE_ROUTE || !navigationRef.isReady()) return;
  const { orderGroupId, digitalOrderId } = thing;
  if (!isValidPaymentChallengePayload(orderGroupId, digitalOrderId, url)) {
    const payload = `orderGroupId=${orderGroupId}, digitalOrderId=${digitalOrderId}, challengeCompletionURL=${url}`;
    captureException(new Error(`Invalid payment challenge payload: ${payload}`));
    return;
  }
  const params = { ...thing, challengeCompletionUrl: url };
  if (isOverPage) safeNavigate(CHALLENGE_ROUTE, params);
  else dispatchResetNavigationAction(navigationRef, [{ name: CHALLENGE_ROUTE, params }]);
}
