import { captureException, getCurrentRouteName, navigationRef, safeNavigate } from 'kad-engine';
import { isValidPaymentChallengePayload } from '../../../customer/payments/rules/challenge';
import { dispatchResetNavigationAction, goBackOrHome } from '../../../navigation/resets';
import type { PaymentChallengeParams } from '../screens';

const CHALLENGE_ROUTE = 'kad-module-rushko-PaymentChallengeScreen';

const isChallengeInFront = () => getCurrentRouteName() === CHALLENGE_ROUTE;

/** The bank's page of a tip lies over the order, to which its result returns. */
export function leaveTipChallenge() {
  const params = isChallengeInFront() ? navigationRef.getCurrentRoute()?.params : undefined;
  if (params && 'isTip' in params && params.isTip) goBackOrHome(navigationRef);
}

/** Opens the bank's page. Under an order's lies only Home, so that "back" never leads to a page that pays again. */
export function openPaymentChallenge(
  url: string | undefined,
  subject: Omit<PaymentChallengeParams, 'challengeCompletionUrl'>,
) {
  if (isChallengeInFront() || !navigationRef.isReady()) return;
  const { orderGroupId, digitalOrderId, isTip } = subject;
  if (!isValidPaymentChallengePayload(orderGroupId, digitalOrderId, url)) {
    const payload = `orderGroupId=${orderGroupId}, digitalOrderId=${digitalOrderId}, challengeCompletionURL=${url}`;
    captureException(new Error(`Invalid payment challenge payload: ${payload}`));
    return;
  }
  const params = { ...subject, challengeCompletionUrl: url };
  if (isTip) safeNavigate(CHALLENGE_ROUTE, params);
  else dispatchResetNavigationAction(navigationRef, [{ name: CHALLENGE_ROUTE, params }]);
}
