import type { LoyaltyEntitlement } from 'kad-contracts/gateway';
import { ask, isRequestCanceled, useSendOnce, useStoreActions, useStoreState, withLoader } from 'kad-engine';
import { INSTORE_DISCOUNT_NAME } from '../../constants';
import { EntitlementApi } from '../../plan/api';
import { askAboutPlan } from '../../plan/planDialog';
import { currentSession } from '../../profile';
import { DISCOUNT_COPY } from '../copy';
import { useEntitlements } from './useEntitlements';

export function useInstoreDiscount() {
  const isRedeemed = useStoreState(({ auth }) => Boolean(auth.userProfile.kudoSavingsPlus?.savings?.discountRedeemed));
  const isEnabled = useStoreState(({ auth }) => auth.userProfile.entitlements?.some(isEnabledDiscount));
  const { failure, reload } = useEntitlements(!isRedeemed);
  const setEntitlements = useStoreActions(({ auth }) => auth.setKudoSavingsEntitlements);

  const { send: toggle } = useSendOnce(async ({ retry }, enable: boolean) => {
    const { ok, error } = await withLoader(() =>
      EntitlementApi.activeUserEntitlement(currentSession().customerId, INSTORE_DISCOUNT_NAME, enable),
    );
    if (isRequestCanceled(error)) return;
    if (ok || String(error?.response?.data?.exception).startsWith('Entitlement not ')) {
      setEntitlements([{ entitlementName: INSTORE_DISCOUNT_NAME, enable }]);
      // A load that runs may bring the state before the switch.
      reload();
    }
    if (ok) {
      askAboutPlan({ ...DISCOUNT_COPY[enable ? 'enabled' : 'disabled'], primary: ['Got it'] });
    } else {
      ask({
        title: 'Something went wrong',
        message: 'There was an error updating your entitlements.',
        primary: ['Retry', retry],
        secondary: ['Cancel'],
      });
    }
  });

  /** `isEnabled` is undefined until it is known. */
  return { isRedeemed, isEnabled: isRedeemed ? false : isEnabled, toggle, failure, reload };
}

const isEnabledDiscount = ({ entitlementName, enable }: LoyaltyEntitlement) =>
  entitlementName === INSTORE_DISCOUNT_NAME && enable;
